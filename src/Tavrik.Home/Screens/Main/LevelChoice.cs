using Tavrik.Data;
using Tavrik.Simulation;

namespace Tavrik;

/// <summary>
/// The levels in their order, until the main screen exists. A won one leads to the next; stars are kept while the program runs.
/// </summary>
public sealed partial class LevelChoice : VuzBehaviour
{
    static readonly ProcessValue<Dictionary<string, int>> _stars = new();
    static readonly ProcessValue<TrialGame> _game = new();

    /// <summary>The game that is played now, or was last.</summary>
    public static TrialGame Game
    {
        get => _game.Value ??= TrialGame.Of("Level_1_01");
        set => _game.Value = value;
    }

    static Dictionary<string, int> Stars => _stars.Value ??= [];

    static string[] Levels => [.. LevelInfoManager.Global.ToArray().Select(level => level.Key).Order(StringComparer.Ordinal)];

    /// <summary>The first one that isn't won yet.</summary>
    static string OpenLevel => Levels.FirstOrDefault(level => !Stars.ContainsKey(level)) ?? Levels[^1];

    public static void Play(string level)
    {
        Game = TrialGame.Of(level);
        GamePlays.SetupLevel(Game.CreateSetup(null));
        Rexes.CloseDoorToGameScene.Invoke();
    }

    /// <summary>Keeps the stars of the won level; gives what leads on to the next one, unless it was the last.</summary>
    public static Action? Win(int earned)
    {
        Stars[Game.Level] = Math.Max(earned, Stars.GetValueOrDefault(Game.Level));
        var levels = Levels;
        var next = Array.IndexOf(levels, Game.Level) + 1;
        return next > 0 && next < levels.Length ? () => Play(levels[next]) : null;
    }

    // Scripts and door rely on this order.
    protected override void OnStart()
    {
        base.OnStart();
        Rexes.UpdateControllerFromMainLine.Invoke();
        Rexes.PerformGuiDisplay.Invoke();
        QueuedAction.Do(static () =>
        {
            Rexes.DoControllerAction.Invoke(new(GuiTypes.MainUIStarted));
            Rexes.OpenDoor.Invoke(static () =>
            {
                Rexes.DoControllerAction.Invoke(new(GuiTypes.MainUIEntered));
                Rexes.GuiInputEnabledCustom.Value = true;
            });
        });
        Rexes.PlayBGM_MainUI.Invoke();
        Rexes.SceneEntered.Invoke();
        Rexes.MainSceneEntered.Invoke();
    }

    protected override void OnQuit() => Rexes.OnApplicationQuit.Invoke();
    protected override void OnPause(bool paused) => Rexes.OnApplicationPause.Invoke(paused);
    protected override void OnFocus(bool focused) => Rexes.OnApplicationFocus.Invoke(focused);
}
