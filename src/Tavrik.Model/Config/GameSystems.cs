namespace Tavrik.Model;

/// <summary>The parts of the game that the player unlocks over time.</summary>
[Record]
public enum GameSystemEnum
{
    GoldCat, RingCat, ChallengeCat, ProtectCat, PetStrengthen, ChallengeMode, ShopCard, ShopStrengthen,
    ResourceIsland, BlackIronActivity, SoloAdventure,
}

/// <summary>Whether a part of the game is enabled for all players.</summary>
[Record]
public partial class GameSystemConfig
{
    public GameSystemEnum Type;
    public bool IsEnable;
}

/// <summary>The kinds of games on the board.</summary>
[Record]
public enum GameModeEnum
{
    None, Level, ChallengeBattle, ResourceIsland, BlackIronActivity, SoloAdventure, GuildAdventure,
}
