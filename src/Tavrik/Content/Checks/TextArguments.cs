namespace Tavrik.Data;

/// <summary>The number of values that the game passes to each text.</summary>
static class TextArguments
{
    static readonly Dictionary<Type, int> _enumerations = new()
    {
        [typeof(AttackSkillTypes)] = 2,
        [typeof(DefendSkillTypes)] = 2,
        [typeof(AttackAbilities)] = 1,
        [typeof(DefendAbilities)] = 1,
        [typeof(CharacterAbilities)] = 3,
        [typeof(PopIntent)] = 1,
        [typeof(MakeIntent)] = 1,
    };

    public static int CountOf(string key, string field)
    {
        if (ClientText.ValueCounts.TryGetValue(key, out var count)) return count;
        if (key.LastIndexOf('.') is > 0 and var dot && ObjectType.GetEnumTypeInfo(key[..dot]) is { } enumeration)
            return _enumerations.GetValueOrDefault(enumeration.Type);
        // Conditions choose their values themselves, so there is no limit. Descriptions of sticks show the stick's length.
        return ObjectType.GetClassTypeInfo(key) != null
            ? int.MaxValue : key.StartsWith("Stick_") && field != nameof(ClientTextInfo.Text) ? 1 : 0;
    }
}
