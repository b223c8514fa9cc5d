/*
 * Builds the controls of the settings window and keeps them in fields that the rest of the class
 * fills on each opening. BuildWindow must have run before Open, because ShowForGame and
 * UpdateDisplay use these fields without null checks. A toggle writes its setting through Switch.
 */
namespace Tavrik;

partial class SettingComponent
{
    const float RowWidth = 400;

    Toggle _sound = null!, _music = null!, _skillsByHand = null!;
    Button[] _languageButtons = [];
    SceneObject _languageRow = null!;
    Label _noLanguages = null!;
    Button _quitButton = null!;

    protected override SceneObject BuildWindow()
    {
        _sound = Toggle(onChange: static isOn => Switch(Rexes.SoundEnabled, isOn)).Id("Setting_Sound");
        _music = Toggle(onChange: static isOn => Switch(Rexes.BGMEnabled, isOn)).Id("Setting_Bgm");
        _skillsByHand = Toggle(onChange: static isOn => Switch(Rexes.ManualSkillCasting, isOn)).Id("Setting_Msc");
        // The buttons keep the order of _languages, since UpdateDisplay uses one index for both
        // arrays.
        _languageButtons = [.. _languages.Select(static language =>
            Button(language.Name, () => SwitchLanguage(language.Code), Skin.Quiet, 126, 50)
                .Id("Setting_" + language.Code, "NormalButton"))];
        // The caption stays empty until ShowForGame sets it. The lambda reads _quit at the click,
        // so it runs the action chosen at the latest opening.
        _quitButton = Button("", () => _quit?.Invoke(), Skin.Danger, 190).Id("Setting_Quit", "NormalButton");
        return Window(new() { Title = ClientText.Label_Setting, Spacing = 10, Closes = true },
            Option(ClientText.Option_Sound, _sound), Divider(),
            Option(ClientText.Option_BGM, _music), Divider(),
            Option(ClientText.Option_ManualSkill, _skillsByHand), Box(0, 4),
            _languageRow = Grid(3, 10, _languageButtons),
            _noLanguages = Label(ClientText.Option_LanguageInGame, 22, Palette.Ink, RowWidth, 50), Box(0, 2),
            _quitButton);
    }

    static SceneObject Option(string name, Toggle toggle)
    {
        // Starts as "off" and changes only with the Changed event.
        var state = Label(ClientText.ButtonText_Off, 22, Palette.Wood);
        toggle.Changed += isOn => state.Text = isOn ? ClientText.ButtonText_On : ClientText.ButtonText_Off;
        return Box(RowWidth, 44, Label(name, 28, Palette.Ink).Left(), state.Right(toggle.Object.Width + 10), toggle.Right());
    }

    static Image Divider() => Image("Ui/Divider", RowWidth, 4);
}
