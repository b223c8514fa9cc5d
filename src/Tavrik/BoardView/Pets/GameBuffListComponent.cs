namespace Tavrik.Game;

/// <summary>One side's row of buffs. No game makes any yet.</summary>
public sealed class GameBuffListComponent : Component
{
    public GameBuffListComponent() => BuffListMain = new(this);

    public QuorlBuffList BuffListMain { get; }
    public BoardComponent Board { get; set; } = null!;
    public PlayerSides Side { get; set; }

    /// <summary>The position of a buff; null when there is none.</summary>
    public Vector3? GetBuffGlobalPosition(int index) => BuffListMain.GetBuffAt(index)?.BuffView.Object.WorldPosition;

    public void UpdateBuffPositions(bool tween, float delay, float duration) { }
}
