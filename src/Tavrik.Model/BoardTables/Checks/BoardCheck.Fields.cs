/*
 * Walks a record's XML alongside its type and collects findings instead of throwing, so one run
 * can report several problems. CheckFields matches elements to public fields by name and passes
 * each to CheckValue, which calls back into CheckFields for nested records. The path grows at each
 * step, so that a finding names its exact place.
 */
using System.Xml.Linq;

namespace Tavrik.Data;

// Finds unknown fields and invalid values, which are ignored when the configuration is read.
partial class BoardCheck
{
    void CheckFields(Type type, XElement record, string path)
    {
        foreach (var element in record.Elements())
        {
            var place = $"{path}.{element.Name}";
            if (type.GetField(element.Name.LocalName) is { } field) CheckValue(field.FieldType, element, place);
            else _findings.Add($"{place}: there is no such field{Choices.OfFields(type)}");
        }
    }

    void CheckValue(Type type, XElement element, string path)
    {
        if (type == typeof(LevelWinCondition))
        {
            // The attribute selects the class whose fields are checked. A missing one becomes an
            // empty string, because TryGetValue throws on a null key.
            if (ConfigFormatter.WinConditions.TryGetValue((string?)element.Attribute("type") ?? "", out var kind))
                CheckFields(kind, element, path);
            else
            {
                _findings.Add($"{path}: \"{(string?)element.Attribute("type")}\" is no win condition"
                    + Choices.Of(ConfigFormatter.WinConditions.Keys));
            }
        }
        else if (type.IsArray)
        {
            // Items are identified by position, counted from 0, and their element names aren't
            // checked: the second item of LevelUps is reported under LevelUps.1.
            foreach (var (index, item) in element.Elements().Index()) CheckValue(type.GetElementType()!, item, $"{path}.{index}");
        }
        else if (typeof(ConfigRecord).IsAssignableFrom(type)) CheckFields(type, element, path);
        else if (element.Value != "" && ConfigFormatter.Parse(type, element.Value) == null)
            _findings.Add($"{path}: \"{element.Value}\" is no {type.Name}{Choices.OfValues(type)}");
    }
}
