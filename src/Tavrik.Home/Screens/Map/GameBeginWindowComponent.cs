namespace Tavrik;

/// <summary>
/// Shows a level before a game: its goals, the player's best score, and the chest for the first win. The player can
/// start the level or watch a recorded game. Call <see cref="SetupWindow"/> before you open the window.
/// </summary>
public sealed partial class GameBeginWindowComponent() : PopUpWindowComponent(WindowLayers.Normal)
{
    const string NoScore = "-----";

    string? _currentLevelKey;
    Action? _closeCallBack;
    bool _isWatching;

    public void SetupWindow(string levelKey, Action? closeCallBack = null)
    {
        EnsureBuilt();
        _closeCallBack = closeCallBack;
        _isWatching = false;
        var level = DataCache.GetPlayableLevel(levelKey);
        _currentLevelKey = level?.Level;
        TitleText.Text = ClientText.GetLevelClearedTitle.GetTextFormat((Get<IDataService>()?.GetMainLevelIndex(levelKey) ?? -1) + 1);
        ShowGoals(LevelInfoManager.Global.GetInfo(levelKey, true)!.WinCondition);
        _party.Show(DataCache.GetAttackPets());
        _startButton.Show(DataCache.GetLevelVitality(levelKey));
        _highScore.Text = level?.HighScore > 0 ? $"{level.HighScore}" : NoScore;
        _firstRewardChest.Key = GetChest(level?.GetLevelObject()?.FirstTimeChestQuality ?? default, isOpen: level?.Star > 0);
        ButtonHelper.SetEnabledWithEffect(_startButton.Button, level != null);
        ButtonHelper.SetEnabledWithEffect(_watchButton, level is { State: not LevelPlayState.New });
    }

    public void Gui_HandleBeginLevel()
    {
        if (_currentLevelKey is { } level) LevelStarter.StartLevel(level);
    }

    /// <summary>Asks the server for a recorded game of this level and shows it.</summary>
    public void HandleWatch()
    {
        if (_isWatching || _currentLevelKey is not { } level) return;
        if (DataStorage.GetObject<LevelBasicInfo>(level)?.ReplayDisabled == true)
        {
            Handle(new OkDialogVo { Message = ClientText.Level_ReplayDisabled });
            return;
        }
        _isWatching = true;
        Sender.SendGetReplay(new() { LevelKey = level }).OnResult(result =>
        {
            _isWatching = false;
            if (GetPrimaryReplayItem(result.Replay) is not { } replay) Handle(new OkDialogVo { Message = ClientText.Level_NoReplay });
            else LevelStarter.Watch(replay);
        }).OnError(error =>
        {
            _isWatching = false;
            Handle(error);
        });
    }

    /// <summary>Returns a random game that was recorded on the current version of the level, or null if there is none.</summary>
    public PlayerReplayItem? GetPrimaryReplayItem(PlayerReplayData? data)
    {
        if (data == null || data.Id != _currentLevelKey) return null;
        var version = LevelInfoManager.Global.GetInfo(data.Id, true)!.GetChallengeLevelVersion();
        return data.Replays.FindAll(replay => replay?.Record?.Version == version).GetRandomListItem(RandomHelper.Unseeded);
    }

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

    static string GetChest(ChestQuality quality, bool isOpen)
    {
        var state = isOpen ? "open" : "close";
        return quality > ChestQuality.Quality5 ? $"Currency/{quality}_{state}" : $"Chest/{quality}_{state}";
    }
}
