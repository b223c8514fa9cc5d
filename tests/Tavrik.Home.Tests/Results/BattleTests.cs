using Halvex;
using Halvex.Vuz.Mapping;
using Stage;
using Tavrik.ClientModel;
using Tavrik.Data;
using Tavrik.Functions;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Simulation;

namespace Tavrik.Tests.Results;

/// <summary>Tests battles from the main screen to an opponent's board and back.</summary>
public class BattleTests : PlayedGameTest
{
    static readonly string[] _pets = ["Pet_Duck", "Pet_Pig", "Pet_Rabbit", "Pet_Otter", "Pet_Cat", "Pet_Frog", "Pet_Panda", "Pet_Fox"];
    static readonly CardProfession[] _professions = [CardProfession.Cooking, CardProfession.Warrior,
        CardProfession.Energy, CardProfession.Potion];

    /// <summary>
    /// Battles with random decks, some of them chosen just before the start. The replay of each battle must lead to the
    /// same boards and score, which shows that client and server have started with the same data.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void ABattlePlaysAgainAsItWas(int seed)
    {
        var random = new SeededRandom(seed);
        Prepare(random);
        for (var battle = 1; battle <= 3; battle++)
        {
            // With less than the maximum, some vitality could come back during the test and change the result.
            Change(static player => player.UpdateCurrency(CurrencyTypes.Vitality, player.GetMaxVitality()));
            FindOpponent();
            for (var changes = random.Range(0, 3); changes > 0; changes--) Press("Assessment_Deck" + "ABCD"[random.Range(0, 4)]);
            var (vitality, cost) = (Client.Data!.Vitality, Client.GetBattleVitiality());
            StartBattle();
            Assert.Equal(vitality - cost, Client.Data.Vitality);
            var played = Play(new(this, random.Range(0, 2) == 0 ? PlayStyle.Casual : PlayStyle.Skilled, seed));
            GoHome();

            // The player can be back before the server has replied.
            Until(() => !Client.Data!.IsBattleStarted);
            Assert.Equal(battle, Player.Stats.BattleTimes);
            Assert.Null(Client.Data.CurrentBattleMatch);
            AssertSameData();
            var report = Client.GetBattleNotifyItemsList().MaxBy(static item => item.Time)!;
            GamePlays.SetupBattleNotify(report);
            Rexes.CloseDoorToGameScene.Invoke();
            Until(() => IsAtBoard && Theatre.Find<BoardComponent>() != null);
            Assert.Equal(played, Play(null));
            GoHome();
        }
    }

    /// <summary>However the player leaves, they get back to the main screen and the battle is settled.</summary>
    [Theory]
    [InlineData("leaves the offer", 0)]
    [InlineData("looks too long", 0)]
    [InlineData("gives up", 1)]
    [InlineData("leaves the battle", 1)]
    [InlineData("goes away for an hour", 1)]
    public void NoBattleStaysOpen(string end, int battles)
    {
        Prepare(new(1));
        FindOpponent();
        if (battles > 0) StartBattle();
        switch (end)
        {
            case "leaves the offer": Press("Assessment_Exit"); break;
            case "looks too long":
                AdvanceClock(TimeSpan.FromMinutes(2));
                Until(() => CanPress("OkDialog_Ok"));
                Assert.Contains(Theatre.FindAll<Label>(), static label => label.Text == ClientText.KitchenClosed);
                break;
            case "gives up": VuzMapper.Global.Handle(LoseVo.GiveUp); break;
            case "leaves the battle":
                Theatre.Find<WindowManagerComponent>()!.GetWindowComponent<StopWindowComponent>()!.SettingWindowShow();
                Press("Stop_Leave");
                break;
            default: AdvanceClock(TimeSpan.FromHours(1)); break;
        }
        GoHome();
        // The player can be back before the server has replied. An expired offer may remain, but it can't be started any more.
        Until(() => !Client.Data!.IsBattleStarted && (Client.Data.CurrentBattleMatch == null || Client.PlayingRestTime == TimeSpan.Zero));
        Assert.Equal((battles, 0), (Player.Stats.BattleTimes, Player.Stats.WinTimes));
        AssertSameData();
    }

