namespace Tavrik.Model;

/// <summary>The parts of the game that are unlocked one after the other.</summary>
[Record]
public enum GameSystemEnum
{
    GoldCat, RingCat, ChallengeCat, ProtectCat, PetStrengthen, ChallengeMode, ShopCard, ShopStrengthen,
    ResourceIsland, BlackIronActivity, SoloAdventure,
}

/// <summary>Whether a part of the game is in use at all.</summary>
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
