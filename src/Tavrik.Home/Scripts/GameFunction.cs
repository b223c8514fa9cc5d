namespace TavrikScripts.Functions;

/// <summary>
/// The functions with which scripts control a game on the board. If there is no game, or if a piece, a pet or a level
/// doesn't exist, they do nothing and return an empty result. Each topic has its own file.
/// </summary>
public static partial class GameFunction
{
    static QuorlBoard? Board => VuzMapper.Global.Get<QuorlBoard>() is { LayerMain: not null } board ? board : null;
    static QuorlBoardConfig? Config => Board?.Config;

    static PieceWrapType GetWrap(string? name) => PieceWrapTypeFormatter.GetPieceWrapType(name);
}