    /// <summary>Closes the game or stops the servers just after a press on a button that sends a request.</summary>
    [Theory]
    [InlineData("Assessment_Exit", true)]
    [InlineData("Assessment_Exit", false)]
    [InlineData("Assessment_Refresh", true)]
    [InlineData("Assessment_Refresh", false)]
    [InlineData("Assessment_Start", true)]
    [InlineData("Assessment_Start", false)]
    public void WhoeverIsKilledThePlayerComesHome(string button, bool isGame)
    {
        Prepare(new(1));
        FindOpponent();
        var (vitality, cost) = (Client.Data!.Vitality, Client.GetBattleVitiality());
        Press(button);
        Theatre.Step(isGame ? 3 : 0);
        if (isGame)
        {
            QuitGame();
            StartGame();
            LogIn();
        }
        else
        {
            StopServers();
            Theatre.Step(60);
            StartServers();
            // If the servers replied before they stopped, the battle has begun and goes on.
            if (button == "Assessment_Start" && Board.CurrentBattlePhase() != BattlePhase.Assessment)
            {
                Until(() => Board.CanUserMove());
                VuzMapper.Global.Handle(LoseVo.GiveUp);
            }
            GoHome();
        }
        // The next battle replaces one that is still open.
        FindOpponent();
        Assert.False(Client.Data!.IsBattleStarted);
        // Vitality comes back with time, so the difference can be smaller than the price.
        Assert.InRange(vitality - Client.Data.Vitality, 0, button == "Assessment_Start" ? cost : 0);
        AssertSameData();
    }

    /// <summary>The request for more time and the result use the same channel, so the result has to wait.</summary>
    [Fact]
    public void ABattleMayBeWonWhileItAsksForMoreTime()
    {
        Prepare(new(1));
        FindOpponent();
        StartBattle();
        TavrikClientGlobal.Sender.SendProlongBattleTime(new() { Brief = Board.GetBattleBrief() });
        VuzMapper.Global.Handle(WinVo.Empty);
        Assert.DoesNotContain("OkDialog_Ok", GoHome());
        Assert.Equal(1, Player.Stats.BattleTimes);
    }

    [Fact]
    public void AWonBattleShowsWhichScoreWouldHaveBroughtThreeStars()
    {
        Prepare(new(1));
        FindOpponent();
        StartBattle();
        Board.AddScore(1234);
        var text = ClientText.GetLabel_BattleScore.GetTextFormat("1,234", $"{GamePlays.Setup.GetStarScore(3):#,0}");
        VuzMapper.Global.Handle(WinVo.Empty);
        Until(() => Theatre.FindAll<Label>().Any(label => label.Text == text));
    }

    /// <summary>Players who don't like an opponent can pay for another one, who also comes if the answer is lost.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ThePlayerMayAskForSomebodyElse(bool isLost)
    {
        Prepare(new(1));
        FindOpponent();
        var (first, gold, price) = (Client.Data!.CurrentBattleMatch.PlayerId, Client.Data.Gold, Client.GetRefreshBattlePrice(Client.Now));
        if (isLost) Served = () =>
        {
            if (Player.Data.CurrentBattleMatch.PlayerId == first) return;
            Served = null;
            Cut();
        };
        Press("Assessment_Refresh");
        if (isLost)
        {
            Until(static () => !TavrikClientGlobal.GameClient!.IsConnected);
            // The game tries to reconnect every few seconds.
            AdvanceClock(TimeSpan.FromSeconds(6));
        }
        Until(() => GamePlays.Setup.BattleMatch!.PlayerId != first && CanPress("Assessment_Start"));
        Assert.Equal(gold - price, Client.Data.Gold);
        Theatre.Step(70);
        StartBattle();
        Assert.Equal(GamePlays.Setup.BattleMatch!.PlayerId, Player.Saved.Game.Match.PlayerId);
    }

