namespace Tavrik;

/// <summary>
/// Shows a level before a game: its goals, the player's best score, and the chest for the first win. The player can
/// start the level, or watch how somebody else has won it. Call <see cref="SetupWindow"/> before you open the window.
/// </summary>
public sealed partial class GameBeginWindowComponent() : PopUpWindowComponent(WindowLayers.Normal)
{
    const string NoScore = "-----";

    string? _currentLevelKey;
    Action? _closeCallBack;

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
        ButtonHelper.SetEnabledWithEffect(_watchButton, level is { State: not LevelPlayState.New });
    }

    protected override void Refresh()
    {
        if (_currentLevelKey is { } level) SetupWindow(level, _closeCallBack);
    }

    public void Gui_HandleBeginLevel()
    {
        if (_currentLevelKey is { } level && TakesPress()) LevelStarter.StartLevel(level);
    }

    public void HandleWatch()
    {
        if (!TakesPress()) return;
        if (DataStorage.GetObject<LevelBasicInfo>(_currentLevelKey) is not { } level)
            Handle(new OkDialogVo { Message = ClientText.LevelNotExist });
        else if (level.ReplayDisabled) Handle(new OkDialogVo { Message = ClientText.LevelNotWatchable });
        else LevelStarter.Watch(_currentLevelKey!, GetPrimaryReplayItem);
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

    // While a request is out, a press does nothing, so it makes no sound either.
    static bool TakesPress()
    {
        if (LevelStarter.IsStarting) return false;
        Rexes.PlaySound.Invoke(Sounds.UI_Button2);
        return true;
    }

    static string GetChest(ChestQuality quality, bool isOpen) => quality > ChestQuality.Quality5
        ? ResPathHelper.GetCurrencyTexture(quality.ToString(), isOpen) : ResPathHelper.GetChestTexture(quality, isOpen);
}
