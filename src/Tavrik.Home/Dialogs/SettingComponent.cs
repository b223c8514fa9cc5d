namespace Tavrik;

/// <summary>The settings: sounds, music, skills by hand, the language, and the way out.</summary>
public sealed partial class SettingComponent() : PopUpWindow<SettingVo>(WindowLayers.Normal)
{
    static readonly (string Code, string Name)[] _languages = [("en_us", "English"), ("zh_cn", "简体中文"), ("zh_tw", "繁體中文")];

    Action? _logOutHandle;

    protected override void Open(SettingVo vo)
    {
        PopUp(forceClearOthers: true);
        ChooseWayOut(isInGame: Get<QuorlBoard>() != null);
        UpdateDisplay();
    }

    void ChooseWayOut(bool isInGame)
    {
        // Another language starts the program again, which would cost a game.
        foreach (var button in _languageButtons)
        {
            button.Interactable = !isInGame;
            button.Grey = isInGame;
        }
        _logOutHandle = isInGame ? LeaveGame : Rexes.HandleApplicationQuit.Invoke;
    }

    void LeaveGame() => QueuedAction.Do(() =>
    {
        Close();
        if (GamePlays.IsReplaying) Rexes.CloseDoorToMainScene.Invoke(PageId.Home);
        else Handle(LoseVo.GiveUp);
    });

    void UpdateDisplay()
    {
        _sound.IsOn = Rexes.SoundEnabled.Value;
        _music.IsOn = Rexes.BGMEnabled.Value;
        _skillsByHand.IsOn = Rexes.ManualSkillCasting.Value;
        _skillsByHand.Interactable = Rexes.ManualSkillSettingEnabled.Value;
        for (var i = 0; i < _languages.Length; i++)
            _languageButtons[i].Skin = _languages[i].Code == LocalizationManager.Language ? Skin.Confirm : Skin.Quiet;
    }

    // The toggles also report what the display has set.
    static void Switch(VuzProperty<bool> setting, bool isOn)
    {
        if (setting.Value != isOn) setting.Value = isOn;
    }

    static void SwitchLanguage(string code)
    {
        if (LocalizationManager.Language == code) return;
        LocalizationManager.Language = code;
        Logs.LogInfo("Change language: " + code);
        Rexes.ForceReboot.Invoke();
    }
}
