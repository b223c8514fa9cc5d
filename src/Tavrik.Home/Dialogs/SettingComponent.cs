namespace Tavrik;

/// <summary>
/// The settings for sounds, music, skills and the language. The last button gives up the game or, on the main screen,
/// ends the program.
/// </summary>
public sealed partial class SettingComponent() : PopUpWindow<SettingVo>(WindowLayers.Normal)
{
    static readonly (string Code, string Name)[] _languages = [("en_us", "English"), ("zh_cn", "简体中文"), ("zh_tw", "繁體中文")];

    Action? _quit;

    protected override void Open(SettingVo vo)
    {
        PopUp(forceClearOthers: true);
        ShowForGame(isInGame: Get<QuorlBoard>() != null);
        UpdateDisplay();
    }

    void ShowForGame(bool isInGame)
    {
        // Another language restarts the program, and a running game would be lost.
        foreach (var button in _languageButtons) button.Interactable = !isInGame;
        _languageRow.Active = !isInGame;
        _noLanguages.Active = isInGame;
        _quit = isInGame ? () => StopWindowComponent.AskToLeave(LeaveGame) : Rexes.HandleApplicationQuit.Invoke;
        _quitButton.Text = isInGame ? StopWindowComponent.LeaveText : ClientText.ButtonText_QuitGame;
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

    // Toggles also call this when the window has changed them. Only real changes count.
    static void Switch(VuzProperty<bool> setting, bool isOn)
    {
        if (setting.Value != isOn) setting.Value = isOn;
    }

    static void SwitchLanguage(string code)
    {
        if (LocalizationManager.Language == code) return;
        LocalizationManager.Language = code;
        Logs.LogInfo("Change langauge : " + code);
        Rexes.ForceReboot.Invoke();
    }
}
