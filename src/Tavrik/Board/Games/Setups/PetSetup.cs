namespace Tavrik.Game;

/// <summary>The cards of both sides in a level. Players use their own deck unless the level replaces it.</summary>
static class PetSetup
{
    public static IEnumerable<PlayerPetItem> GetPets(LevelPetSetupInfo? setup, PlayerSides side)
    {
        if (side == PlayerSides.DefenderSide) return setup?.DefendCards ?? [];
        return setup is { MyCardOverride: true, MyCards: { } cards } ? cards : TavrikClientGlobal.DataCache.GetAttackPets();
    }
}
