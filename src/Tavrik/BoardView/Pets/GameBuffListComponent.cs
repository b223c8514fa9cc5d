namespace Tavrik.Game;

/// <summary>One side's buffs.</summary>
public sealed partial class GameBuffListComponent : Component
{
    public BoardComponent Board { get; set; } = null!;
    public PlayerSides Side { get; set; }
    public QuorlBuffList BuffListMain => throw new NotImplementedException();
}
