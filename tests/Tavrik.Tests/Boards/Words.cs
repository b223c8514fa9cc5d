using Tavrik.Data;
using Tavrik.Game;

namespace Tavrik.Tests.Boards;

/// <summary>
/// The names of pieces in pictures. Words that aren't listed are names of kinds: Cannon2 is Piece_Cannon2. Signs after
/// the letter of a food show its form: <c>T-</c>, <c>T|</c>, <c>T+</c> and <c>To</c> are dishes, <c>T!</c> has power
/// and <c>T*</c> is wrapped in ice.
/// </summary>
static class Words
{
    static readonly (string Word, string Kind)[] _kinds =
    [
        ("T", "Tomato"), ("C", "Corn"), ("P", "Pepper"), ("S", "Shrimp"), ("F", "Fish"),
        ("M", "Mushroom"), ("D", "Donut"), ("R", "Rainbow"),
        ("#", "Stone1"), ("##", "Stone2"), ("###", "Stone3"), ("G", "Garbage1"), ("GG", "Garbage2"),
        ("I", "Ice1"), ("E", "EggClosed"), ("O", "Bubble"),
        ("B", "Bomb"), ("W", "Wall1"), ("WW", "Wall2"), ("--", "DishRow"), ("||", "DishColumn"), ("++", "DishCross"), ("oo", "DishRound"),
        ("X", "Hole"), ("~", "Grease"), ("H", "Stove"), ("L", "Lock1"), ("LL", "Lock2"), ("V", "Vine1"), ("^", "Hatch"),
        ("s", "SwapArea"), ("d", "DragArea"), ("l", "LineArea"), ("a", "AttackArea"),
        ("→", "ChainRight"), ("←", "ChainLeft"), ("↑", "ChainUp"), ("↓", "ChainDown"), ("⇒", "SliderRight"), ("⇓", "SliderDown"),
        ("_", "Exit"),
    ];

    static readonly (char Sign, DishTypes Dish)[] _dishes =
        [('-', DishTypes.Horizontal), ('|', DishTypes.Vertical), ('+', DishTypes.Cross), ('o', DishTypes.Around)];

    public static void Load()
    {
        Content.LoadBoard();
        var further = BoardSources.Combine(ExtraPieces.Text);
        PieceInfoManager.Global.ReadXml(further.Element("Piece"), append: true);
        PieceGroupManager.Global.ReadXml(further.Element("PieceGroup"), append: true);
    }

    /// <summary>Returns the name of the kind, as maps contain it.</summary>
    public static string GetKind(string word) => FindKind(HasForm(word) ? word[..1] : word) ?? word;

    /// <summary>Gives a piece the form that its word describes.</summary>
    public static QuorlPiece SetForm(QuorlPiece piece, string word, QuorlBoard board)
    {
        if (!HasForm(word)) return piece;
        if (word.Contains('!')) piece.MakePowerPiece();
        if (word.Contains('*')) piece.SetWrap(PieceWrapType.Ice, false);
        foreach (var (sign, dish) in _dishes)
            if (word.Contains(sign)) piece.MakeCompondDish(board, dish, false);
        return piece;
    }

    public static string Of(QuorlPiece? piece)
    {
        if (piece == null) return ".";
        var word = _kinds.FirstOrDefault(kind => "Piece_" + kind.Kind == piece.TypeId).Word ?? piece.TypeId.Replace("Piece_", "");
        foreach (var (sign, dish) in _dishes)
            if (piece.CompondDishType == dish) word += sign;
        return word + (piece.IsPowerPiece ? "!" : "") + (piece.WrapType == PieceWrapType.Ice ? "*" : "");
    }

    static bool HasForm(string word) => word.Length > 1 && FindKind(word) == null && word[1..].All("-|+o!*".Contains);
    static string? FindKind(string word) => _kinds.FirstOrDefault(kind => kind.Word == word).Kind;
}
