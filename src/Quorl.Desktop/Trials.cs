using Halvex.EngineVuz;
using Halvex.Extensions.Engine;
using Stage;
using Tavrik;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.SubSystems;
using static Stage.Widgets;

namespace Quorl.Desktop;

/// <summary>Levels started from the command line, with a player who has all that they require.</summary>
static class Trials
{
    static bool _isReady, _hasBegun;
    static TrialGame? _game;
    static int? _seed;

    // Without options the program starts with the first level.
    static TrialGame Game => _game ??= TrialGame.Of("Level_1_01");

    public static void AddTo(Theatre theatre)
    {
        theatre.Scenes.Add(BattleScene.Name, () =>
        {
            Prepare(theatre);
            _hasBegun = false;
            GamePlays.SetupLevel(Game.CreateSetup(_seed));
            Make<BattleScene>();
            theatre.Find<PlainPanels>()!.Won = stars => LevelChoice.Win(Game.Level, stars);
        });
        theatre.Scenes.Add(LevelChoice.Scene, () =>
        {
            Prepare(theatre);
            LevelChoice.Show();
        });
        theatre.OnError = (e, where) =>
        {
            Log.Error(e, where);
            // Later the board goes on without what failed. Without its start there is nothing to see.
            if (theatre.Scenes.Current == BattleScene.Name && !_hasBegun)
                FailurePage.Open(theatre, $"{Game.Level} can't be played: {e.Message}");
        };
    }

    public static void Play(string level)
    {
        _game = TrialGame.Of(level);
        Theatre.Current.Scenes.Load(BattleScene.Name);
    }

    /// <summary>Sets up the game of the command line. Returns null, or an error message.</summary>
    public static string? Choose(Options options)
    {
        if (options.Level is null && options.Replay is null) return null;
        _seed = options.Seed;
        LoadContent();
        try
        {
            _game = options.Replay is { } file ? LastGame.Read(file) : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or FormatException or InvalidDataException or System.Text.Json.JsonException)
        {
            return $"{options.Replay} can't be shown: {e.Message}";
        }
        var level = _game?.Level ?? options.Level;
        if (LevelInfoManager.Global.GetInfo(level) is null)
            return $"There is no level \"{level}\", only: {string.Join(", ", LevelInfoManager.Global.ToArray().Select(static info => info.Key).Order())}";
        _game ??= TrialGame.Of(level!);
        return null;
    }

    public static void Prepare(Theatre theatre)
    {
        if (_isReady) return;
        _isReady = true;
        _ = new CardImageSubSystem();
        _ = new GuiSubSystem();
        _ = new AudioSubSystem(theatre);
        _ = new SupportSubSystem();
        EngineVuzApplication.Initialize(new StageHost(theatre));
        LoadContent();
        // Whoever takes pictures leaves the player's files alone.
        if (theatre.Platform.DataFolder is not null) LastGame.Keep(theatre, static () => Game);
        Rexes.SceneEntered.AddActionListener(static () => _hasBegun = true);
        Rexes.CloseDoorToMainScene.AddActionListener(_ =>
        {
            Rexes.StopAllBgm.Invoke();
            Rexes.StopAllSound.Invoke();
            theatre.Scenes.Load(LevelChoice.Scene);
        });
    }

    static void LoadContent()
    {
        if (GameConfigInfoManager.Global.Count > 0) return;
        var content = Path.GetDirectoryName(Folders.Find("content/board"))!;
        GameContent.LoadSources(content, LocalizationManager.Language);
    }
}
