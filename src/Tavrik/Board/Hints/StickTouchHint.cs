namespace Tavrik.Game;

/// <summary>A piece that is worth hitting with the stick.</summary>
/// <param name="Redundent">The number of foods that the stick takes on its way there.</param>
public sealed record StickTouchHint(PieceInfo Info, Int2 Position, int Redundent)
{
    const float ScoreRate_Redundent = -5, ScoreRate_V = 0.5f;

    public float Score { get; } = GetValue(Info) + ScoreRate_Redundent * Redundent + ScoreRate_V * Position.V;

    static float GetValue(PieceInfo info) =>
        info.IsBattleTower ? info.StackNum == 1 ? 7 : 5
        : info.IsLandscape ? 3
        : info.IsBoss ? 4
        : info.PopInstead ? 2
        : info.IsObstacle ? 1
        : info.StickTouchPop ? 0.6f
        : 0;
}
