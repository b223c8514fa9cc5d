/*
 * Tests the helpers that turn times, names, status codes and members of enumerations into text,
 * and the list that tracks which views are in use. Tests that need a language or content load it
 * themselves. Where no text exists, the helpers return a marker with the key, which lets a test
 * see what was looked up.
 */
using Halvex;
using Halvex.Extensions.Engine;
using Halvex.Tests;
using Stage.Hosting;
using Tavrik.Data;
using Tavrik.Helpers;
using Tavrik.Model;
using ChestTypes = Tavrik.Model.ChestTypes;

namespace Tavrik.Tests.Texts;

public class HelperTests : StaticStateTest
{
    /// <summary>
    /// Units are cut off, not rounded: 5:59:00 is still 5 hours, and one day and 23 hours is still
    /// yesterday. From 366 days on, no number is given.
    /// </summary>
    [Theory]
    [InlineData("0:00:59", "Just")]
    [InlineData("0:01:30", "1 minute ago")]
    [InlineData("5:59:00", "5 hours ago")]
    [InlineData("1.23:00", "Yesterday")]
    [InlineData("365.00:00", "365 days ago")]
    [InlineData("366.00:00", "many years ago")]
    public void TimesAgoGrowCoarser(string span, string text)
    {
        TestTheatre.Start();
        Assert.Equal(text, DateTimeHelper.GetTimeAgo(TimeSpan.Parse(span)));
    }

    /// <summary>
    /// A negative span counts as zero. From one day on only days are said, and halves go to the
    /// even number, so both 1.5 and 2.5 days give 2.
    /// </summary>
    [Theory]
    [InlineData("-0:00:05", "0分0秒")]
    [InlineData("0:05:09", "5分9秒")]
    [InlineData("3:05:09", "3时5分9秒")]
    [InlineData("1.12:00", "2天")]
    [InlineData("2.12:00", "2天")]
    public void DurationsAreSaidInThePlayersLanguage(string span, string text)
    {
        TestTheatre.Start();
        LocalizationManager.Language = "zh_cn";
        Assert.Equal(text, DateTimeHelper.GetTimeSpanString(TimeSpan.Parse(span)));
        // This format has no days, so 27 hours stay 27.
        Assert.Equal("27:05:09", DateTimeHelper.GetFormatString(new(27, 5, 9)));
    }

    [Fact]
    public void NeighboursHaveANameInEachLanguageAndChangedNamesStay()
    {
        GameContent.LoadSources(Content.Folder("content"), "zh_cn");
        Assert.Equal("老盐巴", NameHelper.GetDisplayName("Old Salt", 111));
        // The same name is translated with 111 but kept with 10000, so the number decides too.
        Assert.Equal("Old Salt", NameHelper.GetDisplayName("Old Salt", 10000));
        Assert.Equal("铁勺会", NameHelper.GetGuildName("Guild_Ladle", "Iron Ladle"));
        // A guild's name is translated only while it is the one that belongs to its id. The same
        // holds for the description below.
        Assert.Equal("Tin Ladle", NameHelper.GetGuildName("Guild_Ladle", "Tin Ladle"));
        Assert.Equal("不拿三星就洗碗。",
            NameHelper.GetGuildDescription(new() { Id = "Guild_Ladle", Description = "Three stars or wash the dishes." }));
        Assert.Equal("Rest.", NameHelper.GetGuildDescription(new() { Id = "Guild_Ladle", Description = "Rest." }));
    }

    /// <summary>
    /// The key tells in which enumeration the code was found. An unknown code and null both give a
    /// null key, not an exception.
    /// </summary>
    [Theory]
    [InlineData("ConnectionClosed", "ClientText.StatusCodes_ConnectionClosed")]
    [InlineData("NotLoggedIn", "ClientText.StatusCodes_UnLogin")]
    [InlineData("TimeOut", "ClientText.StatusCodes_TimeOut")]
    [InlineData("None", "Tavrik.Model.BattlePhase.None")]
    [InlineData("DataNotFound", "Tavrik.Model.TavrikStatusCode.DataNotFound")]
    [InlineData("ServerClosed", "Tavrik.Model.AccountStatusCode.ServerClosed")]
    [InlineData("no such code", null)]
    [InlineData(null, null)]
    public void CodesHaveTextsAndTheLastEnumerationWins(string? code, string? key)
    {
        Assert.Equal(key, StatusCodeHelper.GetKey(code));
        // No content is loaded, so the text is the marker with the key, or the bare prefix if the
        // key is null.
        Assert.Equal("miss-text:" + key, StatusCodeHelper.GetText(code));
    }

    [Fact]
    public void MissingTextsShow()
    {
        Assert.Equal("miss-text", TextHelper.GetText((PetInfo?)null));
        Assert.Equal("miss-text:cat", TextHelper.GetPetName("cat"));
        Assert.Equal("miss-desc:cat", TextHelper.GetDescriptionFormat("cat", 1));
        // From here on the key has a text, so the same lookup as above finds a name. The
        // description of the stick comes from Brief, with 4 in place of {0}.
        DataStorage.AddDefaultObject("cat", "cat", new ClientTextInfo { Text = "Mochi", Brief = "{0} paws" }, DataConflictMode.Override);
        Assert.Equal("Mochi", TextHelper.GetPetName("cat"));
        Assert.Equal("4 paws", TextHelper.GetStickDescription(PlayerSides.DefenderSide, "cat", 4));
    }

    [Fact]
    public void MembersOfEnumerationsHaveTextsOrShowTheirNames()
    {
        Assert.Equal("Tavrik.Model.LanguageCodes.zh_cn", LanguageCodes.zh_cn.GetKey());
        // The second placeholder chooses singular or plural by the number. The description is
        // empty and Brief is unset: an empty text is returned as it is, a missing one gives a
        // marker.
        var text = new ClientTextInfo { Text = "{0} {0:cell|cells}", Description = "" };
        DataStorage.AddDefaultObject("cells", ChestTypes.Timer.GetKey(), text, DataConflictMode.Override);

        Assert.Equal("2 cells", ChestTypes.Timer.GetTextFormat(2));
        Assert.Equal("", ChestTypes.Timer.GetDescriptionFormat(2));
        Assert.Equal("miss-brf:Timer", ChestTypes.Timer.GetBriefFormat(2));
        // No member has the value 8, so the marker shows the number.
        Assert.Equal("miss-text:8", ((ChestTypes)8).GetText());
    }

    [Fact]
    public void RowKeepsTheViewsThatItStillNeeds()
    {
        var list = new UpdateList<string, bool>(["a", "b", "c"], false);
        // Called before any item is marked but read afterwards, so the result must be evaluated
        // late to contain only "c".
        var unused = list.GetItems(false);
        Assert.Equal(["a", "b", null], new[] { 0, 1, 5 }.Select(index => list.MarkAndGetItemSafe(index, true)));
        Assert.Equal(["c"], unused);
        // The tuple is evaluated from left to right, so the count is taken after the one unused
        // item is gone.
        Assert.Equal((1, 2), (list.RemoveAll(false), list.Count));
    }
}
