using System.Reflection;

namespace Tavrik.Data;

/// <summary>The record types by the short names used in content.</summary>
static class ContentTypes
{
    static readonly Dictionary<string, Type> _byName = (
        from type in typeof(GameData).Assembly.GetTypes().Concat(typeof(ContentTypes).Assembly.GetTypes())
        where type.Namespace is "Tavrik.Model" or "Tavrik.QuestModel" or "Tavrik.GuildModel" or "Tavrik.Functions"
            && type.IsDefined(typeof(RecordAttribute))
        select type).ToDictionary(type => type.Name);

    static ContentTypes() => Register();

    /// <summary>Registers the records that content holds: what isn't registered can't be loaded.</summary>
    public static void Register()
    {
        ModelFormatter.Initialize();
        QuestModelFormatter.Initialize();
        GuildModelFormatter.Initialize();
        ModelServerFormatter.Initialize();
        ModelClientFormatter.Initialize();
        GuiTypesFormatter.Initialize();
    }

    /// <summary>Enumerations that players read; of the interface's own these are only the pages.</summary>
    public static IEnumerable<Type> Enumerations => _byName.Values.Where(type =>
        type.IsEnum && (type.Namespace != typeof(PageId).Namespace || type == typeof(PageId)));

    /// <summary>Types that players or quests can require. Each has a text.</summary>
    public static IEnumerable<Type> Conditions => _byName.Values.Where(type =>
        type.IsSubclassOf(typeof(LevelCondition)) || type.IsSubclassOf(typeof(ServerQuestCondition))
            || type.IsSubclassOf(typeof(ClientQuestCondition)));

    /// <summary>Says that there is no such type, and which ones there are of its kind: those whose names begin alike.</summary>
    public static string NoSuchType(string name)
    {
        var kind = name.Split('_')[0] + "_";
        var alike = _byName.Keys.Where(type => type.StartsWith(kind, StringComparison.Ordinal)).Order(StringComparer.Ordinal).ToArray();
        return $"there is no type {name}{(alike.Length == 0 ? "" : Choices.Of(alike))}";
    }

    public static Type? Find(string? name) => name == null ? null : _byName.GetValueOrDefault(name);
}
