/*
 * Turns a picture into a level, starts it in the shared headless game and draws the running board
 * as text again, so that tests can compare both. The constructor maps words to piece kinds, waits
 * until the player could move and then adds dishes and ice, which the level's layers don't express
 * here. Tests then call Settle to end a step and ShouldBe to compare. Game and Model are static,
 * so a new TextBoard takes the board away from earlier ones.
 */
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Tests.Play;

namespace Tavrik.Tests.Board;

/// <summary>
/// The real board, drawn as text: one word a cell, one row a line. Outside the picture lie holes, so a picture is a world of its own.
/// A food's dish stands behind its letter: <c>T-</c>, <c>T|</c>, <c>T+</c>, <c>To</c>; a star says that it is wrapped in ice.
/// </summary>
sealed class TextBoard
{
    /// <summary>
    /// Read in both directions: from word to kind for building a level, and from piece to word for
    /// drawing. The first match wins, so words and kinds must stay unique.
    /// </summary>
    static readonly (string Word, string Kind)[] kinds =
    [
        ("T", "Tomato"), ("C", "Corn"), ("P", "Pepper"), ("S", "Shrimp"), ("F", "Fish"), ("M", "Mushroom"), ("D", "Donut"), ("R", "Rainbow"),
        ("#", "Stone1"), ("##", "Stone2"), ("###", "Stone3"), ("G", "Garbage1"), ("GG", "Garbage2"), ("I", "Ice1"), ("E", "EggClosed"), ("O", "Bubble"),
        ("B", "Bomb"), ("W", "Wall1"), ("WW", "Wall2"), ("--", "DishRow"), ("||", "DishColumn"), ("++", "DishCross"), ("oo", "DishRound"),
        ("X", "Hole"), ("~", "Grease"), ("H", "Stove"), ("L", "Lock1"), ("LL", "Lock2"), ("V", "Vine1"), ("^", "Hatch"),
        ("s", "SwapArea"), ("d", "DragArea"), ("l", "LineArea"), ("a", "AttackArea"),
    ];

    static readonly (char Sign, DishTypes Dish)[] dishes =
        [('-', DishTypes.Horizontal), ('|', DishTypes.Vertical), ('+', DishTypes.Cross), ('o', DishTypes.Around)];

    readonly int _width, _height;

    public TextBoard(string picture, string below = "", string above = "", string area = "", Action<LevelInfo>? change = null)
    {
        // Rows can differ in length. The longest sets the width, and the missing cells of shorter
        // ones become "Void".
        var rows = Rows(picture);
        (_width, _height) = (rows.Max(row => row.Length), rows.Length);
        var level = new LevelInfo
        {
            Key = "Table",
            Pieces = [new() { Piece = "Piece_Tomato" }, new() { Piece = "Piece_Corn" }, new() { Piece = "Piece_Pepper" }, new() { Piece = "Piece_Shrimp" }],
            FillRandomFood = false,
            AutoFillOnTop = false,
            LayerMain = Map(picture),
            LayerDown = Map(below, "Hole"),
            LayerUP = Map(above),
            LayerArea = Map(area),
        };
        // Runs after the defaults are set and before the game starts, so a test can replace any of
        // them.
        change?.Invoke(level);
        Game.Start(new TableSetup(level));
        Assert.True(Game.RunUntil(() => Model.CanUserMove()), $"The board stays in {Model.ActionState}.");
        for (var row = 0; row < _height; row++)
            for (var column = 0; column < rows[row].Length; column++) SetForm(Cell(column, row), rows[row][column]);
    }

    // One stage for all tests: they run one after the other.
    public static HeadlessGame Game => HeadlessGame.Shared;
    public static QuorlBoard Model => Game.Board;

    /// <summary>The board's cell that shows at a place of the picture.</summary>
    public Int2 Cell(int column, int row) => new(column, 8 - _height + row);

    /// <summary>Lets everything fall, match and blast that can, and the next step begin.</summary>
    public TextBoard Settle()
    {
        // The count is taken before the step ends, so that the wait can tell the next step from
        // this one. A game that ends has no next step, so that ends the wait, too.
        var step = Model.StepUsed;
        Model.FinishStep();
        Assert.True(Game.RunUntil(() => Model.StepUsed > step && Model.CanUserMove() || Game.Ended != null), $"The board stays in {Model.ActionState}.");
        Assert.Empty(Game.Errors);
        return this;
    }

