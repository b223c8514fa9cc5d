/*
 * Drives deck changes, level starts, the loading sign, quest counting and the to-do count through
 * a connected client. The constructor creates the sub systems, invokes StartAction, connects and
 * logs player 1 in, so each test begins with that player. What the client sends is read from
 * _link, and the server's answers are handed in with Receive. Time stands still unless a test
 * moves Device.Now, mostly through AdvanceClock, which also runs the client's next step.
 */
using System.Xml.Linq;
using Halvex;
using Halvex.EngineVuz;
using Halvex.Tests.Net;
using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;
using Tavrik.ClientModel;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.QuestModel;
using Tavrik.SubSystems;

namespace Tavrik.Tests.Mirroring;

/// <summary>Tests the services that the screens use. The test decides when the server replies.</summary>
public class SupportTests : ClientTest
{
    readonly ServerLink _link;

    public SupportTests()
    {
        _ = new AppSubSystem();
        _ = new SupportSubSystem();
        VuzModule.StartAction.Invoke();
        _link = Connect();
        LogIn(1);
    }

    static ICardDeckService Decks => VuzMapper.Global.Get<ICardDeckService>()!;

    [Fact]
    public void ADeckIsToldWhenThePlayerHasChosen()
    {
        // A is the deck already in use, so there is nothing to change and the answer is false.
        Assert.False(Decks.RequestChangeAttackCardDeck(CardDeckTypes.A));
        Assert.True(Decks.RequestChangeAttackCardDeck(CardDeckTypes.B));
        AdvanceClock(0.5);
        Assert.True(Decks.RequestChangeAttackCardDeck(CardDeckTypes.C));
        AdvanceClock(0.6);
        // Choosing C starts the delay again: 1.1 seconds after B, but only 0.6 after C, nothing
        // has been sent. At 1.1 seconds after C, one message leaves, and B is never told. Channels
        // count from 1, so channel 4 is the one read at Reply + 3.
        Assert.False(Client.IsChannelBusy(4));
        AdvanceClock(0.5);
        Assert.Equal(CardDeckTypes.C, _link.Read<ChangeCardDeck>(Reply + 3).AttackCardDeck);

        // After a refusal, the client returns to the deck that the server has stored.
        Assert.Equal(CardDeckTypes.C, Decks.AttackCardDeck);
        Receive(Reply + 3, new ErrorResult("NotAllowed"));
        Assert.Equal(CardDeckTypes.A, Decks.AttackCardDeck);
    }

    [Fact]
    public void AGameStartsWithTheDeckThatIsSeen()
    {
        Decks.RequestChangeAttackCardDeck(CardDeckTypes.B);
        // No time passes here, so the start of the level itself must push out the waiting deck
        // before its own request.
        Sender.SendStartLevel(new() { LevelKey = "level1" });
        Assert.Equal(CardDeckTypes.B, _link.Read<ChangeCardDeck>(Reply + 3).AttackCardDeck);
        Assert.Equal("level1", _link.Read<StartLevel>(Reply).LevelKey);
    }

    [Fact]
    public void AGameWaitsUntilTheLastDeckCanBeSent()
    {
        Decks.RequestChangeAttackCardDeck(CardDeckTypes.B);
        AdvanceClock(1.1);
        Decks.RequestChangeAttackCardDeck(CardDeckTypes.C);
        // B is sent but unanswered, so C can't follow yet. The level has to wait too, or it would
        // be played with a deck that the player no longer sees.
        Rexes.StartLevel.Invoke("level1");
        AdvanceClock(0);
        Assert.False(Client.IsChannelBusy(1));
        Assert.Equal(CardDeckTypes.B, _link.Read<ChangeCardDeck>(Reply + 3).AttackCardDeck);

        // The reply to B frees the channel, and the next step sends C and the level.
        Receive(Reply + 3, EmptyResult.Empty);
        AdvanceClock(0);
        Assert.Equal(CardDeckTypes.C, _link.Read<ChangeCardDeck>(Reply + 3).AttackCardDeck);
        Assert.Equal("level1", _link.Read<StartLevel>(Reply).LevelKey);
    }

