namespace Tavrik.Game;

/// <summary>The cards that a level gives to both sides.</summary>
static class PetSetup
{
    public static IEnumerable<PlayerPetItem> GetPets(LevelPetSetupInfo? setup, PlayerSides side)
    {
        if (side == PlayerSides.DefenderSide) return setup?.DefendCards ?? [];
        return setup is { MyCardOverride: true, MyCards: { } cards } ? cards : TavrikClientGlobal.DataCache.GetAttackPets();
    }
}
