namespace Tavrik.Server;

/// <summary>
/// Something that has happened to a player. Only quests that the player has at this moment count it, because it isn't stored.
/// </summary>
abstract record PlayerEvent;

/// <summary>The player has finished a game, won or lost.</summary>
/// <param name="Player">The player's state at the start, with the deck.</param>
sealed record GamePlayed(GameModeEnum Mode, FinishLevelInfo Info, int Star, PlayerBattleSetupInfo Player) : PlayerEvent
{
    public LevelStats Stats { get; } = Info.Stats ?? new();

    public int CountPets(Func<PlayerPetItem, bool> condition) => Player.Cards.Count(condition);
}

sealed record HotpotCooked(RareValue Rare) : PlayerEvent;

sealed record PetLevelledUp(PlayerPetItem Pet) : PlayerEvent;

/// <summary>The player has claimed the reward of a daily or weekly offer.</summary>
sealed record OfferClaimed(string Site, bool IsWeekly) : PlayerEvent;

/// <summary>A neighbour has attacked the player and lost.</summary>
sealed record DefenceHeld : PlayerEvent;

/// <param name="Round">How often the island has changed hands.</param>
sealed record IslandClaimed(int Round) : PlayerEvent;
