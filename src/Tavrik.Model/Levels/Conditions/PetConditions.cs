namespace Tavrik.Model;

/// <summary>The player owns a certain pet.</summary>
[Record("564121e0-6cef-42e4-8819-23dc1ff6a7f7")]
public partial class LvCondition_PetObtain : LevelCondition
{
    [Key<PetInfo>] public string Pet;

    public override int GetNumRequired(GameDataCache cache) => 1;
    public override int GetNumCurrent(GameDataCache cache) => cache.GetPetItem(Pet) != null ? 1 : 0;
    protected override object[] GetTextArguments(string valueRequired) => [valueRequired, PetInfo.GetPetName(Pet)];
}

/// <summary>A certain pet has reached a level.</summary>
[Record("6195ced5-1183-400a-9191-f70464b7b347")]
public partial class LvCondition_PetLevelReach : LevelCondition
{
    [Key<PetInfo>] public string Pet;
    public int Level;

    public override int GetNumRequired(GameDataCache cache) => Level;
    public override int GetNumCurrent(GameDataCache cache) => cache.GetPetItem(Pet)?.Level ?? 0;
    protected override object[] GetTextArguments(string valueRequired) => [valueRequired, PetInfo.GetPetName(Pet), Level];
}

/// <summary>The player owns a number of pets.</summary>
[Record("a2db84be-71c9-4136-abe6-6a02dc3bae79")]
public partial class LvCondition_PetsObtain : LevelCondition
{
    public int Times;

    public override int GetNumRequired(GameDataCache cache) => Times;
    public override int GetNumCurrent(GameDataCache cache) => cache.Data?.Pets.Count ?? 0;
}

/// <summary>The player owns a number of rare pets.</summary>
[Record("76a0f2bb-a711-43be-a1b0-dad4d34e96a3")]
public partial class LvCondition_PetsRareObtain : LevelCondition
{
    public int Times;

    public override int GetNumRequired(GameDataCache cache) => Times;
    public override int GetNumCurrent(GameDataCache cache) => cache.GetPetsByRare(RareValue.Rare).Count();
}

/// <summary>The player owns a number of epic pets.</summary>
[Record("28fb3db6-8344-4758-a92f-fc4f91a7ea86")]
public partial class LvCondition_PetsEpicObtain : LevelCondition
{
    public int Times;

    public override int GetNumRequired(GameDataCache cache) => Times;
    public override int GetNumCurrent(GameDataCache cache) => cache.GetPetsByRare(RareValue.Epic).Count();
}

/// <summary>The player owns a number of legend pets.</summary>
[Record("0251b37e-f291-4cd0-aab2-ee08fe387654")]
public partial class LvCondition_PetsLegendObtain : LevelCondition
{
    public int Times;

    public override int GetNumRequired(GameDataCache cache) => Times;
    public override int GetNumCurrent(GameDataCache cache) => cache.GetPetsByRare(RareValue.Legend).Count();
}

/// <summary>The player's best pet has reached the level <see cref="Times"/>.</summary>
[Record("adc1b7fa-1fe5-4ff9-a9eb-6e5c55b634fe")]
public partial class LvCondition_PetsMaxLevel : LevelCondition
{
    public int Times;

    public override int GetNumRequired(GameDataCache cache) => Times;
    public override int GetNumCurrent(GameDataCache cache) => cache.Data?.Pets.Select(pet => pet.Level).DefaultIfEmpty().Max() ?? 0;
}

/// <summary>Certain pets are in the attack deck.</summary>
[Record("3fd8e01a-077b-4b6a-b4a4-c33fe96beed2")]
public partial class LvCondition_PetsEquip : LevelCondition
{
    public List<string> Pets = [];

    public override int GetNumRequired(GameDataCache cache) => Pets.Count;
    public override int GetNumCurrent(GameDataCache cache) => Pets.Count(cache.IsPetEquiped);
}
