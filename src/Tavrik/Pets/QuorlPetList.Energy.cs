namespace Tavrik.Game;

partial class QuorlPetList
{
    /// <summary>What foods have fed since the turn began.</summary>
    public int EnergyIncrementByFoodCounter => 0;
    public bool AnyFavFoodMode { get; private set; }
    public bool EnergyDisabled { get; set; }

    /// <summary>The energy in store.</summary>
    public int EnergyBall { get; private set; }

    public int EnergyBallStorageMax =>
        GameConfigInfo.Default.StorageEnergyMax + GamePlays.Setup.GetAttackAbilityValueAlt(CharacterAbilities.EnergyBallStorage);

    public void SetInitialEnergy() { }
    public void UpdateSkillEnergy() { }
    public void SetAnyFavFoodMode(bool mode) => AnyFavFoodMode = mode;
    public void ResetEnergyCounter() { }
    public bool FillEnergyAll(int count) => false;
    public void MaximunEnergy() { }

    // Without a pet no energy flies, into the store neither.
    public bool AniFillEnergyBall(int count, float duration) => false;
    public bool AniFillEnergyBall(OriginPositionTypes posType, int count, float duration) => false;
    public bool AniFillEnergyBall(Vector3 globalPosition, int count, float duration) => false;
    public bool AniFillEnergyAll(Vector3 globalPosition, int count, float duration) => false;
    public bool AniFillEnergyForHigherOne(Vector3 globalPosition, int count, float duration) => false;
    public bool AniFillEnergyByFood(QuorlPiece piece, int count, bool share, QuorlSkill? except, float duration) => false;

    public void IncreaseEnergyBall(int value) { }
    public void DecreaseEnergyBall(int value) => IncreaseEnergyBall(-value);
    public IEnumerable<string> FindFavorateFoods() => [];
}
