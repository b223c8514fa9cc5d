namespace Tavrik.Game;

/// <summary>A game that is only tried out.</summary>
public partial class GameSetupDebug;