    /// <summary>The answer to "Next opponent" is lost, and the player presses another button before the new login is answered.</summary>
    [Theory]
    [InlineData("Assessment_Start")]
    [InlineData("Assessment_Refresh")]
    public void APressDuringTheNewLoginIsMeantForTheOldOpponent(string button)
    {
        Prepare(new(1));
        FindOpponent();
        var (first, gold, price) = (Client.Data!.CurrentBattleMatch.PlayerId, Client.Data.Gold, Client.GetRefreshBattlePrice(Client.Now));
        var client = TavrikClientGlobal.GameClient!;
        Served = () =>
        {
            if (Player.Data.CurrentBattleMatch.PlayerId == first) return;
            Served = null;
            // If the server closed the connection, the answer could still arrive.
            client.Close("The answer is lost.");
        };
        Press("Assessment_Refresh");
        Press("OkDialog_Ok"); // "The connection was lost. Please try again."
        client.Reconnect();
        Until(static () => TavrikClientGlobal.GameClient!.IsConnected);
        Press(button);
        Until(() => GamePlays.Setup.BattleMatch!.PlayerId != first && CanPress("Assessment_Start"));
        Theatre.Step(70);
        Assert.Equal((gold - price, false), (Player.Data.Gold, Player.Data.IsBattleStarted));
    }

    void Prepare(SeededRandom random)
    {
        LogIn();
        Change(player =>
        {
            player.UnlockGameSystem(GameSystemEnum.ChallengeMode);
            var data = player.Data;
            (data.CharacterLevel, data.EquipPetAttackSlots, data.Gold) = (12, 6, 5000);
            data.Vitality = PlayerConfig.Default!.GetCharLevelConfigMinMax(12)!.VitalityMax;
            data.Pets = [.. _pets.Select(pet => new PlayerPetItem { Pet = pet, Level = random.Range(1, 4), Version = 1 })];
            data.CardDecks = [.. Enumerable.Range(0, 5).Select(deck => Deal(random, deck))];
            player.SetData(data);
        });
        // After a restart, the client has all these changes.
        QuitGame();
        StartGame();
        LogIn();
    }

    static PlayerCardDeck Deal(SeededRandom random, int deck)
    {
        string[] pets = [.. _pets];
        pets.Shuffle(random);
        // The game fills the first two decks automatically.
        var count = deck < 2 ? 6 : random.Range(1, 7);
        return new()
        {
            Profession = _professions[random.Range(0, _professions.Length)],
            Cards = [.. pets.Take(count), .. Enumerable.Repeat<string>(null!, 6 - count)],
        };
    }

    void FindOpponent()
    {
        // The pages send requests as soon as they open.
        Until(static () => !TavrikClientGlobal.GameClient!.IsChannelBusy(1));
        Rexes.RequestStartChallenge.Invoke();
        Until(() =>
        {
            if (CanPress("YesNoDialog_Yes")) Press("YesNoDialog_Yes");
            return IsAtBoard && CanPress("Assessment_Start");
        });
        // The window ignores presses for a moment, because they could have been meant for the previous page.
        Theatre.Step(70);
    }

    void StartBattle()
    {
        Press("Assessment_Start");
        Until(() => Board.CanUserMove());
    }

    /// <summary>Plays until the game is over. Returns the state of the board at each new step, and the final score.</summary>
    List<(ulong, float, int)> Play(ThinkingPlayer? player)
    {
        var marks = new List<(ulong, float, int)>();
        using var listening = Rexes.DoControllerEvent.AddActionListener(key =>
        {
            if (key == GuiTypes.LevelNewStep) marks.Add((Board.GetChecksum(), Board.TotalScore, Board.LastRandomValue));
        });
        while (RunUntil(() => IsOver || player != null && Board.CanUserMove(), seconds: 600) && !IsOver) player!.PlayStep();
        Assert.True(IsOver);
        return [.. marks, (0, Board.TotalScore, 0)];
    }
}