    [Fact]
    public void ASecondPressAsksForNothingAndShowsNoError()
    {
        var errors = new Dialogs();
        VuzMapper.Global.ProvideHandler(errors);
        Rexes.StartLevel.Invoke("level1");
        Rexes.StartLevel.Invoke("level1");
        _link.Read<StartLevel>(Reply);
        // The second press comes while the first request is still open. It must be ignored
        // quietly, while the real refusal below does show a dialog.
        Assert.Empty(errors.Shown);

        Receive(Reply, new ErrorResult(nameof(TavrikStatusCode.NotAllowed)));
        Assert.Single(errors.Shown);
        Sender.SendHeartBeat(new());
        _link.Read<HeartBeat>(Reply + 2);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ASignShowsWhileAScreenWaitsLong(bool isAnswered)
    {
        Sender.SendStartLevel(new());
        AdvanceClock(0);
        // The sign is still off after 0.4 seconds and on after 0.6, so short waits don't make it
        // flicker.
        AdvanceClock(0.4);
        Assert.False(Rexes.LoadingScreenLock.Value);
        AdvanceClock(0.2);
        Assert.True(Rexes.LoadingScreenLock.Value);
        // A lost connection brings no reply, yet it must take the sign away just as a reply does.
        if (isAnswered) Receive(Reply, new StartLevelResult());
        else Client.Close("lost");
        AdvanceClock(0);
        Assert.False(Rexes.LoadingScreenLock.Value);
    }

    [Fact]
    public void WhatHappensCountsOnceForAQuestAlsoAfterAnotherLogin()
    {
        DataStorage.GetObject<QuestInfo>("fish")!.Items[0].ClientConditions = [new EachStep()];
        GameConfigInfoManager.Global.ReadXml(XElement.Parse("<Configs><Config><Key>default</Key></Config></Configs>"));
        LevelInfoManager.Global.ReadXml(XElement.Parse("<Levels><Level><Key>level1</Key></Level></Levels>"));
        GamePlays.SetupLevel("level1", LevelHeroMode.Normal, 0);
        LogIn(1, new PlayerQuest { Quest = "fish" });
        // A listener that survived the first login would count the step as well, giving a second
        // item or an increment of 4 instead of 2.
        LogIn(1, new PlayerQuest { Quest = "fish" });
        Rexes.DoControllerEvent.Invoke("step");
        Assert.Equal(2, Assert.Single(_link.Read<ModifyQuestProgress>(Reply + 4).Items).ValueIncrement);
    }

    [Theory]
    [InlineData("whale", 0, "QuestInfo not found : whale")]
    [InlineData("fish", 1, "QuestConditionItem is null : 1")]
    public void AQuestThatCantBeCountedSaysWhatIsMissing(string key, int index, string message)
    {
        var fish = DataStorage.GetObject<QuestInfo>("fish")!;
        // The null at index 1 leads to the second message. For "whale", the search for the quest
        // fails before the index matters.
        fish.Items = [fish.Items[0], null!];
        var error = Assert.Throws<InvalidOperationException>(
            () => new ClientQuestListener(new() { Quest = key }, index, new EachStep()));
        Assert.Equal(message, error.Message);
    }

    [Fact]
    public void HiddenQuestsAreHiddenFromOnePlayer()
    {
        var quests = VuzMapper.Global.Get<IQuestTypeVisibility>()!;
        // Stored for player 1, whom the constructor logged in. The choice must outlast another
        // login of the same player and must not carry over to player 2.
        quests.SetQuestTypeVisible(QuestTypes.SideQuest, false);
        LogIn(1);
        Assert.False(quests.GetQuestTypeVisible(QuestTypes.SideQuest));
        LogIn(2);
        Assert.True(quests.GetQuestTypeVisible(QuestTypes.SideQuest));
    }

    [Fact]
    public void APotThatIsReadyIsCountedWithoutAnyMessage()
    {
        Player.Data!.CookingSlots = [new() { State = CookingSlotStates.HasHotPot,
            Hotpot = "soup", FinishTime = Player.Now.AddSeconds(10) }];
        Rexes.SecondAction.Invoke();
        // The first SecondAction has already brought the count up to date, so the listener hears
        // only later changes.
        var (before, counts) = (Rexes.MainPageTodoCount.Value, new List<int>());
        Rexes.MainPageTodoCount.AsVuzListener().Subscribe(counts.Add);
        for (var second = 0; second < 12; second++)
        {
            Device.Now = Device.Now.AddSeconds(1);
            Rexes.SecondAction.Invoke();
        }
        // The pot is ready after 10 of the 12 seconds. A single entry shows that the count rises
        // once and isn't published again in the seconds without a change.
        Assert.Equal([before + 1], counts);
    }

    void LogIn(long player, params PlayerQuest[] quests) =>
        Receive(Reply, new GameLoginResult { Data = new() { Id = player, Quests = [.. quests] }, ServerTime = Device.Now });

    /// <summary>Lets time pass and then runs a step.</summary>
    void AdvanceClock(double seconds)
    {
        // The clock moves first, so that the queue and the update both see the new time. With 0
        // seconds, only a step runs.
        Device.Now = Device.Now.AddSeconds(seconds);
        Device.Queue.Update();
        EngineVuzApplication.UpdateAction.Invoke();
    }

    sealed class EachStep : ClientQuestCondition
    {
        /// <summary>
        /// Matches the "step" that the test passes to DoControllerEvent.
        /// </summary>
        public override IEnumerable<string> EventKeys => ["step"];
        public override int CheckCondition(FunctionContext context) => 2;
    }

    sealed class Dialogs : IVuzHandler<OkDialogVo>
    {
        public List<string?> Shown { get; } = [];
        public void Handle(OkDialogVo value) => Shown.Add(value.Message);
    }
}
