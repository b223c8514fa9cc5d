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

    /// <summary>Registers the records in the content. Records that aren't registered can't be loaded.</summary>
    public static void Register()
    {
        ModelFormatter.Initialize();
        QuestModelFormatter.Initialize();
        GuildModelFormatter.Initialize();
        ModelServerFormatter.Initialize();
        ModelClientFormatter.Initialize();
        GuiTypesFormatter.Initialize();
    }

    /// <summary>
    /// The enumerations whose members have texts. Of those that belong to the interface, only the one with the pages does.
    /// </summary>
    public static IEnumerable<Type> Enumerations => _byName.Values.Where(type =>
        type.IsEnum && (type.Namespace != typeof(PageId).Namespace || type == typeof(PageId)));

    /// <summary>The types of conditions for levels and quests. Each has a text.</summary>
    public static IEnumerable<Type> Conditions => _byName.Values.Where(type =>
        type.IsSubclassOf(typeof(LevelCondition)) || type.IsSubclassOf(typeof(ServerQuestCondition))
            || type.IsSubclassOf(typeof(ClientQuestCondition)));

    /// <summary>Returns a message that a type doesn't exist, with a list of all types whose names begin in the same way.</summary>
    public static string NoSuchType(string name)
    {
        var kind = name.Split('_')[0] + "_";
        var alike = _byName.Keys.Where(type => type.StartsWith(kind, StringComparison.Ordinal)).Order(StringComparer.Ordinal).ToArray();
        return $"there is no type {name}{(alike.Length == 0 ? "" : Choices.Of(alike))}";
    }

    public static Type? Find(string? name) => name == null ? null : _byName.GetValueOrDefault(name);
}
