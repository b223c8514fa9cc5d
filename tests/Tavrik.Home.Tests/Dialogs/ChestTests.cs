/*
 * Sends ChestGetVo messages through the global mapper to a window manager that holds the chest
 * window and the level-up window, then plays the player's part with Press. The callbacks write
 * names into _done, so a test sees both their order and how often they ran. Several tests also
 * follow the progress bar through UntilShown, or close windows in unusual ways, to check that the
 * sender still gets its callback.
 */
using Halvex.Vuz.Mapping;
using Stage;
using Stage.Hosting;
using Tavrik.ClientModel;
using Tavrik.Model;
using Tavrik.Samples;
using Tavrik.SubSystems;
using static Stage.Widgets;

namespace Tavrik.Tests.Dialogs;

/// <summary>
/// Tests that the callback of each reward runs exactly once, after the player has seen the reward, whatever happens in between.
/// </summary>
public class ChestTests : StageTest
{
    readonly WindowManagerComponent _windows;
    /// <summary>
    /// Disposing this registration takes the picture factory away again, which one test uses to
    /// make filling the window fail.
    /// </summary>
    readonly IDisposable _pictures;
    /// <summary>
    /// A list rather than a flag, so that a callback that runs twice shows up as a second entry.
    /// </summary>
    readonly List<string> _done = [];

    public ChestTests()
    {
        Content.LoadWorld();
        SamplePlayers.Load("new");
        _pictures = VuzMapper.Global.Provide<ICardImageFactory>(new CardImageSubSystem());
        _windows = Make<WindowManagerComponent>().Add(Make<ChestGetWindowComponent>(), Make<CharacterLevelupComponent>());
    }

    [Fact]
    public void EachRewardWaitsForTheOneBefore()
    {
        Give("first", new() { Gold = 50, Diamond = 1 });
        Give("second", new() { Ring = 5 });
        // Gold and diamonds are two cards, so two presses show them and the third leads on. The
        // second reward has one card and needs two presses.
        Press(3);
        Assert.Equal(["first"], _done);
        Press(2);
        Assert.Equal(["first", "second"], _done);
        Theatre.Step(60);
        Assert.False(_windows.IsAnyWindowPopped);
    }

    [Fact]
    public void ANewLevelIsCelebratedBeforeTheSenderGoesOn()
    {
        Rexes.RequireCharacterLevelUpPop.Value = true;
        Give("reward", new() { Experience = 50 });
        // One press shows the experience card and one leaves the chest. The callback then has to
        // wait for the level-up window, and closing that window also resets the flag.
        Press(2);
        Assert.Empty(_done);
        Assert.True(_windows.IsWindowPopped<CharacterLevelupComponent>());
        Press(1);
        Assert.Equal(["reward"], _done);
        Assert.False(Rexes.RequireCharacterLevelUpPop.Value);
    }

    [Fact]
    public void APressOnTheChestBringsWhatComesNext()
    {
        Give("reward", new() { Gold = 5 });
        Press(1, "ChestGet_Chest");
        Assert.Empty(_done);
        Press(1, "ChestGet_Chest");
        Assert.Equal(["reward"], _done);
    }

    /// <summary>Each press brings the next of four cards, and one more leads on. A quick chest shows them together.</summary>
    [Theory]
    [InlineData(false, 1.1, 5)]
    [InlineData(false, 6, 5)]
    [InlineData(true, 0.5, 1)]
    public void EachPressBringsTheNextCard(bool isQuick, double seconds, int presses)
    {
        VuzMapper.Global.Handle(new ChestGetVo
        {
            Reward = new() { Gold = 5, Ring = 5, Diamond = 5, Vitality = 5 }, IsQuick = isQuick, CallBack = () => _done.Add("reward"),
        });
        // Waiting doesn't replace a press: after 1.1 seconds and after 6 seconds, the same five
        // presses are needed.
        Theatre.Run(seconds);
        for (; presses > 0; presses--)
        {
            // Checked before every press, so a callback that comes too early fails here instead of
            // going unnoticed.
            Assert.Empty(_done);
            Theatre.ClickOn(VuzComponent.GetObjectsById("ChestGet_Next").Single());
            Theatre.Run(0.4);
        }
        Assert.Equal(["reward"], _done);
    }

