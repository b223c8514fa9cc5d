namespace Tavrik.Game;

/// <summary>
/// The scene in which a game is played: the board with everything that stands around it. The game must be set up before
/// (<see cref="GamePlays.SetupLevel"/>); it begins in the first step.
/// </summary>
public sealed partial class BattleScene : Component
{
    public const string Name = "battle";

    public BoardComponent Board { get; private set; } = null!;
}
