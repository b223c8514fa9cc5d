namespace Tavrik.Game;

/// <summary>
/// The scene with the board and everything around it. Prepare a game before you create it, for example with
/// <see cref="GamePlays.SetupLevel(string, LevelHeroMode, int, bool)"/>. The game starts in the first step.
/// </summary>
public sealed partial class BattleScene : Component
{
    public const string Name = "battle";

    public BoardComponent Board { get; private set; } = null!;
}
