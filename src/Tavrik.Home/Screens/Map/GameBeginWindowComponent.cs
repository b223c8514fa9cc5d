namespace Tavrik;

/// <summary>
/// Shows a level before a game: its goals, the player's best score, and the chest for the first win. The player can
/// start the level, or watch a recorded game if the server has any. Call <see cref="SetupWindow"/> before you open the window.
/// </summary>
public sealed partial class GameBeginWindowComponent() : PopUpWindowComponent(WindowLayers.Normal)
{
    const string NoScore = "-----";

    string? _currentLevelKey;
    Action? _closeCallBack;
    PlayerReplayData? _replays;

    public void SetupWindow(string levelKey, Action? closeCallBack = null)
    {
        EnsureBuilt();
        _closeCallBack = closeCallBack;
        var level = DataCache.GetPlayableLevel(levelKey);
        _currentLevelKey = level?.Level;
        TitleText.Text = ClientText.GetLevelClearedTitle.GetTextFormat((Get<IDataService>()?.GetMainLevelIndex(levelKey) ?? -1) + 1);
        ShowGoals(LevelInfoManager.Global.GetInfo(levelKey, true)!.WinCondition);
        _party.Show(DataCache.GetAttackPets());
        _startButton.Show(DataCache.GetLevelVitality(levelKey), isOpen: level != null);
        _highScore.Text = level?.HighScore > 0 ? $"{level.HighScore:#,0}" : NoScore;
        _threeStars.Text = $" {DataStorage.GetObject<LevelBasicInfo>(levelKey)?.ScoreStar3:#,0}";
        _firstRewardChest.Key = GetChest(level?.GetLevelObject()?.FirstTimeChestQuality ?? default, isOpen: level?.Star > 0);
        _startButton.Button.Interactable = level != null;
        _watchButton.Active = false;
        if (level is { State: not LevelPlayState.New } && level.GetLevelObject()?.ReplayDisabled != true) FindReplays(levelKey);
    }

    public void Gui_HandleBeginLevel()
    {
        if (_currentLevelKey is { } level) LevelStarter.StartLevel(level);
    }

    public void HandleWatch()
    {
        if (GetPrimaryReplayItem(_replays) is { } replay) LevelStarter.Watch(replay);
    }

    /// <summary>Returns a random game that was recorded on the current version of the level, or null if there is none.</summary>
    public PlayerReplayItem? GetPrimaryReplayItem(PlayerReplayData? data)
    {
        if (data == null || data.Id != _currentLevelKey) return null;
        var version = LevelInfoManager.Global.GetInfo(data.Id, true)!.GetChallengeLevelVersion();
        return data.Replays.FindAll(replay => replay?.Record?.Version == version).GetRandomListItem(RandomHelper.Unseeded);
    }

    /// <summary>Asks the server for recorded games. Without any, there is no button for watching one.</summary>
    void FindReplays(string levelKey) => Sender.SendGetReplay(new() { LevelKey = levelKey }).OnResult(result =>
    {
        if (Object.IsDestroyed || GetPrimaryReplayItem(result.Replay) == null) return;
        _replays = result.Replay;
        _watchButton.Active = true;
    });

    protected override void OnCreate()
    {
        base.OnCreate();
        WindowClosed += () =>
        {
            var callBack = _closeCallBack;
            _closeCallBack = null;
            callBack?.Invoke();
        };
    }

    static string GetChest(ChestQuality quality, bool isOpen) => quality > ChestQuality.Quality5
        ? ResPathHelper.GetCurrencyTexture(quality.ToString(), isOpen) : ResPathHelper.GetChestTexture(quality, isOpen);
}
