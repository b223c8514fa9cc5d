/*
 * Plays the Harbour quests in order, then buys an offer and a shop item, and restarts the servers
 * after nearly every step. ComeBack restarts them on the same folder and logs in again, so the
 * assertions after it read what was saved, not what was left in memory. Claim wraps this for
 * rewards. The steps build on each other: a quest can be claimed only after the quests and events
 * before it.
 */
using Tavrik.Model;
using Tavrik.Server;

namespace Tavrik.Tests.Server;

/// <summary>Tests quests while the servers are restarted again and again.</summary>
public sealed class QuestStoryTests : ServersTest
{
    readonly ServerOptions _options;

    public QuestStoryTests() : this(new() { Folder = Directory.CreateTempSubdirectory("story").FullName }) { }

    /// <summary>
    /// Passes one options object to the base class and keeps it, so that ComeBack restarts with the
    /// folder of the first start.
    /// </summary>
    QuestStoryTests(ServerOptions options) : base(options) => _options = options;

    [Fact]
    public void NothingIsLostAndNothingComesTwice()
    {
        Change(player =>
        {
            foreach (var level in new[] { "Level_1_01", "Level_1_02", "Level_1_03" }) player.ClearLevel(level, 3, 1);
        });
        Claim("Quest_Harbour1");
        for (var i = 0; i < 3; i++) Change(player => player.Count(new HotpotCooked(RareValue.Normal)));
        Claim("Quest_Harbour2");

        // The client reports this progress from the board.
        foreach (var (fish, caught) in new[] { (50, 50), (20, 70), (10, 80) })
        {
            // The server adds each increment to the stored progress: 50, then 50 + 20 = 70, then
            // 70 + 10 = 80. A lost or repeated report would show after the restart.
            Ask(Sender.SendModifyQuestProgress(new() { Items = [new() { Quest = "Quest_Harbour4", ValueIncrement = fish }] }));
            ComeBack();
            Assert.Equal(caught, Client.GetQuest("Quest_Harbour4")!.Progress[0].Progress);
        }
        Claim("Quest_Harbour4");

        // This quest's level requires a character of level 4.
        Change(static player => player.UpdateCharacterLevel(4));
        Ask(Sender.SendStartLevel(new() { LevelKey = "Level_S_01" }));
        Ask(Sender.SendFinishLevel(new() { Info = new() { LevelKey = "Level_S_01", TargetCleared = true } }));
        ComeBack();
        Claim("Quest_Harbour5");
        Assert.True(Client.ContainsQuest("Quest_Harbour6") && Client.ContainsQuest("Quest_Table"));

        var offer = Client.Data!.DailyQuestsOffer[0];
        Ask(Sender.SendBuyTimeLimitedQuest(new() { Quest = offer }));
        ComeBack();
        Assert.True(Client.ContainsQuest(offer) && !Client.Data.DailyQuestsOffer.Contains(offer));
        // The hotpot from the shop needs a free slot.
        Ask(Sender.SendStartCooking(new()));
        Change(player => player.AddInventoryItem("Item_LobsterSmall", 25));
        Ask(Sender.SendBuySiteShopItem(new() { Site = "Site_Harbour", Key = nameof(HomelandConfig.HotpotEpicReward) }));
        ComeBack();
        Assert.Equal(5, Client.GetInventoryItemCount("Item_LobsterSmall"));
    }

    void Claim(string quest)
    {
        var gold = Client.Data!.Gold;
        var reward = Ask(Sender.SendClaimQuestReward(new() { Quest = quest })).Rewards.Gold;
        ComeBack();
        // The restart lies between the two claims, so this refusal proves that the claim itself
        // was saved. The gold must have grown by the reward exactly once.
        Assert.Equal("DataNotFound", Refusal(Sender.SendClaimQuestReward(new() { Quest = quest })));
        Assert.Equal(gold + reward, Client.Data.Gold);
    }

    void ComeBack()
    {
        Restart(_options);
        LogIn("mo");
    }

    public override void Dispose()
    {
        // The servers must stop before their folder is deleted.
        base.Dispose();
        Directory.Delete(_options.Folder!, recursive: true);
    }
}
