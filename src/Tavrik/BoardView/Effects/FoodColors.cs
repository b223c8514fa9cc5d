namespace Tavrik.Game;

/// <summary>The colour of each food and of its juice.</summary>
static class FoodColors
{
    static readonly Color[] _colors =
    [
        Palette.Paper, Palette.Chilli, Color.Rgb(0xFFC83C), Palette.Leaf, Color.Rgb(0xFF8A5A), Palette.Sky, Color.Rgb(0xF0D2A8),
    ];

    /// <summary>Returns the colour of a food. Foods are numbered from 1, and all other pieces have the first colour.</summary>
    public static Color Of(PieceInfo info) => _colors[info.FavorateFoodIndex < _colors.Length ? Math.Max(0, info.FavorateFoodIndex) : 0];
}
