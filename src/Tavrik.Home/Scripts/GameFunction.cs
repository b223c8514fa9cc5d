namespace TavrikScripts.Functions;

/// <summary>
/// What scripts can do with the game at the board. Without a game a function does nothing and returns its empty result, and so does one
/// whose piece, pet or level doesn't exist. Each topic has a file.
/// </summary>
public static partial class GameFunction
{
    static QuorlBoard? Board => VuzMapper.Global.Get<QuorlBoard>() is { LayerMain: not null } board ? board : null;
    static QuorlBoardConfig? Config => Board?.Config;

    static PieceWrapType GetWrap(string? name) => PieceWrapTypeFormatter.GetPieceWrapType(name);
}
