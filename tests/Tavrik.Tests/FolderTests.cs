/*
 * Guards the layers of src/Tavrik by searching the source text with regular expressions. It first
 * notes the level of each type that isn't nested, then looks up the capitalised words of the files
 * among those types. A word that names a type from a higher folder is reported with its file.
 */
using System.Text.RegularExpressions;

namespace Tavrik.Tests;

public partial class FolderTests
{
    /// <summary>The folders of src/Tavrik, from the highest to the lowest. Those on one line use each other.</summary>
    static readonly string[][] _folders =
    [
        ["Content"],
        ["Quests"],
        ["Board", "BoardView", "Cards", "Pets", "Pieces"],
        ["Windows"],
        ["Helpers"],
        ["Session"],
        ["Texts"],
        ["Signals"],
    ];

    [Fact]
    public void NoFolderUsesAHigherOne()
    {
        // The level is the index of the line in _folders, so 0 is the highest. A type with parts
        // in several folders counts as part of the lowest of them.
        var files = _folders.Index().SelectMany(static line => line.Item.SelectMany(FilesIn),
            static (line, file) => (Path: file, Level: line.Index, Code: Comment().Replace(File.ReadAllText(file), ""))).ToList();
        // Partial types can have parts in several folders.
        var levels = files.SelectMany(static file => Type().Matches(file.Code), static (file, type) => (type.Value, file.Level))
            .GroupBy(static type => type.Value).ToDictionary(static type => type.Key, static type => type.Max(part => part.Level));
        // A word in Session, level 5, that names a type of Quests, level 1, is wrong because 1 <
        // 5. Words that name no known type get the largest number and pass.
        var wrong = files.SelectMany(static file => Word().Matches(file.Code), static (file, word) => (file.Path, file.Level, word.Value))
            .Where(word => levels.GetValueOrDefault(word.Value, int.MaxValue) < word.Level);
        Assert.Equal([], wrong.Select(static word => $"{Path.GetFileName(word.Path)} uses {word.Value}").Distinct());
    }

    static string[] FilesIn(string folder) =>
        Directory.GetFiles(Content.Folder("src/Tavrik/" + folder), "*.cs", SearchOption.AllDirectories);

    [GeneratedRegex("//.*")]
    private static partial Regex Comment();

    // Types that aren't nested.
    [GeneratedRegex(@"(?<=^(?=\S)[a-z ]*\b(class|record|struct|interface|enum) )[A-Z]\w*", RegexOptions.Multiline)]
    private static partial Regex Type();

    /// <summary>
    /// A word after a dot or a quotation mark is skipped, so a member such as x.Board isn't taken
    /// for the type Board.
    /// </summary>
    [GeneratedRegex(@"(?<![.\w""])[A-Z]\w*")]
    private static partial Regex Word();
}
