namespace Tavrik.Game;

public sealed partial class LevelGoalTowerComponent : Component;
