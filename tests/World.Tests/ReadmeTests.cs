/*
 * Follows the README's example on a copy of the content: JSON blocks are merged into the files
 * they name, other blocks become whole files. ContentCheck must then find nothing.
 */
using System.Text.RegularExpressions;
using Halvex.Extensions;
using Tavrik.Data;

namespace Tavrik.Tests;

/// <summary>Tests that the examples in the README of the content work without changes.</summary>
public sealed partial class ReadmeTests : IDisposable
{
    readonly ContentCopy _content = new();

    public void Dispose() => _content.Dispose();

    [Fact]
    public void ItsQuestNeedsNothingElse()
    {
        var readme = File.ReadAllText(Path.Combine(Content.Folder("content"), "README.md")).Split("## A quest with a level of its own")[1];
        foreach (Match part in Part().Matches(readme))
        {
            var (file, text) = (part.Groups["file"].Value, part.Groups["text"].Value);
            if (Path.GetExtension(file) != ".json") File.WriteAllText(_content.PathOf(file), text);
            else foreach (var language in ContentSources.Languages(_content.Folder)) _content.Add(file.Replace("en_us", language), text);
        }
        // Add replaces NextQuests as a whole, so the list has to name Quest_Harbour2 again.
        _content.Add("tables/Quest.json", """ "Quest_Harbour1": { "NextQuests": ["Quest_Harbour2", "Quest_Breakfast"] } """);
        var content = ContentDocuments.Read(_content.Folder, JsControllerManager.Environment.GetType, MapLayout.PlaceNames, MapLayout.MaxLevels);
        // The copy has no drawings, so the check would otherwise miss them.
        content = content with { HasDrawing = static _ => true };
        // These two names show that the blocks were found and added. Otherwise, a pattern that
        // matches nothing could go unnoticed.
        Assert.Contains("Quest_Breakfast", content.Tables.ToJsonString());
        Assert.Contains("Side.FishMarket", content.Tables.ToJsonString());
        ContentCheckTests.AssertNone(ContentCheck.Run(content).Findings);
    }

    /// <summary>The name of a file, followed by a block with its text.</summary>
    [GeneratedRegex(@"^\*\*`(?<file>[^`]+)`\*\*.*?^```\w+\n(?<text>.*?)^```", RegexOptions.Singleline | RegexOptions.Multiline)]
    private static partial Regex Part();
}
