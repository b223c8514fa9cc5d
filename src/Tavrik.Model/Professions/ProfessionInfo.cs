namespace Tavrik.Model;

/// <summary>A profession, with its abilities and its stick.</summary>
[Record]
public partial class ProfessionInfo
{
    // The highest possible numbers of professions, abilities and slots.
    public const int MaxProfessionCount = 6;
    public const int MaxAbilityCount = 30;
    public const int MaxSlotCount = 10;

    public CardProfession Profession;
    public List<ProfessionAbilityInfo> Abilities = [];
    [Key<StickInfo>] public string Stick;

    static readonly ResettableValue<Dictionary<CardProfession, ProfessionInfo>> _infos = new();

    public static void CreateCache()
    {
        var infos = new Dictionary<CardProfession, ProfessionInfo>();
        foreach (var (_, info) in CurrentRecords.Of<ProfessionInfo>()) infos.TryAdd(info.Profession, info);
        _infos.Value = infos;
    }

    public static ProfessionInfo? GetProfessionInfo(CardProfession profession) => _infos.Value?.GetValueOrDefault(profession);

    public static IEnumerable<CharacterAbilities> GetProfessionAbilities(CardProfession profession) =>
        GetProfessionAbilityInfos(profession).Select(info => info.Ability);

    public static IEnumerable<ProfessionAbilityInfo> GetProfessionAbilityInfos(CardProfession profession) =>
        GetProfessionInfo(profession)?.Abilities ?? [];

    // If several entries have the same ability or slot, the last one counts.
    public static ProfessionAbilityInfo? GetAbilityInfo(CardProfession profession, CharacterAbilities ability) =>
        GetProfessionInfo(profession)?.Abilities.FindLast(info => info.Ability == ability);

    public static ProfessionAbilityInfo? GetAbilityInfo(CardProfession profession, ProfessionSlots slot) =>
        GetProfessionInfo(profession)?.Abilities.FindLast(info => info.Slot == slot);
}

/// <summary>One ability of a profession, and where the character's page shows it.</summary>
[Record]
public partial class ProfessionAbilityInfo
{
    public ProfessionSlots Slot;
    public CharacterAbilities Ability;
    public int Value;
    public int ValueAlt;
    public int Power;
    public bool DisplayValue;
}

/// <summary>The places of the abilities on the character's page.</summary>
[Record]
public enum ProfessionSlots
{
    Top, LeftSide, RightSide, Match45, Match6, StickLength, DishLength, Step, Defend,
}
