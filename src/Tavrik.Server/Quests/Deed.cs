namespace Tavrik.Server;

/// <summary>Something that a player has done. Quests count it at this very moment; nobody remembers it.</summary>
abstract record Deed;

/// <summary>A game has ended, won or lost.</summary>
/// <param name="Player">Who played it, and with which pets.</param>
sealed record GamePlayed(GameModeEnum Mode, FinishLevelInfo Info, int Star, PlayerBattleSetupInfo Player) : Deed
{
    public LevelStats Stats { get; } = Info.Stats ?? new();

    public int CountPets(Func<PlayerPetItem, bool> condition) => Player.Cards.Count(condition);
}

sealed record HotpotCooked(RareValue Rare) : Deed;

sealed record PetLevelledUp(PlayerPetItem Pet) : Deed;

/// <summary>The reward of an offer was claimed.</summary>
sealed record OfferClaimed(string Site, bool IsWeekly) : Deed;

/// <summary>Somebody has attacked the player, and lost.</summary>
sealed record DefenceHeld : Deed;

/// <param name="Round">How often the island has changed hands.</param>
sealed record IslandClaimed(int Round) : Deed;
