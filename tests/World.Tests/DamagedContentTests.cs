/*
 * Damages files in a ContentCopy and loads them, to see how the game reacts. In the random test,
 * Damage changes one file per seed, Try loads the content and plays a little, and the old text is
 * written back before the next round. The other tests use fixed damage, and two of them mend the
 * file again to see that SourceResources recovers.
 */
using System.Text.RegularExpressions;
using Tavrik.Data;
using Tavrik.Simulation;

namespace Tavrik.Tests;

/// <summary>
/// Tests content with typing errors and damaged files. Either the game can still be played, or the message names the broken file.
/// </summary>
public sealed partial class DamagedContentTests : IDisposable
{
    /// <summary>The number of damaged files. To test more of them, run <c>DAMAGED=5000 ./test DamagedContent</c>.</summary>
    static readonly int _count = int.Parse(System.Environment.GetEnvironmentVariable("DAMAGED") ?? "150");

    readonly ContentCopy _content = new();
    readonly string[] _files;

    /// <summary>
    /// The order is fixed because a seed picks a file by its index, and the file system promises no
    /// order. Files with zh_ in their path are left out, whichever of the two extensions they have;
    /// the tests load en_us.
    /// </summary>
    public DamagedContentTests() => _files = [.. Directory.GetFiles(_content.Folder, "*", SearchOption.AllDirectories)
        .Where(static file => Path.GetExtension(file) is ".json" or ".xml" && !file.Contains("zh_")).Order(StringComparer.Ordinal)];

    public void Dispose() => _content.Dispose();

    [Fact]
    public void ItPlaysOrNamesTheFile()
    {
        var complaints = new List<string>();
        for (var seed = 0; seed < _count; seed++)
        {
            // File, damage and level all come from this one generator, in this order. The seed in
            // a complaint therefore repeats the case, as long as the content and the order of the
            // calls stay the same.
            var random = new Random(seed);
            var file = _files[random.Next(_files.Length)];
            var text = File.ReadAllText(file);
            var (damaged, damage) = Damage(text, random);
            File.WriteAllText(file, damaged);
            if (Try(file, random) is { } complaint)
                complaints.Add($"{seed}: {Path.GetFileName(file)} with {damage}: {complaint}");
            // Without this, damage would pile up, and a message about an earlier file would look
            // like a complaint about the current one.
            File.WriteAllText(file, text);
        }
        Assert.True(complaints.Count == 0, string.Join("\n\n", complaints));
    }

    [Fact]
    public void AProblemStaysUntilItsFileIsMended()
    {
        var file = _content.PathOf("board/rules.xml");
        var text = File.ReadAllText(file);
        File.WriteAllText(file, "<data>");
        var sources = new SourceResources(_content.Folder);
        Assert.Throws<InvalidDataException>(() => sources.Read(GameContent.Board));
        // Reading the texts succeeds, but must not clear the problem, because the board is still
        // broken. Only reading the mended board does that.
        Assert.NotNull(sources.Read("en_us"));
        Assert.StartsWith("board/rules.xml", sources.Problem);
        File.WriteAllText(file, text);
        Assert.NotNull(sources.Read(GameContent.Board));
        Assert.Null(sources.Problem);
    }

    [Theory]
    [InlineData("texts/en_us.json", "{}", "texts/en_us.json: ")]
    [InlineData("tables/Pet.json", "{\n\"type\": \"PetInfo\",\n\"Pet_Cat\": }", "tables/Pet.json, line 3: ")]
    [InlineData("tables/Pet.json", """{ "type": "PetInfo", "Pet_Cat": { "Enabled": [] } }""", "tables/Pet.json: Pet_Cat ")]
    [InlineData("tables/Pet.json", """{ "type": "PetInfo", "Pet_Cat": {}, "Pet_Cat": {} }""", "tables/Pet.json, line 1: Duplicate")]
    [InlineData("tables/Quest.json", """{ "type": "QuestInfo", "Quest_Tea": { "Completions": [{ "@type": "QuestCompletion_Tea" }] } }""",
        "tables/Quest.json: there is no type QuestCompletion_Tea. There are QuestCompletion_CharacterAbility, QuestCompletion_")]
    [InlineData("board/levels-1.xml", "<data><Level><LevelInfo/></Level></data>", "board/levels-1.xml: A LevelInfo has no Key")]
    [InlineData("texts/en_us.json", """{ "Talks": { "Talk": [["Nobody", "Hello."]] } }""",
        "texts/en_us.json: Talk: nobody is called Nobody")]
    [InlineData("texts/en_us.json", """{ "Talks": { "Talk": ["Mei", "Hello."] } }""", "texts/en_us.json: Talk is no talk")]
    public void ABrokenFileIsNamed(string file, string text, string message)
    {
        File.WriteAllText(_content.PathOf(file), text);
        // Throws accepts exactly this type of exception, not a derived one. Just the beginning of
        // the message is compared, so the wording after it may change.
        Assert.StartsWith(message, Assert.Throws<InvalidDataException>(Load).Message);
    }

