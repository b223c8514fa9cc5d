/*
 * Walks the JSON of the records in step with the C# types they stand for, and reports what doesn't
 * fit. CheckFields starts at each record, CheckRecord matches names with fields, and CheckValue
 * descends through lists and nested records to the strings, which CheckKey looks up with
 * FindMissing. Two results stay behind for other checks: null items are removed from lists, and an
 * entry that another one names gets IsReferenced. CheckWorld reads that mark, so CheckFields has
 * to run before it.
 */
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tavrik.Data;

// Finds unknown fields and dangling keys, which the game ignores.
partial class ContentCheck
{
    // Target types of key lists whose field has no [Key] attribute.
    static readonly Dictionary<string, Type> _keyLists = new()
    {
        ["HotpotInfo.PooledRewardsA"] = typeof(RewardPoolEx),
        ["HotpotInfo.PooledRewardsB"] = typeof(RewardPoolEx),
        ["HotpotInfo.PooledRewardsC"] = typeof(RewardPoolEx),
        ["HotpotInfo.PooledRewardsD"] = typeof(RewardPoolEx),
        ["QuorlGameConfig.RingChestRewards"] = typeof(RewardPoolEx),
        ["PlayerConfig.TutorialChallangeLevels"] = typeof(LevelBasicInfo),
        ["PlayerCardDeck.Cards"] = typeof(PetInfo),
        ["SeasonConfig.ChestPets"] = typeof(PetInfo),
        ["SoloAdventureConfig.Levels"] = typeof(AdventureLevelInfo),
        ["BlackIronConfig.Levels"] = typeof(LevelBasicInfo),
        ["AdventureLevelInfo.MonsterConfig"] = typeof(MonsterConfigInfo),
        ["LvCondition_PetsEquip.Pets"] = typeof(PetInfo),
        ["SiteInfo.PreviewPets"] = typeof(PetInfo),
        ["SiteInfo.CustomChestLib"] = typeof(PetInfo),
        ["SiteInfo.InitialQuests"] = typeof(QuestInfo),
        ["SiteInfo.InventoryItems"] = typeof(InventoryItemInfo),
        ["QuestInfo.InputConditionQuests"] = typeof(QuestInfo),
        ["QuestInfo.NextQuests"] = typeof(QuestInfo),
        ["QuestInfo.RewardEx"] = typeof(RewardStrategyInfo),
        ["RewardStrategy_AvgCardLib.Libs"] = typeof(PetInfo),
        ["RewardStrategy_BlackIronSiteChest.BlackIronCards"] = typeof(PetInfo),
    };

    // Folders of drawings that are named after an enumeration or a table.
    static readonly Dictionary<Type, string> _drawings = new()
    {
        [typeof(SkillIcons)] = "Skills",
        [typeof(HotpotTypes)] = "HotpotTypes",
        [typeof(CardProfession)] = "Professions",
        [typeof(GameSystemEnum)] = "Systems",
        [typeof(CurrencyTypes)] = "Icons",
        [typeof(Model.MagicItemTypes)] = "Items",
        [typeof(CharacterAbilities)] = "Ability",
        [typeof(DailyTaskTextType)] = "Tasks",
    };

    void CheckFields()
    {
        // The path starts with the name of the type, because an entry can hold several records of
        // different types.
        foreach (var entry in _entries.Values)
            foreach (var (type, record) in entry.Records) CheckRecord(entry, type, record, type.Name);
    }

    void CheckRecord(Entry entry, Type type, JsonObject record, string path)
    {
        // GetField finds public fields, including inherited ones, and compares the case of
        // letters, so "items" isn't accepted for Items. A null value is skipped before its name is
        // looked up.
        foreach (var (name, value) in record)
        {
            if (name == "@type" || value == null) continue;
            if (type.GetField(name) is { } field) CheckValue(entry, field, field.FieldType, value, $"{path}.{name}");
            else Report(entry, $"{path}.{name}: there is no such field{Choices.OfFields(type)}");
        }
    }

