using Tavrik.Samples;
using static Stage.Widgets;

namespace Tavrik;

/// <summary>The end of a trial game, over its board.</summary>
abstract class ResultSample : ScreenSample
{
    protected const int Score = 24_600;

    public sealed override void Show()
    {
        GamePlays.SetupLevel((TrialGame.Of("Level_1_05") with { TargetScore = Score - 1 }).CreateSetup(1));
        var board = Make<BattleScene>().Board;
        new SceneObject("Door").Add(new DoorComponent { IsOpen = true });
        board.After(0.2f, () => End(board.BoardMain));
    }

    protected abstract void End(QuorlBoard board);
}

sealed class WinSample : ResultSample
{
    public override string Name => "window-win";

    protected override void End(QuorlBoard board)
    {
        board.AddScore(Score);
        VuzMapper.Global.Handle(WinVo.Empty);
    }
}

sealed class LoseSample : ResultSample
{
    public override string Name => "window-lose";
    protected override void End(QuorlBoard board) => VuzMapper.Global.Handle(LoseVo.Lose);
}

sealed class StopSample : ResultSample
{
    public override string Name => "window-stop";
    protected override void End(QuorlBoard board) => VuzMapper.Global.Get<WindowManagerComponent>()!.GetWindowComponent<StopWindowComponent>()!.SettingWindowShow();
}
