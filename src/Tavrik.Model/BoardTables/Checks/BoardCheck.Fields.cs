using System.Reflection;
using System.Xml.Linq;

namespace Tavrik.Data;

// Finds fields and values that reading ignores.
public partial class BoardCheck
{
    /// <summary>Says that a record has no such field, and which ones it has.</summary>
    public static string NoSuchField(Type record)
    {
        var fields = record.GetFields(BindingFlags.Public | BindingFlags.Instance).Select(field => field.Name);
        return $"there is no such field. {record.Name} has {string.Join(", ", fields)}";
    }

    /// <summary>Says that a value doesn't fit a field, and which ones do if they have names.</summary>
    public static string NoSuchValue(string value, Type type) =>
        $"{value} is no {type.Name}{(type.IsEnum ? ": " + string.Join(", ", type.GetEnumNames()) : "")}";

    void CheckFields(Type type, XElement record, string path)
    {
        foreach (var element in record.Elements())
        {
            var place = $"{path}.{element.Name}";
            if (type.GetField(element.Name.LocalName) is { } field) CheckValue(field.FieldType, element, place);
            else _findings.Add($"{place}: {NoSuchField(type)}");
        }
    }

    void CheckValue(Type type, XElement element, string path)
    {
        if (type == typeof(LevelWinCondition))
        {
            if (ConfigFormatter.WinConditions.TryGetValue((string?)element.Attribute("type") ?? "", out var kind))
                CheckFields(kind, element, path);
            else
            {
                _findings.Add($"{path}: \"{(string?)element.Attribute("type")}\" is no win condition, as are "
                    + string.Join(", ", ConfigFormatter.WinConditions.Keys));
            }
        }
        else if (type.IsArray)
        {
            foreach (var (index, item) in element.Elements().Index()) CheckValue(type.GetElementType()!, item, $"{path}.{index}");
        }
        else if (typeof(ConfigRecord).IsAssignableFrom(type)) CheckFields(type, element, path);
        else if (element.Value != "" && ConfigFormatter.Parse(type, element.Value) is null)
            _findings.Add($"{path}: {NoSuchValue($"\"{element.Value}\"", type)}");
    }
}
