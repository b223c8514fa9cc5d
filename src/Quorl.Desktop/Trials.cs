using Halvex;
using Halvex.EngineVuz;
using Halvex.Extensions.Engine;
using Stage;
using Tavrik;
using Tavrik.Data;
using Tavrik.Game;

namespace Quorl.Desktop;

/// <summary>Plays levels from the command line without a login. The player has everything that the level requires.</summary>
static class Trials
{
    static BoardComponent? _begun;
    static int? _seed;

    /// <summary>The current game, or the last one.</summary>
    public static TrialGame Game { get => field ??= TrialGame.Create("Level_1_01"); private set; }

    public static void AddTo(Theatre theatre)
    {
        theatre.Scenes.Add(BattleScene.Name, () =>
        {
            Prepare(theatre);
            GamePlays.SetupTrial(Game.CreateSetup(_seed));
            Make<BattleScene>();
            new SceneObject("Door").Add(new DoorComponent { IsOpen = true });
        });
        Rexes.SceneEntered.AddActionListener(() => _begun = theatre.Find<BoardComponent>());
        theatre.OnError = (e, where) =>
        {
            // The log of a running application also reaches the state monitor.
            if (EngineVuzApplication.Instance == null) Log.Error(e, where);
            else e.LogError(where);
            // The board continues after later errors. But if it can't start, there is nothing to see.
            if (where.StartsWith(nameof(BoardComponent), StringComparison.Ordinal) && theatre.Find<BoardComponent>() != _begun)
                FailurePage.Open(theatre, $"The level can't be played: {e.Message}");
        };
    }

    /// <summary>Sets up the game of the command line. Returns null, or an error message.</summary>
    public static string? Choose(Options options)
    {
        if (options.Level == null && options.Replay == null) return null;
        _seed = options.Seed;
        LoadContent();
        if (options.Replay is { } file)
            try
            {
                Game = LastGame.Read(file);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException or FormatException or InvalidDataException
                or System.Text.Json.JsonException)
            {
                return $"{file} can't be shown: {e.Message}";
            }
        var level = options.Replay == null ? options.Level : Game.Level;
        if (LevelInfoManager.Global.GetInfo(level) == null)
        {
            var known = LevelInfoManager.Global.ToArray().Select(static info => info.Key).Order();
            return $"There is no level \"{level}\", only: {string.Join(", ", known)}";
        }
        if (options.Replay == null) Game = TrialGame.Create(level!);
        return null;
    }

    /// <summary>Starts the application and loads the content for a scene that is opened directly.</summary>
    public static void Prepare(Theatre theatre)
    {
        QuorlStartup.Initialize(theatre);
        LoadContent();
        VuzModule.DataReloadedAction.Invoke();
    }

    static void LoadContent()
    {
        if (GameConfigInfoManager.Global.Count == 0) GameContent.LoadSources(Folders.Content, LocalizationManager.Language);
    }
}
