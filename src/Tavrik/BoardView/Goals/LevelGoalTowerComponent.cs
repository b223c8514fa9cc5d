namespace Tavrik.Game;

public partial class LevelGoalTowerComponent : Component;
