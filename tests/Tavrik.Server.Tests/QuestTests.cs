/*
 * Checks how quests appear, count progress, complete and pay out, including daily and weekly
 * offers. Most tests change the player on the server with Change, send requests through Sender,
 * and then read the client's copy in Client.Data. Time moves only through Device.Now, and LogIn is
 * the point where new days, offers and newly added quests take effect. MeetMei brings a new player
 * to the first site. The table in Events tests the conditions alone, without a player, by passing
 * each one an event.
 */
using Halvex;
using Tavrik.Model;
using Tavrik.QuestModel;
using Tavrik.Server;

namespace Tavrik.Tests.Server;

public class QuestTests : ServersTest
{
    [Fact]
    public void AStoryGoesOnWithEachClaim()
    {
        Assert.Empty(Client.Data!.Sites);
        MeetMei();
        var quest = Assert.Single(Client.Data.Quests, quest => quest.GetQuestType() == QuestTypes.MainQuest);
        Assert.Equal(("Quest_Harbour1", true), (quest.Quest, quest.GetIsCompleted()));
        Assert.Equal(100, Ask(Sender.SendClaimQuestReward(new() { Quest = "Quest_Harbour1" })).Rewards.Gold);
        Assert.Equal("DataNotFound", Refusal(Sender.SendClaimQuestReward(new() { Quest = "Quest_Harbour1" })));

        // An unfinished quest is refused with ConditionInvalid, whereas a claimed one is gone and
        // gives DataNotFound. Three cooked hotpots then complete this one.
        Assert.Equal("ConditionInvalid", Refusal(Sender.SendClaimQuestReward(new() { Quest = "Quest_Harbour2" })));
        for (var i = 0; i < 3; i++) Change(player => player.Count(new HotpotCooked(RareValue.Normal)));
        Assert.Equal("Hotpot_Card_R", Ask(Sender.SendClaimQuestReward(new() { Quest = "Quest_Harbour2" })).Rewards.Hotpots.Single().Hotpot);
        // This quest asks for a cook-off.
        Assert.False(Client.ContainsQuest("Quest_Harbour3"));
        Ask(Sender.SendOpenGameSystem(new() { GameSystem = GameSystemEnum.ChallengeMode }));
        Change(player => player.Count(new GamePlayed(GameModeEnum.ChallengeBattle, new() { TowerCleared = true }, 1, new())));
        Ask(Sender.SendClaimQuestReward(new() { Quest = "Quest_Harbour3" }));
        // The quest unlocks a profession and its abilities. They must still be there after the next login.
        Assert.Contains(CardProfession.Warrior, Client.Data.CharacterAbility.Professions);
        // The count is taken after the claim and compared after a new login, which loads the
        // player's data into the client again.
        var abilities = Client.Data.CharacterAbility.Abilities.Count;
        LogIn("mo");
        Assert.Equal((abilities, false), (Client.Data.CharacterAbility.Abilities.Count, Client.ContainsQuest("Quest_Harbour1")));
    }

    [Fact]
    public void AQuestComesOnceEverythingBeforeItIsDone()
    {
        // Adds a second condition to Quest_Harbour4. Finishing Quest_Harbour2 alone must no longer
        // bring it; it appears when Quest_Harbour3 is done as well.
        Info("Quest_Harbour4").InputConditionQuests.Add("Quest_Harbour3");
        Finish("Quest_Harbour2");
        Assert.False(Client.ContainsQuest("Quest_Harbour4"));
        Finish("Quest_Harbour3");
        Assert.True(Client.ContainsQuest("Quest_Harbour4"));

        // A new version of the game adds two quests behind a claimed one. The player can do the first one only once.
        Info("Offer_Fish").Type = QuestTypes.RewardQuest;
        Info("Quest_Harbour3").NextQuests.AddRange(["Quest_Teahouse1", "Offer_Fish"]);
        // Quest_Harbour3 was claimed before it got these followers, so no claim can bring them any
        // more. The login has to catch up, and it leaves out the one that is now a RewardQuest.
        LogIn("mo");
        Assert.Equal((true, false), (Client.ContainsQuest("Quest_Teahouse1"), Client.ContainsQuest("Offer_Fish")));
        Finish("Quest_Teahouse1");
        LogIn("mo");
        Assert.False(Client.ContainsQuest("Quest_Teahouse1"));

        static QuestInfo Info(string quest) => DataStorage.GetObject<QuestInfo>(quest)!;

        // Gives the quest and claims it directly on the server, without any of the events it asks
        // for. This way the test controls the order in which quests are done.
        void Finish(string quest) => Change(player =>
        {
            player.GiveQuest(quest);
            player.ClaimQuest(player.GetQuest(quest)!);
        });
    }

