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
        _windows = Make<WindowManagerComponent>().Add(Make<OkDialog>(), Make<YesNoDialog>(), Make<ClearStickDialog>(), Make<PieceMessageWindowComponent>(),
            Make<GuideDialog>());
    }

    [Fact]
    public void QuestionsWaitTheirTurnAndNothingSweepsThemAway()
    {
        Say("first");
        Say("second");
        Rexes.ClosePopupWindows.Invoke();
        Theatre.Step(60);
        Assert.True(_windows.IsWindowPopped<OkDialog>());
        PressEscape();
        Assert.Equal(["first"], _answers);
        PressEscape();
        Assert.Equal(["first", "second"], _answers);
        Theatre.Step(60);
        Assert.False(_windows.IsAnyWindowPopped);
    }

    [Fact]
    public void ATipLetsThePlayerGoOnAndGoesWithHisNextPress()
    {
        Hand(new PieceMessageVo { Mode = TutorialDialogModes.Tips, CallBack = () => _answers.Add("tip") });
        Theatre.Step(60);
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
        Hand(new PieceMessageVo { Mode = TutorialDialogModes.TipsDelayCloseFast, CallBack = () => _answers.Add("next") });
        Theatre.Step(120);
        Assert.Equal(["next"], _answers);
    }

    [Fact]
    public void ATalkGoesOnWithEachTapAndTellsItsEnd()
    {
        DialogSequenceInfo talk = new() { Dialogs = [new() { Dialog = "one" }, new() { Dialog = "two" }, new() { Dialog = "three" }] };
        using var listening = Rexes.DoControllerAction.AddActionListener(context => _answers.Add(context.EventKey!));
        Hand(new DialogSequenceVo { Dialog = talk, CallBack = () => _answers.Add("read") });
        for (var line = 0; line < 3; line++)
        {
            Assert.Empty(_answers);
            Theatre.Step(30);
            Theatre.ClickAt(default);
        }
        Assert.Equal(["read", GuiTypes.DialogSequenceOK], _answers);
    }

    /// <summary>
    /// Whatever is handed over, pressed and swept in any order: each record is answered once, after its window has closed, and the
    /// manager's counts match what is seen.
    /// </summary>
    [Fact]
    public void RandomSequencesLoseNoAnswer()
    {
        var random = new Random(1);
        var asked = 0;
        for (var i = 0; i < 3000; i++)
        {
            switch (random.Next(8))
            {
                case 0: Say($"{asked++}"); break;
                case 1:
                    var yesNo = $"{asked++}";
                    Hand(new YesNoDialogVo { ForceClose = random.Next(2) == 0, OnYes = () => _answers.Add(yesNo), OnNo = () => _answers.Add(yesNo) });
                    break;
                case 2:
                    var item = $"{asked++}";
                    Hand(new ClearStickVo { OnYes = () => _answers.Add(item), OnNo = () => _answers.Add(item) });
                    break;
                case 3: Rexes.ClosePopupWindows.Invoke(); break;
                case 4: Theatre.ClickAt(new(random.Next(10) - 5, random.Next(18) - 9)); break;
                case 5: Theatre.Step(random.Next(20)); break;
                default: PressEscape(); break;
            }
        }
        for (var i = 0; _answers.Count < asked && i < 3000; i++) PressEscape();
        Theatre.Step(60);
        Assert.Equal(asked, _answers.Distinct().Count());
        Assert.Equal(asked, _answers.Count);
        Assert.False(_windows.IsAnyWindowPopped);
        Assert.DoesNotContain(_windows.Object.FindAll<PopUpWindowComponent>(alsoInactive: true), static window => window.Active);
    }

    void Say(string text) => Hand(new OkDialogVo { Message = text, OnOk = () => _answers.Add(text) });
    static void Hand<T>(T record) => VuzMapper.Global.Handle(record);

    void PressEscape()
    {
        Theatre.Input.KeyPressed(Key.Escape);
        Theatre.Step();
        Theatre.Input.KeyReleased(Key.Escape);
        Theatre.Step();
    }
}
