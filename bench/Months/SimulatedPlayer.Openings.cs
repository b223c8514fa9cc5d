using Tavrik.Model;

namespace Bench.Months;

// The parts of the game that the script Tutorial.ClientGlobalController unlocks, with the same conditions.
partial class SimulatedPlayer
{
    const int GuildLevel = 5;

    static readonly (GameSystemEnum System, Func<bool> IsDue)[] _openings =
    [
        (GameSystemEnum.ShopCard, HasCleared("Level_1_04")),
        (GameSystemEnum.ChallengeMode, HasCleared("Level_1_06")),
        (GameSystemEnum.ChallengeCat, HasCleared("Level_1_06")),
        (GameSystemEnum.ProtectCat, HasCleared("Level_1_06")),
        (GameSystemEnum.SoloAdventure, HasCleared("Level_2_01")),
        (GameSystemEnum.PetStrengthen, HasCleared("Level_2_03")),
        (GameSystemEnum.ResourceIsland, HasLevel(6)),
        (GameSystemEnum.BlackIronActivity, HasLevel(7)),
    ];

    static Func<bool> HasCleared(string level) => () => Cache.IsLevelCleared(level);
    static Func<bool> HasLevel(int level) => () => Data.CharacterLevel >= level;

    // Each return to the main screen only unlocks one part of the game.
    void OpenGameSystems()
    {
        var next = Array.Find(_openings, static opening => !Cache.IsGameSystemOpened(opening.System) && opening.IsDue());
        if (next.IsDue != null) _access.Ask(Sender.SendOpenGameSystem(new() { GameSystem = next.System }));
    }
}
