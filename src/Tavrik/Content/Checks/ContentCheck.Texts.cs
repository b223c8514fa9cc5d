/*
 * Compares the texts of each language with the texts that are needed and with the first language.
 * CheckTexts gathers the wanted keys from code, records and the board, and then reads one language
 * after the other. A talk goes to CheckSpeakers and any other text to CheckPlaceholders, each
 * together with its counterpart from the first language.
 */
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Halvex.Extensions.Engine;
using Tavrik.Helpers;

namespace Tavrik.Data;

partial class ContentCheck
{
    // Records with a name, whose text has the record's own key.
    static readonly Type[] _named = [typeof(PetInfo), typeof(StickInfo), typeof(HotpotInfo), typeof(SiteInfo),
        typeof(NpcInfo), typeof(InventoryItemInfo), typeof(LevelSeries),
        typeof(PlayerBattleData), typeof(GuildData)];

    void CheckTexts()
    {
        CheckLanguages();
        // The same key can come from several sources. Without Distinct, a missing text would be
        // reported once for each of them.
        var wanted = WantedTexts().Concat(_textKeys).Concat(_talkKeys).Distinct().ToList();
        Dictionary<string, JsonObject>? model = null;
        foreach (var (language, document) in _content.Texts)
        {
            Dictionary<string, JsonObject> texts = [];
            // The first definition is kept and checked; a later one is only reported.
            foreach (var (_, key, records) in Records(document))
                if (!texts.TryAdd(key, records.First())) _findings.Add($"{language}: {ReadableName(key)} is defined twice");
            // The first language becomes the model for all, itself included, so it never differs
            // from the model. If the mistake is in the first language, the findings therefore name
            // the others.
            model ??= texts;
            foreach (var key in wanted)
            {
                if (!texts.TryGetValue(key, out var text)) _findings.Add($"{language}: the text {ReadableName(key)} is missing");
                else if (IsTalk(text)) CheckSpeakers($"{language}: {key}", text, model.GetValueOrDefault(key));
                else CheckPlaceholders($"{language}: {ReadableName(key)}", key, text, model.GetValueOrDefault(key));
            }
        }
    }

    /// <summary>Reports what a new language needs besides its texts.</summary>
    void CheckLanguages()
    {
        foreach (var language in _content.Texts.Keys)
        {
            if (!Enum.GetNames<LanguageCodes>().Contains(language) || !LocalizationManager.LanguageCodes.Contains(language))
                _findings.Add($"{language}: players can't choose it before it is in LanguageCodes.cs and LocalizationManager.cs");
            // A player record without mails needs none in any language. With at least one, there
            // has to be one in each language.
            foreach (var (entry, player) in All<GameData>())
                if (player.Mails.Count > 0 && player.Mails.All(mail => mail.Language != language))
                    Report(entry, $"Mails: players only see those in their language, and there is none in {language}");
        }
    }

    IEnumerable<string> WantedTexts()
    {
        // The keys are built in the same form in which the texts are stored: a member M of an
        // enumeration N.E gives N.E.M. Pieces without a name on the board are left out.
        foreach (var key in ClientText.ValueCounts.Keys) yield return key;
        foreach (var code in Enum.GetValues<StatusCodes>()) yield return StatusCodeHelper.GetKey(code);
        foreach (var enumeration in ContentTypes.Enumerations)
            foreach (var member in Enum.GetNames(enumeration)) yield return $"{enumeration.FullName}.{member}";
        foreach (var condition in ContentTypes.Conditions) yield return ObjectType.GetTypeInfo(condition)!.Key!;
        foreach (var entry in _entries.Values)
            if (entry.Records.Keys.Any(_named.Contains)) yield return entry.Key;
        foreach (var piece in _content.Board.Elements("Piece").Elements())
            if ((string?)piece.Element("Name") is { Length: > 0 } name) yield return $"{QuorlHelper.PieceNames}.{name}";
    }

    void CheckPlaceholders(string path, string key, JsonObject record, JsonObject? model)
    {
        foreach (var (field, value) in record)
        {
            // This field is a number, so it has to be handled before the conversion to string
            // below, which would throw. Null is allowed, but 0 isn't.
            if (field == nameof(ClientTextInfo.FontSizeRate))
            {
                if (value != null && !(value.GetValueKind() == JsonValueKind.Number && (double)value > 0))
                    _findings.Add($"{path}: its size has to be a positive number, such as 0.8");
                continue;
            }
            if (field == "@type" || (string?)value is not { } text) continue;
            try
            {
                // The count is the highest index plus one, even if lower ones are unused: "{0}
                // {2}" needs 3 arguments. If the game passes 2, the message names {2}.
                var count = CompositeFormat.Parse(text).MinimumArgumentCount;
                var passed = TextArguments.CountOf(key, field);
                if (count > passed) _findings.Add($"{path}: {field} has {{{count - 1}}}, but the game passes only {passed}");
            }
            catch (FormatException)
            {
                _findings.Add($"{path}: {field} has an invalid placeholder");
            }
            // Sets are compared, so a language may reorder or repeat the values: "{1}: {0}"
            // matches "{0} ({1})". A field that the model lacks isn't compared.
            if (model?[field] is { } other && !Placeholders(text).SetEquals(Placeholders((string)other!)))
                _findings.Add($"{path}: {field} doesn't show the same values as in the other languages");
        }
    }

    static bool IsTalk(JsonObject record) => (string?)record["@type"] == typeof(DialogSequenceInfo).FullName;

    void CheckSpeakers(string path, JsonObject talk, JsonObject? model)
    {
        // The order counts here, so the same characters in another order are reported, as is a
        // different number of lines. A talk without Dialogs counts as empty.
        if (model != null && !Speakers(talk).SequenceEqual(Speakers(model)))
            _findings.Add($"{path}: others speak than in the other languages");

        static IEnumerable<string?> Speakers(JsonObject talk) =>
            talk[nameof(DialogSequenceInfo.Dialogs)]?.AsArray().Select(line => (string?)line![nameof(DialogItem.Character)]) ?? [];
    }

    static HashSet<string> Placeholders(string text) => [.. Placeholder().Matches(text).Select(match => match.Groups[1].Value)];

    // The keys of types are meaningless to a reader, so the names are shown.
    static string ReadableName(string key) => ObjectType.GetClassTypeInfo(key)?.Type.Name ?? key;

    /// <summary>
    /// The closing brace isn't part of the pattern, so a placeholder with a format, such as {0:N0},
    /// counts as 0 too.
    /// </summary>
    [GeneratedRegex(@"\{(\d+)")]
    private static partial Regex Placeholder();
}