    void CheckValue(Entry entry, FieldInfo field, Type type, JsonNode? value, string path)
    {
        // The field stays the same while the type narrows from a list to its items. That way
        // CheckKey still sees the attribute of the list's field when it gets a single string. The
        // order of the cases matters: null comes first, so the default case can call ToJsonString.
        switch (value)
        {
            case null:
                break;
            case JsonArray list when type.IsGenericType:
                var itemType = type.GetGenericArguments()[0];
                // Nulls are removed only after the loop, so the reported indexes match the source:
                // in [a, null, b], the null is [1] and b is [2]. Removing them earlier would also
                // change the list while it is being enumerated. Lists of strings keep their nulls.
                foreach (var (index, item) in list.Index())
                    if (item == null && itemType != typeof(string)) Report(entry, $"{path}[{index}]: null is no {itemType.Name}");
                    else CheckValue(entry, field, itemType, item, $"{path}[{index}]");
                // The other checks read the records and would fail.
                if (itemType != typeof(string)) list.RemoveAll(static item => item == null);
                break;
            case JsonObject record when type.IsClass && type != typeof(string) && !type.IsGenericType:
                var named = record["@type"] is { } name ? ObjectType.GetTypeInfo((string?)name)?.Type : type.IsAbstract ? null : type;
                if (named != null && type.IsAssignableFrom(named)) CheckRecord(entry, named, record, path);
                else Report(entry, $"{path}: {record["@type"]} is no {type.Name}");
                break;
            case JsonValue text when type == typeof(string) && text.GetValueKind() == JsonValueKind.String:
                CheckKey(entry, field, (string)text!, path);
                break;
            // An enumeration needs the exact name of one member. A number, a name in other case or
            // a combination such as "A, B" falls through to the default case.
            case JsonValue member when type.IsEnum && member.GetValueKind() == JsonValueKind.String
                && Enum.IsDefined(type, (string)member!):
                var key = $"{_drawings.GetValueOrDefault(type)}/{member}";
                // The drawing has the name of the member, so a member X of SkillIcons needs
                // "Skills/X". None and All stand for no single picture.
                if (_drawings.ContainsKey(type) && (string?)member is not ("None" or "All")) WarnUnlessDrawn(key);
                break;
            // The first comparison reads as (is a number) == (isn't a bool). For an int, 5 gives
            // true == true; for a bool, true gives false == false. A string in a bool field would
            // also pass that way, which is why strings are excluded separately.
            case JsonValue number when type.IsPrimitive && number.GetValueKind() is JsonValueKind.Number == (type != typeof(bool))
                && number.GetValueKind() != JsonValueKind.String:
                break;
            default:
                var kind = type.IsGenericType ? "list: [...]" : type.Name + Choices.OfValues(type);
                Report(entry, $"{path}: {value.ToJsonString()} is no {kind}");
                break;
        }
    }

    void CheckKey(Entry entry, FieldInfo field, string key, string path)
    {
        // DeclaringType is the class that declares the field. An inherited field therefore has to
        // be listed in _keyLists under the name of its base class.
        var target = GetTarget(field) ?? _keyLists.GetValueOrDefault($"{field.DeclaringType!.Name}.{field.Name}");
        if (target == null && field.Name == nameof(MonsterConfigItem.PieceKey)) target = typeof(PieceInfo);
        // Without a target the string is ordinary text, and nothing is looked up.
        if (target == null) return;
        // An entry that names itself gets no mark, since this doesn't help a player to reach it.
        if (FindMissing(target, key) is { } missing) Report(entry, $"{path}: {missing}");
        else if (_entries.GetValueOrDefault(key) is { } named && named != entry) named.IsReferenced = true;
    }

    /// <summary>Returns the type of record that a field or parameter refers to, or null if it isn't marked as a key.</summary>
    static Type? GetTarget(ICustomAttributeProvider place) => place.GetCustomAttributes(false).Select(attribute => attribute.GetType())
        .FirstOrDefault(static type => type.IsGenericType)?.GetGenericArguments()[0];

    /// <summary>Returns null if the record exists, otherwise a message.</summary>
    string? FindMissing(Type target, string key)
    {
        // Only the part after the last dot is asked for: "A.B" asks for "B". Without a dot,
        // LastIndexOf returns -1 and the whole key is used. If the answer is yes, the key isn't
        // reported.
        if (_content.Problems.MayDefine(key[(key.LastIndexOf('.') + 1)..])) return null;
        if (target == typeof(ClientTextInfo)) return _textKeys.Contains(key) ? null : $"there is no text {key}";
        if (target == typeof(DialogHolderInfo)) return _talkKeys.Contains(key) ? null : $"there is no talk {key}";
        if (target.IsSubclassOf(typeof(ConfigRecord)))
            return _boardKeys[target.Name].Contains(key) ? null : $"the board has no {key}{Choices.Of(_boardKeys[target.Name])}";
        // The entry must hold a record of exactly the target type. A key that exists but holds
        // other records counts as missing, and the suggestions come from entries with the right
        // type.
        return _entries.GetValueOrDefault(key)?.Records.ContainsKey(target) == true ? null : $"there is no {target.Name} {key}"
            + Choices.Of(_entries.Values.Where(entry => entry.Records.ContainsKey(target)).Select(static entry => entry.Key));
    }

    void WarnUnlessDrawn(string key)
    {
        // A missing drawing is a warning and doesn't go to _findings, whose count CheckScripts
        // relies on.
        if (!_content.HasDrawing(key)) _warnings.Add($"there is no drawing {key}");
    }
}