    /// <summary>Compares with a picture; spaces don't matter.</summary>
    public void ShouldBe(string picture, LayerId layer = LayerId.Main) =>
        Assert.Equal(Text(Rows(picture)), Text(Draw(Model.GetLayer(layer)!)));

    public override string ToString() => Text(Draw(Model.LayerMain));

    string[][] Draw(BoardLayer layer) =>
        [.. Enumerable.Range(0, _height).Select(row => Enumerable.Range(0, _width).Select(column => Word(layer, Cell(column, row))).ToArray())];

    static string Word(BoardLayer layer, Int2 cell)
    {
        if (layer.GetPiece(cell.U, cell.V) is not { } piece) return ".";
        // Without a match, the default tuple has a null word, and the piece's type is drawn
        // instead.
        var word = kinds.FirstOrDefault(kind => "Piece_" + kind.Kind == piece.TypeId).Word ?? piece.TypeId;
        foreach (var (sign, dish) in dishes)
            if (piece.CompondDishType == dish) word += sign;
        return piece.WrapType == PieceWrapType.Ice ? word + "*" : word;
    }

    static void SetForm(Int2 cell, string word)
    {
        // Skips plain letters, words with an entry of their own such as "##", and empty cells.
        // "T+*" passes and gets ice and a cross dish; the sign must be the second character and
        // the star the last.
        if (word.Length < 2 || Kind(word) != null || Model.LayerMain.GetPiece(cell.U, cell.V) is not { } piece) return;
        if (word.EndsWith('*')) piece.SetWrap(PieceWrapType.Ice, false);
        foreach (var (sign, dish) in dishes)
            if (word[1] == sign) piece.MakeCompondDish(Model, dish, false);
    }

    static string? Kind(string word) => kinds.FirstOrDefault(kind => kind.Word == word).Kind;

    /// <summary>
    /// The board has eight rows and columns, and the picture lies in its lower left corner. With a
    /// height of 2, row 0 is v = 6 and row 1 is v = 7. The other layers use the main picture's
    /// size, so their rows begin at its top row.
    /// </summary>
    string Map(string picture, string outside = "Void")
    {
        var rows = Rows(picture);
        return string.Join(',',
            from v in Enumerable.Range(0, 8)
            from u in Enumerable.Range(0, 8)
            let row = v - (8 - _height)
            select row < 0 || u >= _width ? outside : Code(rows.ElementAtOrDefault(row)?.ElementAtOrDefault(u)));
    }

    /// <summary>
    /// The whole word is tried before its first letter: "GG" is Garbage2, but "T+" is a Tomato
    /// whose dish SetForm adds later.
    /// </summary>
    static string Code(string? word) =>
        word is null or "." ? "Void" : Kind(word) ?? Kind(word[..1]) ?? throw new ArgumentException($"What is {word}?");

    static string[][] Rows(string picture) =>
        [.. picture.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))];

    /// <summary>
    /// Padding aligns the columns, so that a failed comparison can be read as two pictures.
    /// </summary>
    static string Text(string[][] rows) => string.Join('\n', rows.Select(row => string.Join(' ', row.Select(word => word.PadRight(3)))));

    sealed class TableSetup(LevelInfo level) : QuorlGameSetup
    {
        public override GameModeEnum GameMode => GameModeEnum.None;
        public override LevelInfo PlayingLevel => level;
        public override int StepCount => 20;
        public override int StepShield => 0;
        /// <summary>
        /// A fixed seed, so that tests don't differ from run to run.
        /// </summary>
        public override int Seed => 1;
        public override bool IsDebuging => true;
        public override int GetStarScore(int star) => 0;
        public override string GetDisplayName(PlayerSides side) => "";
        public override int GetCharacterLevel(PlayerSides side) => 1;
        public override CardProfession GetCardDeckProfession(PlayerSides side) => side == PlayerSides.MySide ? StandInPlayer.Profession : CardProfession.Neutral;
        public override IEnumerable<PlayerPetItem> GetPets(PlayerSides side) => [];
    }
}