    [Fact]
    public void OffersComeWithADayAndLapseUnfinished()
    {
        MeetMei();
        LogIn("mo");
        // The weekly offer asks for cook-offs, so it comes later.
        Assert.Equal((2, 0), (Client.Data!.DailyQuestsOffer.Count, Client.Data.WeeklyQuestsOffer.Count));
        // Buying takes the offer off this list, so the loop runs over a copy.
        foreach (var offer in Client.Data.DailyQuestsOffer.ToArray()) Ask(Sender.SendBuyTimeLimitedQuest(new() { Quest = offer }));
        Assert.Equal("DataNotFound", Refusal(Sender.SendBuyTimeLimitedQuest(new() { Quest = "Offer_Fish" })));
        var fish = new PlayerPetItem { Pet = "Pet_Cat", Level = 1 };
        // Two wins with Pet_Cat complete Offer_Fish. The stats are empty, so no dishes count and
        // Offer_Dishes stays unfinished.
        var won = new GamePlayed(GameModeEnum.Level, new() { TargetCleared = true }, 0, new() { Cards = [fish] });
        Change(player => player.Count(won));
        Change(player => player.Count(won));
        Assert.True(Client.GetQuest("Offer_Fish")!.GetIsCompleted());

        // Just over a day later, the login removes the unfinished Offer_Dishes from the quests and
        // offers it again. Offer_Fish is completed, so it stays a quest and isn't offered a second
        // time.
        Device.Now = Device.Now.AddDays(1).AddMinutes(1);
        LogIn("mo");
        // A completed offer remains until its reward is claimed.
        Assert.Equal(["Offer_Fish"], Client.Data.Quests.Where(quest => quest.GetIsOffer()).Select(quest => quest.Quest));
        Assert.Equal(["Offer_Dishes"], Client.Data.DailyQuestsOffer);
        Assert.Equal(80, Ask(Sender.SendClaimQuestReward(new() { Quest = "Offer_Fish" })).Rewards.Gold);

        // With the challenge mode open, the weekly offer can be fulfilled. Seven days later a new
        // week has begun, and the login brings it.
        Ask(Sender.SendOpenGameSystem(new() { GameSystem = GameSystemEnum.ChallengeMode }));
        Device.Now = Device.Now.AddDays(7);
        LogIn("mo");
        Assert.Equal(["Offer_Battles"], Client.Data.WeeklyQuestsOffer);
    }

    /// <summary>A new version of the game may no longer contain the site, or the saved game is damaged.</summary>
    [Fact]
    public void AnUnknownSiteDoesntKeepThePlayerOut()
    {
        MeetMei();
        var id = Client.PlayerId;
        LogIn("lin");
        // The site is changed in the server's own data while another player is logged in. The day
        // then moves on, so that the next login has to make offers and comes across the unknown
        // site.
        Servers.Context.Players.Get(id).Data.Sites[0].Site = "Site_Unknown";
        Device.Now = Device.Now.AddDays(1);
        LogIn("mo");
        // The login keeps the unknown entry and adds Site_Harbour behind it. Offers must still
        // come from the known site.
        Assert.Equal(["Site_Unknown", "Site_Harbour"], Client.Data!.Sites.Select(site => site.Site));
        Assert.NotEmpty(Client.Data.DailyQuestsOffer);
    }

    [Fact]
    public void WhatThePlayerAlreadyHasCountsFromTheFirstMoment()
    {
        Change(player => player.GiveQuest("Quest_Collector"));
        // The quest starts with the number of pets the player owns, not with 0. After the next
        // card, both numbers are read again and must still agree.
        Assert.Equal(Client.Data!.Pets.Count, Client.GetQuest("Quest_Collector")!.Progress[0].Progress);
        Change(player => player.Give(new() { Cards = [new() { PetCard = "Pet_Cat", Count = 1 }] }));
        Assert.Equal(Client.Data.Pets.Count, Client.GetQuest("Quest_Collector")!.Progress[0].Progress);
    }

    [Fact]
    public void AQuestThatClaimsItselfWaitsForRoom()
    {
        DataStorage.GetObject<QuestInfo>("Quest_Harbour2")!.AutoClaim = true;
        HotpotSlotItem soup = new() { Hotpot = "Hotpot_Gold_N" };
        // Two hotpots fill the slots, which leaves no room for the reward. The clone makes the
        // second one an object of its own.
        Change(player => player.Give(new() { Hotpots = [soup, ObjectType.Clone(soup)!] }));
        Change(player =>
        {
            player.GiveQuest("Quest_Harbour2");
            for (var i = 0; i < 3; i++) player.Count(new HotpotCooked(RareValue.Normal));
        });
        Assert.True(Client.GetQuest("Quest_Harbour2")!.GetIsCompleted());
        // The quest is complete but couldn't claim itself while the slots were full. Cooking takes
        // a hotpot out, the claim follows at once, and the reward lands in slot 0.
        Ask(Sender.SendStartCooking(new()));
        Assert.Equal((null, "Hotpot_Card_R"), (Client.GetQuest("Quest_Harbour2"), Client.GetHotpotSlotAt(0)!.Hotpot));
    }

    /// <summary>
    /// The cards behind the food conditions below: exactly one of the two counts for Crab, so a
    /// CardCount of 1 is met and 2 is not.
    /// </summary>
    static readonly PlayerBattleSetupInfo _cooks = new()
    {
        Profession = CardProfession.Cooking,
        Cards = [new() { Pet = "Pet_Rabbit", Level = 1 }, new() { Pet = "Pet_Cat", Level = 1 }],
    };