    [Fact]
    public void AMendedFileIsReadAtTheNextAttempt()
    {
        var file = _content.PathOf("texts/en_us.json");
        var text = File.ReadAllText(file);
        File.WriteAllText(file, "{}");
        // The same object reads before and after the mending, which shows that it doesn't hold on
        // to the failure.
        var resources = new SourceResources(_content.Folder, "en_us");
        Assert.Throws<InvalidDataException>(() => resources.Read("en_us"));
        Assert.StartsWith("texts/en_us.json: ", resources.Problem);

        File.WriteAllText(file, text);
        Assert.NotNull(resources.Read("en_us"));
        Assert.Null(resources.Problem);
    }

    void Load() => GameContent.LoadSources(_content.Folder, "en_us");

    /// <summary>
    /// Returns null if the outcome is acceptable, otherwise the complaint. Exceptions other than
    /// InvalidDataException aren't caught and end the test at once.
    /// </summary>
    string? Try(string file, Random random)
    {
        try
        {
            Load();
        }
        catch (InvalidDataException e)
        {
            // A good message has a single line and begins with the folder of the damaged file: for
            // tables/Pet.json, it has to start with "tables".
            return e.Message.Contains('\n') || !e.Message.StartsWith(Path.GetFileName(Path.GetDirectoryName(file))!) ? e.Message : null;
        }
        var game = HeadlessGame.Shared;
        var levels = LevelInfoManager.Global.ToArray();
        game.Start(TrialGame.Create(levels[random.Next(levels.Length)].Key).CreateSetup(1));
        game.Theatre.Run(5);
        // If the game reports errors, the check of the board must have found something, too.
        return game.Errors.Count == 0 || BoardCheck.Run(BoardSources.ReadFolder(_content.PathOf("board"))).Count > 0
            ? null : game.Errors[0];
    }

    static (string Text, string Damage) Damage(string text, Random random)
    {
        var at = random.Next(text.Length);
        // The part has 1 to 59 characters but ends with the text: at position 90 of 100, it has at
        // most 10.
        var length = Math.Min(random.Next(1, 60), text.Length - at);
        switch (random.Next(6))
        {
            case 0: return (text[..at], $"nothing after {at}");
            case 1: return (text.Remove(at, length), $"'{text.Substring(at, length)}' missing");
            case 2: return (text.Insert(at, text.Substring(at, length)), $"'{text.Substring(at, length)}' twice");
            case 3: return Replace(text, Number(), ["0", "-1", "0.5", "99999999999", "1e99", "x", "null", "[]"], random);
            // A word is replaced by another from the same file, so the file stays well formed but
            // may refer to the wrong thing. Frequent words are picked more often, and the same
            // word can come again.
            case 4: return Replace(text, Word(), [.. Word().Matches(text).Select(word => word.Value)], random);
            default:
                var whole = Pick(["", "{}", "[]", "7", "null", "\0", "{ \"a\": 1 }", "<data/>"], random);
                return (whole, $"only '{whole}'");
        }
    }

    /// <summary>
    /// Replaces one random match, or appends the replacement if there is no match. The replacement
    /// is picked first, so others must not be empty.
    /// </summary>
    static (string Text, string Damage) Replace(string text, Regex part, string[] others, Random random)
    {
        var other = Pick(others, random);
        if (part.Matches(text).ToArray() is not { Length: > 0 } parts) return (text + other, $"{other} at its end");
        var old = Pick(parts, random);
        return (text[..old.Index] + other + text[(old.Index + old.Length)..], $"{other} for {old.Value} at {old.Index}");
    }

    static T Pick<T>(T[] items, Random random) => items[random.Next(items.Length)];

    /// <summary>
    /// Finds 3 in "Count": 3, but not the digits in "Level_1_01", because a space or a quote has to
    /// come before the number.
    /// </summary>
    [GeneratedRegex(@"(?<=[ ""])-?\d+(\.\d+)?(?=[ "",])")]
    private static partial Regex Number();

    /// <summary>
    /// The quotes aren't part of the match, so they survive a replacement. "Pet_Cat" matches,
    /// "Hello." doesn't.
    /// </summary>
    [GeneratedRegex(@"(?<="")\w+(?="")")]
    private static partial Regex Word();
}
