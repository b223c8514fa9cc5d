using System.Reflection;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Simulation;

namespace Tavrik.Tests.Boards;

/// <summary>
/// The real board in a running game, written as text: each word is a cell and each line a row, see <see cref="Words"/>.
/// The board has the size of its picture and waits for the player.
/// </summary>
sealed class TextBoard
{
    /// <summary>By default, no new pieces fall in from above.</summary>
    public TextBoard(string picture, string below = "", string above = "", string area = "",
        string directions = "", Action<LevelInfo>? change = null)
    {
        Words.Load();
        var rows = Rows(picture);
        var level = new LevelInfo
        {
            Key = "Table",
            Pieces = [new() { Piece = "Piece_Tomato" }, new() { Piece = "Piece_Corn" },
                new() { Piece = "Piece_Pepper" }, new() { Piece = "Piece_Shrimp" }],
            FillRandomFood = false,
            AutoFillOnTop = false,
            LayerMain = Map(picture, rows),
            LayerDown = Map(below, rows),
            LayerUP = Map(above, rows),
            LayerArea = Map(area, rows),
            LayerDirection = Map(directions, rows),
        };
        change?.Invoke(level);
        Game.Start(new TableSetup(level), rows[0].Length, rows.Length);
        RunUntil(static () => Model.CanUserMove());
        for (var v = 0; v < rows.Length; v++)
            for (var u = 0; u < rows[v].Length; u++)
                if (Model.LayerMain.GetPiece(u, v) is { } piece) Words.SetForm(piece, rows[v][u], Model);
    }

    // All tests can use the same stage, because they run one after the other.
    public static HeadlessGame Game => Content.Game;
    public static QuorlBoard Model => Game.Board;

    /// <summary>Ends the step. Waits until the board is at rest and the next step has begun.</summary>
    public TextBoard Settle()
    {
        var step = Model.StepUsed;
        Model.FinishStep();
        RunUntil(() => Model.StepUsed > step && Model.CanUserMove() || Game.EndReason != null);
        return this;
    }

    /// <summary>Gives one of the sides an ability with the value 1, without a pet that has it.</summary>
    public static void GiveAbility(Enum ability)
    {
        var side = ability is AttackAbilities ? "_attack" : "_defence";
        var sums = typeof(GamePlayAbility).GetField(side, BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(GamePlays.Ability);
        ((float?[])sums!)[Convert.ToInt32(ability)] = 1;
    }

    public static void RunUntil(Func<bool> condition)
    {
        var hasCome = Game.RunUntil(condition);
        Assert.True(Game.Errors.Count == 0, string.Join("\n", Game.Errors));
        Assert.True(hasCome, $"The board stays in {Model.ActionState}.");
    }

    /// <summary>Puts pieces on the stick. The first word is the one at the top.</summary>
    public TextBoard Skewer(string pieces)
    {
        foreach (var word in pieces.Split(' ').Reverse())
        {
            var piece = Words.SetForm(Model.CreatePiece("Piece_" + Words.GetKind(word))!, word, Model);
            Model.StickMain.InternalInsert(new PieceRef(piece, DishTypes.None, LayerId.Main, -1, -1, 0), false);
            Model.StickMain.StickView.SetupStickPiece(piece);
        }
        return this;
    }

    /// <summary>The pieces on the stick, beginning at the top.</summary>
    public string Stick => string.Join(' ', Model.StickMain.Pieces.Select(Words.Of));

    /// <summary>Compares a layer with a picture. The number of spaces makes no difference.</summary>
    public void ShouldBe(string picture, LayerId layer = LayerId.Main) => Assert.Equal(Text(Rows(picture)), Text(Draw(layer)));

    /// <summary>
    /// Tests several pictures with arrows between them, for example <c>T . -> . T</c>. The same action must lead from
    /// each picture to the next one.
    /// </summary>
    public static void CheckPictures(string film, Action<QuorlBoard> act, string below = "", string above = "",
        string directions = "", Action<LevelInfo>? change = null)
    {
        var rows = Rows(film);
        var count = 1 + rows.Max(static row => row.Count(static word => word == "->"));
        var pictures = Enumerable.Range(0, count).Select(i => Text(rows.Select(row => Part(row, i, count)))).ToArray();
        var board = new TextBoard(pictures[0], below, above, "", directions, change);
        for (var i = 1; i < count; i++)
        {
            act(Model);
            Assert.Equal($"Picture {i + 1}:\n{pictures[i]}", $"Picture {i + 1}:\n{board}");
        }
    }

    static IEnumerable<string> Part(string[] row, int index, int count)
    {
        var words = row.Where(static word => word != "->").ToArray();
        return words.Skip(index * words.Length / count).Take(words.Length / count);
    }

    public override string ToString() => Text(Draw(LayerId.Main));

    static IEnumerable<IEnumerable<string>> Draw(LayerId id)
    {
        var layer = Model.GetLayer(id)!;
        return Enumerable.Range(0, layer.SizeV).Select(v => Enumerable.Range(0, layer.SizeU).Select(u => Words.Of(layer.GetPiece(u, v))));
    }

    /// <summary>Returns the map of a layer for a board of this size. Cells that are missing in the picture stay empty.</summary>
    static string Map(string picture, string[][] board)
    {
        var rows = Rows(picture);
        return string.Join(',', board.SelectMany((row, v) => row.Select((_, u) => rows.ElementAtOrDefault(v)?.ElementAtOrDefault(u)))
            .Select(static word => word is null or "." ? "Void" : Words.GetKind(word)));
    }

    static string[][] Rows(string picture) =>
        [.. picture.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Select(static line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))];

    static string Text(IEnumerable<IEnumerable<string>> rows) =>
        string.Join('\n', rows.Select(static row => string.Join(' ', row.Select(static word => word.PadRight(3))).TrimEnd()));

    sealed class TableSetup(LevelInfo level) : QuorlGameSetup
    {
        public override GameModeEnum GameMode => GameModeEnum.None;
        public override LevelInfo PlayingLevel => level;
        public override int StepCount => 20;
        public override int StepShield => 0;
        public override int Seed => 1;
        public override bool IsDebuging => true;
        public override int GetStarScore(int star) => 0;
        public override string GetDisplayName(PlayerSides side) => "";
        public override int GetCharacterLevel(PlayerSides side) => 1;
        public override CardProfession GetCardDeckProfession(PlayerSides side) => side == PlayerSides.MySide
            ? TrialGame.Profession : CardProfession.Neutral;
        public override IEnumerable<PlayerPetItem> GetPets(PlayerSides side) => [];
    }
}