    /// <summary>
    /// Two line dishes and one cross dish make three dishes. DishCount = 3 is therefore met, but
    /// DishCount = 2 with CrossDish sees only one. Floor 3 meets a condition for floor 3 and fails
    /// one for floor 4.
    /// </summary>
    static readonly LevelStats _stats = new() { LineDishMade = 2, CrossDishMade = 1, Floor = 3 };

    /// <summary>
    /// Builds a finished game that differs only in mode, result and stars. Its score of 500 equals
    /// the limit in the score conditions, so those rows also show that the limit itself is enough.
    /// </summary>
    static GamePlayed Game(GameModeEnum mode, bool won = true, int star = 1) =>
        new(mode, new() { TargetCleared = won, Score = 500, Stats = _stats }, star, _cooks);

    static readonly OfferClaimed _offer = new("Site_Harbour", IsWeekly: false);

    /// <summary>
    /// Each row holds a condition, an event and whether the event counts. Many conditions come in
    /// pairs of rows that differ in one value, such as 3 stars and 2 stars, or won and lost. A new
    /// condition needs a row on each side of its limit to be tested in the same way.
    /// </summary>
    public static TheoryData<ServerQuestCondition, object, bool> Events => new()
    {
        { new ServerCondition_CookRareHotpot { Rare = RareValue.Rare }, new HotpotCooked(RareValue.Rare), true },
        { new ServerCondition_CookRareHotpot { Rare = RareValue.Rare }, new HotpotCooked(RareValue.Epic), false },
        { new ServerCondition_Challenge(), Game(GameModeEnum.ChallengeBattle, won: false), true },
        { new ServerCondition_WinChallenge(), Game(GameModeEnum.ChallengeBattle, won: false), false },
        { new ServerCondition_WinChallenge(), Game(GameModeEnum.ResourceIsland), false },
        { new ServerCondition_WinChallenge3Star(), Game(GameModeEnum.ChallengeBattle, star: 3), true },
        { new ServerCondition_WinChallenge3Star(), Game(GameModeEnum.ChallengeBattle, star: 2), false },
        { new ServerCondition_ResourceIslandBattle(), Game(GameModeEnum.ResourceIsland, won: false), true },
        { new ServerCondition_ResourceIslandBattleWin(), Game(GameModeEnum.ResourceIsland, won: false), false },
        { new ServerCondition_ResourceIslandBattleClaimRound { Round = 2 }, new IslandClaimed(1), false },
        { new ServerCondition_BlackIronActivityWithFloor { Floor = 3 }, Game(GameModeEnum.BlackIronActivity), true },
        { new ServerCondition_BlackIronActivityWithFloor { Floor = 4 }, Game(GameModeEnum.BlackIronActivity), false },
        { new ServerCondition_WinWithDishMade { DishCount = 3 }, Game(GameModeEnum.Level), true },
        { new ServerCondition_WinWithDishMade { DishCount = 2, CrossDish = true }, Game(GameModeEnum.Level), false },
        { new ServerCondition_WinWithDishMade { DishCount = 3, GameMode = GameModeConditions.AnyBattle }, Game(GameModeEnum.Level), false },
        { new ServerCondition_WinWithScore { Score = 500 }, Game(GameModeEnum.SoloAdventure), true },
        { new ServerCondition_WinWithScore { Score = 500 }, Game(GameModeEnum.SoloAdventure, won: false), false },
        { new ServerCondition_WinWithProfession { Profession = CardProfession.Warrior }, Game(GameModeEnum.Level), false },
        { new ServerCondition_WinWithFoodCard { Food = PetFoodType.Crab, CardCount = 1 }, Game(GameModeEnum.Level), true },
        { new ServerCondition_WinWithFoodCard { Food = PetFoodType.Crab, CardCount = 2 }, Game(GameModeEnum.Level), false },
        { new ServerCondition_WinWithMixedCard(), Game(GameModeEnum.Level), true },
        { new ServerCondition_WinWithLowEnergyCard { Energy = 1 }, Game(GameModeEnum.Level), false },
        { new ServerCondition_FinishSiteDailyOfferQuest { Site = "Site_Teahouse" }, _offer, false },
        { new ServerCondition_FinishDailyOfferQuest(), _offer, true },
        { new ServerCondition_NumChallengeProtected(), new DefenceHeld(), true },
    };

    /// <summary>
    /// The rows hold model objects rather than simple values, so they are enumerated when the test
    /// runs and not during discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Events), DisableDiscoveryEnumeration = true)]
    public void EachConditionCountsWhatItsTextSays(ServerQuestCondition condition, object playerEvent, bool counts) =>
        Assert.Equal(counts, EventConditions.Counts(condition, (PlayerEvent)playerEvent));

    /// <summary>
    /// Clears the first three levels on the server. Afterwards Quest_Harbour1 is complete and the
    /// player has a first site, which the offers need.
    /// </summary>
    void MeetMei() => Change(player =>
    {
        foreach (var level in new[] { "Level_1_01", "Level_1_02", "Level_1_03" }) player.ClearLevel(level, 3, 1);
    });
}
