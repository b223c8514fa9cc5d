namespace Tavrik;

/// <summary>
/// A level before it is played: its goal, the player's best score, what the first clear gives. It starts the level, or shows how somebody
/// else has played it. Whoever offers a level fills it (<see cref="SetupWindow"/>) and opens it.
/// </summary>
public sealed partial class GameBeginWindowComponent() : PopUpWindowComponent(WindowLayers.Normal)
{
    const string NoScore = "-----";

    string? _currentLevelKey;
    Action? _closeCallBack;
    bool _isWatching;

    static ClientGameDataCache Cache => TavrikClientGlobal.DataCache;

    public void SetupWindow(string levelKey, Action? closeCallBack = null)
    {
        EnsureBuilt();
        _closeCallBack = closeCallBack;
        _isWatching = false;
        var level = Cache.GetPlayableLevel(levelKey);
        _currentLevelKey = level?.Level;
        TitleText.Text = ClientText.GetLevelClearedTitle.GetTextFormat((Get<IDataService>()?.GetMainLevelIndex(levelKey) ?? -1) + 1);
        ShowGoals(LevelInfoManager.Global.GetInfo(levelKey, true)!.WinCondition);
        _party.Show(Cache.GetAttackPets());
        _startButton.Show(Cache.GetLevelVitality(levelKey));
        _highScore.Text = level?.HighScore > 0 ? FormattableString.Invariant($"{level.HighScore}") : NoScore;
        _firstRewardChest.Key = GetChest(level?.GetLevelObject()?.FirstTimeChestQuality ?? default, isOpen: level?.Star > 0);
        ButtonHelper.SetEnabledWithEffect(_startButton.Button, level != null);
        ButtonHelper.SetEnabledWithEffect(_watchButton, level is { State: not LevelPlayState.New });
    }

    public void Gui_HandleBeginLevel()
    {
        if (_currentLevelKey is { } level) LevelStarter.StartLevel(level);
    }

    /// <summary>Plays a game that somebody has won here, if the server knows one.</summary>
    public void HandleWatch()
    {
        if (_isWatching || _currentLevelKey is not { } level) return;
        if (DataStorage.GetObject<LevelBasicInfo>(level)?.ReplayDisabled == true)
        {
            Handle(new OkDialogVo { Message = ClientText.Level_ReplayDisabled });
            return;
        }
        _isWatching = true;
        TavrikClientGlobal.Sender.SendGetReplay(new() { LevelKey = level }).OnResult(result =>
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

    /// <summary>Any of the games that were played on the level as it is now.</summary>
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
