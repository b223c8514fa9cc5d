using System.Text.Json.Nodes;

namespace Tavrik.Data;

partial class ContentSources
{
    /// <summary>The section with talks. Each talk is a list of speakers and their words.</summary>
    const string Talks = nameof(Talks);

    // Quests refer to a talk by the empty record beside it.
    static JsonObject TalkSection(JsonObject talks) => Collection(Talks, talks.Select(talk =>
        Entry(talk.Key, Typed(nameof(DialogSequenceInfo), Talk(talk.Key, talk.Value)), Typed(nameof(DialogHolderInfo), []))));

    // The first speaker is on the left, all others on the right.
    static JsonObject Talk(string key, JsonNode? lines)
    {
        string? first = null;
        var dialogs = new JsonArray();
        foreach (var line in lines as JsonArray ?? throw NoTalk(key))
        {
            if (line is not JsonArray { Count: 2 } pair) throw NoTalk(key);
            var name = (string)pair[0]!;
            if (Speakers.Find(name) is not { } speaker) throw new InvalidDataException($"{key}: nobody is called {name}.");
            var person = Speakers.GetPerson(name);
            dialogs.Add(new JsonObject
            {
                [nameof(DialogItem.Character)] = speaker.ToString(),
                [nameof(DialogItem.Dialog)] = (string)pair[1]!,
                [nameof(DialogItem.VAlign)] = nameof(Valigns.Middle),
                [nameof(DialogItem.RightSideMode)] = person != (first ??= person),
            });
        }
        return new() { [nameof(DialogSequenceInfo.Dialogs)] = dialogs };
    }

    static InvalidDataException NoTalk(string key) => new($"{key} is no talk: [[speaker, words], ...]");
}