    /// <summary>The third level needs 60, the next one 130. After a level-up, the new level is still a secret.</summary>
    [Theory]
    [InlineData(10, 50, "20/60", "60/60")]
    [InlineData(30, 20, "10/130", "30/130")]
    public void TheBarShowsTheLevelThatThePlayerKnows(int now, int reward, string before, string after)
    {
        (TavrikClientGlobal.DataCache.Data!.CharacterLevel, TavrikClientGlobal.DataCache.Data.Experience) = (3, now);
        // The cache already includes the reward. With 10 now and 50 received, the bar starts 40
        // short of the level's beginning, which is 60 - 40 = 20 of the previous level, and stops
        // at 60/60. With 30 now and 20 received, it stays within the level and starts at 10.
        Give("reward", new() { Experience = reward });
        UntilShown(before);
        UntilShown(after);
    }

    [Fact]
    public void TheBarDoesNotCountTheNextChestYet()
    {
        (TavrikClientGlobal.DataCache.Data!.CharacterLevel, TavrikClientGlobal.DataCache.Data.Gold) = (3, 1190);
        RewardInfo first = new() { Gold = 304 }, second = new() { Gold = 560 };
        // The cached 1190 includes both chests. Later lets the first one subtract the second as
        // well: 1190 - 304 - 560 = 326, then 326 + 304 = 630. The second chest goes on from there
        // to 1190.
        VuzMapper.Global.Handle(new ChestGetVo { Reward = first, Later = second });
        VuzMapper.Global.Handle(new ChestGetVo { Reward = second });
        UntilShown("326/4,600");
        UntilShown("630/4,600");
        Press(2);
        UntilShown("1,190/4,600");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void MoreOfItIsOfferedAtTheEnd(bool takesMore)
    {
        VuzMapper.Global.Handle(new ChestGetVo
        {
            Reward = new() { Gold = 5 }, CallBack = () => _done.Add("reward"),
            AdditionalRate = 2, AdditionalCallBack = () => _done.Add("more"),
        });
        // These presses show the card and then the offer, so the callback is still waiting for the
        // player's choice.
        Press(2);
        Assert.Empty(_done);
        Press(1, takesMore ? "ChestGet_Additional" : "ChestGet_Ok");
        // Taking more runs the additional callback first, and the normal one still follows.
        Assert.Equal(takesMore ? ["more", "reward"] : ["reward"], _done);
    }

    [Fact]
    public void WhateverClosesTheWindowTheSenderGoesOn()
    {
        Give("closed", new() { Gold = 5 });
        Theatre.Step(30);
        // The general request to close popups leaves the chest open. Closing the window directly
        // does run the callback.
        Rexes.ClosePopupWindows.Invoke();
        Assert.Empty(_done);
        _windows.CloseWindow<ChestGetWindowComponent>();
        Assert.Equal(["closed"], _done);

        // Without pictures, the next window can't be filled.
        _pictures.Dispose();
        Give("broken", new() { Gold = 5 });
        Assert.Equal(["closed", "broken"], _done);
    }

    [Fact]
    public void ANewRankIsCelebratedUntilTheStallHasGrown()
    {
        var window = Make<RankLevelupComponent>();
        _windows.Add(window);
        ((IVuzHandler<CharacterRankUpVo>)window).Handle(new() { CallBack = () => _done.Add("rank") });
        Theatre.Run(0.5);
        // The button stays inactive for the first half second, and can be pressed after one and a
        // half.
        Assert.DoesNotContain(VuzComponent.GetObjectsById("Levelup_Next"), static button => button.ActiveInTree);
        Theatre.Run(1);
        Press(1, "Levelup_Next");
        // Closing popups after the press must not run the callback a second time.
        Rexes.ClosePopupWindows.Invoke();
        Assert.Equal(["rank"], _done);
    }

    void Give(string name, RewardInfo reward) =>
        VuzMapper.Global.Handle(new ChestGetVo { Reward = reward, CallBack = () => _done.Add(name) });

    void UntilShown(string text)
    {
        // Looks at the labels after each single step, because a moving bar may show a value just
        // briefly. Consecutive calls never go back, so they also check the order of the texts.
        for (var i = 0; i < 300 && !Theatre.FindAll<Label>().Any(label => label.Text == text); i++) Theatre.Step();
        Assert.Contains(Theatre.FindAll<Label>(), label => label.Text == text);
    }

    /// <summary>
    /// Waits 90 steps before each press, so that the previous one has taken effect. Without a
    /// button id it uses Escape, with a step after both pressing and releasing so that the game
    /// sees the two separately.
    /// </summary>
    void Press(int times, string? button = null)
    {
        for (; times > 0; times--)
        {
            Theatre.Step(90);
            if (button != null) Theatre.ClickOn(VuzComponent.GetObjectsById(button).Single());
            else
            {
                Theatre.Input.KeyPressed(Key.Escape);
                Theatre.Step();
                Theatre.Input.KeyReleased(Key.Escape);
                Theatre.Step();
            }
        }
    }
}
