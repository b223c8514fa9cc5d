/*
 * Tests how windows open, wait for each other, close and report back. The constructor puts the
 * windows into one manager, and the tests hand records to the mapper, which brings them to the
 * window in charge. Callbacks write into a shared list, so the tests can compare the order and
 * number of answers. The steps between opening and clicking matter, because an early click can
 * count as part of a double click.
 */
using Halvex.Vuz.Mapping;
using Stage;
using Stage.Hosting;
using Tavrik.ClientModel;
using Tavrik.Functions;
using static Stage.Widgets;

namespace Tavrik.Tests;

public class WindowTests : StageTest
{
    readonly WindowManagerComponent _windows;
    readonly List<string> _answers = [];

    public WindowTests()
    {
        _windows = Make<WindowManagerComponent>()
            .Add(Make<OkDialog>(), Make<YesNoDialog>(), Make<ClearStickDialog>(), Make<PieceMessageWindowComponent>(),
            Make<GuideDialog>());
    }

    [Fact]
    public void QuestionsWaitTheirTurnAndNothingSweepsThemAway()
    {
        Say("first");
        Say("second");
        // This request to close windows must neither close the first question nor drop the waiting
        // one.
        Rexes.ClosePopupWindows.Invoke();
        Theatre.Step(60);
        Assert.True(_windows.IsWindowPopped<OkDialog>());
        // Escape answers an OkDialog like its button, so OnOk is called. The second question must
        // be ready for the next Escape at once.
        PressEscape();
        Assert.Equal(["first"], _answers);
        PressEscape();
        Assert.Equal(["first", "second"], _answers);
        Theatre.Step(60);
        Assert.False(_windows.IsAnyWindowPopped);
    }

    [Fact]
    public void APressBesideACardClosesItUnlessItIsTheSecondOfADoubleClick()
    {
        var card = Make<Card>();
        _windows.Add(card);
        card.PopUp();
        // This press follows the opening without a pause, so it counts as the second of a double
        // click. The same press closes the card after 30 steps.
        PressBeside();
        Assert.True(card.IsPoppedUp());
        Theatre.Step(30);
        // The middle lies on the card, so this press must not close it, however late it comes.
        Theatre.ClickAt(default);
        Assert.True(card.IsPoppedUp());
        PressBeside();
        Assert.False(card.IsPoppedUp());

        // Aims 0.1 inside the edge of the card's object, which reaches beyond the window that the
        // player sees.
        void PressBeside() => Theatre.ClickAt(new(0, card.Object.Height / 2 / Camera.UnitsPerCell - 0.1f));
    }

    [Fact]
    public void AWindowCanCloseWithAPressOnItsContent()
    {
        var card = Make<Card>();
        _windows.Add(card);
        // Without this call a press on the middle leaves the card open, as the test above shows.
        card.EnableClickAeraClose();
        card.PopUp();
        Theatre.Step(30);
        Theatre.ClickAt(default);
        Assert.False(card.IsPoppedUp());
    }

    sealed class Card() : PopUpWindowComponent(WindowLayers.Normal)
    {
        protected override SceneObject BuildWindow() => Window(new() { Closes = true }, Label("A card"));
    }

    [Fact]
    public void ATipLetsThePlayerGoOnAndGoesWithTheirNextPress()
    {
        Hand(new PieceMessageVo { Mode = TutorialDialogModes.Tips, CallBack = () => _answers.Add("tip") });
        Theatre.Step(60);
        // A tip doesn't count as an open window, and nothing in the middle catches the pointer.
        // The press can therefore reach the game and still end the tip.
        Assert.False(_windows.IsAnyWindowPopped);
        Assert.Null(Theatre.Pointer.HitTest(default));
        Theatre.ClickAt(default);
        Assert.Equal(["tip"], _answers);
    }

    [Fact]
    public void AMessageThatNobodyCanCloseGivesWay()
    {
        Hand(new PieceMessageVo { Mode = TutorialDialogModes.TipsNoClose, CallBack = () => _answers.Add("lost") });
        Theatre.ClickAt(default);
        // The click has not closed the first message, so the second has to replace it. The
        // callback of the first is dropped, and the second closes by itself within the 120 steps.
        Hand(new PieceMessageVo { Mode = TutorialDialogModes.TipsDelayCloseFast, CallBack = () => _answers.Add("next") });
        Theatre.Step(120);
        Assert.Equal(["next"], _answers);
    }

    [Fact]
    public void ATalkGoesOnWithEachTapAndTellsItsEnd()
    {
        DialogSequenceInfo talk = new() { Dialogs = [new() { Dialog = "one" }, new() { Dialog = "two" }, new() { Dialog = "three" }] };
        // The listener is removed at the end of the test.
        using var listening = Rexes.DoControllerAction.AddActionListener(context => _answers.Add(context.EventKey!));
        Hand(new DialogSequenceVo { Dialog = talk, CallBack = () => _answers.Add("read") });
        for (var line = 0; line < 3; line++)
        {
            // Checked before each tap, so the first two taps must report nothing and only the
            // third ends the talk.
            Assert.Empty(_answers);
            Theatre.Step(10);
            Theatre.ClickAt(default);
        }
        // The callback of the record comes before the event.
        Assert.Equal(["read", GuiTypes.DialogSequenceOK], _answers);
    }

