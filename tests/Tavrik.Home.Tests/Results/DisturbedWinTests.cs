/*
 * Runs the windows after a win again and again, and each time disturbs them one press later than
 * before. ItEndsOnce starts a level, then for each moment reports a win, shows the win window and
 * presses its way through until the question at the end appears. Disturb breaks in once on the
 * way. Both the end and the callback of an extra reward are noted in _done, whose count shows
 * whether something was lost or came twice.
 */
using Halvex.Vuz.Mapping;
using Stage;
using Tavrik.ClientModel;
using Tavrik.Game;
using Tavrik.Model;

namespace Tavrik.Tests.Results;

/// <summary>Disturbs the windows after a win at every possible moment. The game must still come to its end, and only once.</summary>
public class DisturbedWinTests : PlayedGameTest
{
    /// <summary>
    /// The first entry that can be pressed is taken, so the order decides when several windows are
    /// open.
    /// </summary>
    static readonly string[] _waysOn = ["OkDialog_Ok", "Levelup_Next", "ChestGet_Next", "Win_Ok"];

    static readonly RewardInfo[] _rewards = [new() { Gold = 5 }, new() { Ring = 5 }, new() { Diamond = 5 }];

    readonly List<string> _done = [];

    public static TheoryData<string> Disturbances => new(
        "nothing", "windows are closed", "windows are closed by name", "a window opens", "a reward comes", "motions are skipped");

    [Theory, MemberData(nameof(Disturbances))]
    public void ItEndsOnce(string disturbance)
    {
        LogIn();
        // Added once, before the loop, since a second handler would count each end twice.
        VuzMapper.Global.HandlerResolved += (_, e) =>
        {
            if (e.RequestObject is YesNoDialogVo) _done.Add("end");
        };
        Begin(static () =>
        {
            GamePlays.SetupLevel(TrialGame.Create("Level_1_01").CreateSetup(1));
            Rexes.CloseDoorToGameScene.Invoke();
        });
        // The moment is the number of presses before the disturbance. If the windows end sooner,
        // none happens in that round.
        for (var moment = 0; moment < 12; moment++)
        {
            _done.Clear();
            VuzMapper.Global.Handle(WinVo.Empty);
            Rexes.RequireCharacterLevelUpPop.Value = true;
            Windows.GetWindowComponent<WinWindowComponent>()!.Show(new() { Star = 3, Rewards = _rewards });
            var (presses, isDisturbed) = (0, false);
            Until(() =>
            {
                // With moment 2, nothing happens at 0 or 1 presses. At 2, Disturb runs before the
                // next button is sought, and the flag then stays true, because presses never go
                // down.
                if (presses == moment && !isDisturbed) Disturb(disturbance);
                isDisturbed = presses >= moment;
                if (_waysOn.FirstOrDefault(CanPress) is not { } way) return _done.Contains("end");
                Press(way);
                presses++;
                return false;
            });
            // A second end could come late, so it gets time to be counted.
            Theatre.Step(300);
            // A reward that came adds its own entry to the end, which makes two.
            Assert.Equal(disturbance == "a reward comes" && isDisturbed ? 2 : 1, _done.Count);
            // Starts another game.
            Press("YesNoDialog_Yes");
            // The next round reports its win on this new game, so the board has to be ready.
            Until(() => Board.CanUserMove());
        }
    }

    WindowManagerComponent Windows => Theatre.Find<WindowManagerComponent>()!;

    void Disturb(string disturbance)
    {
        switch (disturbance)
        {
            case "windows are closed": Rexes.ClosePopupWindows.Invoke(); break;
            case "a window opens": VuzMapper.Global.Handle(new OkDialogVo { Message = "Hello" }); break;
            case "windows are closed by name":
                Windows.CloseWindow<WinWindowComponent>();
                Windows.CloseWindow<ChestGetWindowComponent>();
                Windows.CloseWindow<CharacterLevelupComponent>();
                break;
            case "a reward comes":
                VuzMapper.Global.Handle(new ChestGetVo { Reward = new() { Gold = 1 }, CallBack = () => _done.Add("reward") });
                break;
            case "motions are skipped":
                foreach (var component in Windows.Object.FindAll<Component>()) component.StopMotions(MotionKinds.All, complete: true);
                break;
        }
    }
}
