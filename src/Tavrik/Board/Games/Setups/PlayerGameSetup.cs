namespace Tavrik.Game;

/// <summary>Base of all game modes in which players use their own cards.</summary>
public abstract class PlayerGameSetup : QuorlGameSetup
{
    protected static GameDataCache Player => TavrikClientGlobal.DataCache;
    protected static int OwnLevel => Player.Data?.CharacterLevel ?? 0;

    public override int StepCount => Player.GetPlayerGameStepLimit(true);
    public override int StepShield => Player.GetPlayerGameStepShield();

    public sealed override string GetDisplayName(PlayerSides side) =>
        side == PlayerSides.MySide ? Player.GetDisplayName() : GetDefenderName();
    public sealed override int GetCharacterLevel(PlayerSides side) => side == PlayerSides.MySide ? OwnLevel : GetDefenderLevel();
    public override IEnumerable<PlayerPetItem> GetPets(PlayerSides side) =>
        side == PlayerSides.MySide ? Player.GetAttackPets() : GetDefenderPets();

    protected virtual string GetDefenderName() => "";
    protected virtual int GetDefenderLevel() => 1;
    protected virtual IEnumerable<PlayerPetItem> GetDefenderPets() => [];

    protected static LevelInfo GetLevel(string? key) => LevelInfoManager.Global.GetInfo(key, true)!;

    /// <summary>Returns the record, or throws if it is missing, so that the game doesn't start without it.</summary>
    protected static T Require<T>(T? record, string? level) where T : class =>
        record ?? throw new InvalidOperationException($"{level} has no {typeof(T).Name}.");
}