    [Fact]
    public void AnAnswerToAQuestionSkipsNoLineBelowIt()
    {
        Hand(new TutorialMessageVo { CallBack = () => _answers.Add("line") });
        Say("question");
        Theatre.Step(60);
        // The position is kept because the second click must hit the same place after the dialog
        // has been answered.
        var button = VuzComponent.GetObjectsById("OkDialog_Ok").Single().GetBounds().Center;
        Theatre.ClickAt(button);
        Theatre.Step(10);
        // The player has double-clicked.
        Theatre.ClickAt(button);
        Theatre.Step(60);
        // The second click landed where the message below lies and must not have skipped it. After
        // a pause, a click does count.
        Assert.Equal(["question"], _answers);
        Theatre.ClickAt(default);
        Assert.Equal(["question", "line"], _answers);
    }

    /// <summary>
    /// Opens and closes windows in random order. Each record must be answered exactly once, after its window has
    /// closed, and in the end no window may be open.
    /// </summary>
    [Fact]
    public void RandomSequencesLoseNoAnswer()
    {
        // The fixed seed repeats the same sequence, so a failure can be reproduced.
        var random = new Random(1);
        var asked = 0;
        // Collects answers that came while a window of their type was still open.
        var early = new List<string>();
        for (var i = 0; i < 3000; i++)
        {
            switch (random.Next(12))
            {
                case 0: Hand(new OkDialogVo { ForceClose = Chance(), OnOk = Answer<OkDialog>() }); break;
                case 1:
                    // Both buttons share one action, so either choice gives the same number, and
                    // calling both would show up as a duplicate.
                    var answer = Answer<YesNoDialog>();
                    Hand(new YesNoDialogVo { ForceClose = Chance(), Ads = Chance(), OnYes = answer, OnNo = answer });
                    break;
                case 2:
                    var choice = Answer<ClearStickDialog>();
                    Hand(new ClearStickVo { OnYes = choice, OnNo = choice });
                    break;
                case 3: Hand(new TutorialMessageVo { Mode = AnyMode(), CallBack = Answer<GuideDialog>() }); break;
                case 4: Hand(new PieceMessageVo { Mode = AnyMode(), CallBack = Answer<PieceMessageWindowComponent>() }); break;
                case 5:
                    Hand(new DialogSequenceVo { Dialog = new() { Dialogs = [new(), new()] }, CallBack = Answer<GuideDialog>() });
                    break;
                case 6: Rexes.ClosePopupWindows.Invoke(); break;
                case 7 or 8: ClickSomewhere(); break;
                case 9: Theatre.Step(random.Next(20)); break;
                default: PressEscape(); break;
            }
        }
        // Answers what is still open or waiting. The limit of 5000 rounds turns a lost answer into
        // a failed assertion instead of an endless loop.
        for (var i = 0; _answers.Count < asked && i < 5000; i++)
        {
            PressEscape();
            ClickSomewhere();
            if (VuzComponent.GetObjectsById("Tutorial_Next").FirstOrDefault(static next =>
                next.ActiveInTree) is { } next) Theatre.ClickOn(next);
        }
        Theatre.Step(60);
        Assert.Empty(early);
        // The distinct answers show that none is lost, and the full count below shows that none
        // came twice.
        Assert.Equal(asked, _answers.Distinct().Count());
        Assert.Equal(asked, _answers.Count);
        Assert.False(_windows.IsAnyWindowPopped);
        Assert.DoesNotContain(_windows.Object.FindAll<PopUpWindowComponent>(alsoInactive: true), static window => window.Active);

        bool Chance() => random.Next(2) == 0;
        // Hits whole positions from -5 to 4 across and from -9 to 8 in height, so clicks land on
        // windows as well as beside them.
        void ClickSomewhere() => Theatre.ClickAt(new(random.Next(10) - 5, random.Next(18) - 9));

        // Leaves out the mode of messages that the player can't close.
        TutorialDialogModes AnyMode() =>
            random.Next(5) switch { 3 => TutorialDialogModes.TipsDelayCloseFast, var mode => (TutorialDialogModes)mode };

        // Takes the next number when the record is made, and returns the action that notes it.
        // When the action runs, its window must be closed and the next one of the same type not
        // yet open, or the number also counts as early.
        Action Answer<TWindow>() where TWindow : PopUpWindowComponent
        {
            var name = $"{asked++}";
            return () =>
            {
                if (_windows.IsWindowPopped<TWindow>()) early.Add($"{typeof(TWindow).Name} {name}");
                _answers.Add(name);
            };
        }
    }

    /// <summary>When a scene ends, its open questions end with it, and nobody is called back.</summary>
    [Fact]
    public void WithItsSceneAQuestionEnds()
    {
        Theatre.Scenes.Add("next", static () => { });
        Say("asked");
        Say("waiting");
        Theatre.Scenes.Load("next");
        Theatre.Step(60);
        PressEscape();
        // The manager has gone with its scene, so this record must pass without an error or an
        // answer.
        Say("nobody shows this");
        Theatre.Step(60);
        Assert.Empty(_answers);
    }

    void Say(string text) => Hand(new OkDialogVo { Message = text, OnOk = () => _answers.Add(text) });
    static void Hand<T>(T record) => VuzMapper.Global.Handle(record);

    /// <summary>
    /// Pressing and releasing get a step each, so that the next call counts as a new press.
    /// </summary>
    void PressEscape()
    {
        Theatre.Input.KeyPressed(Key.Escape);
        Theatre.Step();
        Theatre.Input.KeyReleased(Key.Escape);
        Theatre.Step();
    }
}
