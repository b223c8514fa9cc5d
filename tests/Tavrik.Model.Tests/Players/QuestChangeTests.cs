/*
 * The constructor subscribes to the player's quest and site events and writes each one as a short
 * text into a shared list. Heard() compares that list with the expected texts, including their
 * order, and then empties it, so each call covers what happened since the one before.
 */
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.QuestModel;

namespace Tavrik.Tests.Players;

public class QuestChangeTests : CacheTest
{
    readonly List<string> _heard = [];

    public QuestChangeTests()
    {
        // The login comes before the subscriptions, so its own events don't reach the list.
        Player.SetData(Beginner);
        Player.QuestAdded += (quest, _) => _heard.Add($"added {quest.Quest}");
        Player.QuestRemoved += quest => _heard.Add($"removed {quest.Quest}");
        Player.QuestCompleted += quest => _heard.Add($"completed {quest.Quest}");
        Player.QuestProgress += quest => _heard.Add($"progress {quest.Quest}");
        Player.QuestStatusUpdated.AddListener(_ => _heard.Add("status"));
        Player.QuestProgressUpdated.AddListener(notify => _heard.Add($"{notify.Progress} {notify.Completed}"));
        Player.SiteStatusUpdated.AddListener(notify => _heard.Add($"{notify.Site.Site} {notify.IsOpened}"));
        Player.SiteAdded.AddListener(site => _heard.Add($"found {site.Site}"));
        Player.SiteRemoved.AddListener(site => _heard.Add($"lost {site.Site}"));
    }

    void Heard(params string[] expected)
    {
        Assert.Equal(expected, _heard);
        _heard.Clear();
    }

    [Fact]
    public void ServersQuestTakesThePlaceOfThePlayers()
    {
        Player.UpdateQuest(new PlayerQuest { Quest = "sail" }, isInit: false);
        Heard("added sail", "status");
        // A quest that the player already has is removed and added again, not merged, and its
        // finished progress is announced as completed. The notifications for an unknown quest and
        // without a quest are ignored.
        Player.UpdateQuest(new QuestStatusNotify { Quest = new() { Quest = "sail", Progress = [new() { Completed = true }] } });
        Heard("removed sail", "added sail", "completed sail", "status");
        Player.UpdateQuest(new QuestStatusNotify { Quest = new() { Quest = "forgotten" } });
        Player.UpdateQuest(new QuestStatusNotify());
        Player.UpdateQuest(new QuestStatusNotify { Quest = new() { Quest = "sail" }, IsRemoved = true });
        Heard("removed sail", "status");
        Assert.Empty(Player.Data!.Quests);
    }

    /// <summary>
    /// The quest starts at 2 and needs 10. Adding stays between 0 and 10, even where the sum would
    /// overflow an int. With incrMode false the value is set instead: it isn't capped, so 12 stays
    /// 12, but it can't lower the progress, so 1 leaves the 2.
    /// </summary>
    [Theory]
    [InlineData(5, true, "7 False")]
    [InlineData(-9, true, "0 False")]
    [InlineData(9, true, "10 True")]
    [InlineData(int.MaxValue, true, "10 True")]
    [InlineData(12, false, "12 True")]
    [InlineData(1, false, "2 False")]
    public void ProgressIsCounted(int value, bool incrMode, string progress)
    {
        Player.UpdateQuest(new PlayerQuest { Quest = "cook", Progress = [new() { Progress = 2 }] }, isInit: false);
        _heard.Clear();
        Player.ModifyQuestProgress("cook", 0, value, incrMode);
        Heard(progress.EndsWith("True") ? ["completed cook", progress, "progress cook"] : [progress, "progress cook"]);
        Assert.Equal("DataNotFound", Assert.Throws<TavrikException>(() => Player.ModifyQuestProgress("cook", 1, 1, true)).Message);
    }

    [Fact]
    public void SitesOpenAndClose()
    {
        Player.UpdateSiteStatus("market", true);
        Player.UpdateSiteStatus("market", true);
        Heard("market True", "found market");
        // The site is open already, so its status is announced again, but it isn't found a second
        // time.
        Player.UpdateSiteItem(new() { Site = "market", OfferEnabled = true }, true);
        Heard("market True");
        Assert.True(Player.GetSiteItem("market")!.OfferEnabled);
        Player.UpdateSiteStatus("market", false);
        Player.UpdateSiteStatus("harbour", false);
        Heard("market False", "lost market");
    }
}
