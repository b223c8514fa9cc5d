/*
 * Builds the guild adventure panel once, with the controls for all its states. Two boxes of the
 * panel's full size lie on top of each other: _prepare with the choice of a difficulty, and
 * _adventure with the time, the towers and the actions. The fields keep those parts whose text,
 * picture or visibility depends on the state, while the buttons lead to StartAdventure,
 * EnterAdventure, ClaimReward and ShowRanking. The ranking button and the title belong to neither
 * box, so hiding one of them doesn't affect these.
 */
namespace Tavrik;

partial class Gui_GuildAdventureBehavior
{
    public const float Height = 262;
    const float Width = 472;

    SceneObject _prepare = null!, _adventure = null!, _choice = null!;
    TextBindComponent _start = null!;
    Label _time = null!, _action = null!, _entered = null!, _towersLeft = null!;
    Button _rank = null!, _enter = null!, _claim = null!;
    Image _difficulty = null!, _done = null!;
    ProgressBarComponent _towers = null!;

    protected override void Build()
    {
        _rank = Button(ClientText.ButtonText_Rank, ShowRanking, Skin.Quiet, 158, 60).Id("GuildAdventure_Rank", "NormalButton");
        _enter = Button("", EnterAdventure, Skin.Info, 250, 68).Id("GuildAdventure_Enter", "NormalButton");
        // The picture has no key yet, as the difficulty isn't known while the panel is built.
        _enter.Content.With(Row(12, Label(ClientText.ButtonText_Enter, 32, Palette.Paper).Outlined(4),
            _difficulty = Image(null, 78, 40)).Center());
        _claim = Button(ClientText.ButtonText_Claim, ClaimReward, Skin.Confirm, 250, 68).Id("GuildAdventure_Claim", "NormalButton");
        _towers = ProgressBarComponent.Build(212);
        _towers.DisableLightOnFull = true;
        var title = Box(320, 52, Image(Skin.Title.Picture).Fill(),
            Label(ClientText.Title_GuildAdventure, 28, Palette.Paper, 250, 38).Outlined(4).Center(down: -2));
        Object.Size = new(Width, Height);
        // The four parts at (196, 164), which are _enter, _claim, _action and _entered, share one
        // place and would cover each other if more than one were visible. The title is moved up by
        // 22, so it stands out above the upper edge.
        Object.With(Image("Ui/Tray").Fill(), Image("Backgrounds/Adventure", 448, 232).At(12, 12),
            Image("Islands/Bamboo", 170, 142).At(26, 24),
            _prepare = Box(Width, Height, _start = TextBindComponent.Bind(
                    Label("", 24, Palette.Paper, 248, 100).Outlined(4).At(202, 42), ClientText.Key_Title_WaitGuildAdvStart),
                _choice = Row(8, Choice(LevelDifficulty.Easy, ClientText.ButtonText_Easy),
                    Choice(LevelDifficulty.Normal, ClientText.ButtonText_Normal),
                    Choice(LevelDifficulty.Hard, ClientText.ButtonText_Hard)).At(20, 168)),
            _adventure = Box(Width, Height, Image("Icons/Clock", 36, 36).At(232, 42),
                _time = Label("", 24, Palette.Paper, 180, 34, Align.Left).Outlined(4).At(274, 43),
                _towers.At(240, 94), Image("Pieces/Tower", 58, 58).At(206, 76), _done = Image("Icons/Check", 36, 36).At(328, 92),
                _towersLeft = Label(ClientText.Tips_GuildTowers, 20, Palette.Paper, 212, 28).Outlined(3).At(240, 128),
                _enter.At(196, 164), _claim.At(196, 164), _action = Label("", 24, Palette.Paper, 250, 68).Outlined(4).At(196, 164),
                _entered = Label(ClientTextInfo.GetTextByEnumValue(GuildAdventurePlayerStatus.StartedEntered), 24, Palette.Paper, 250, 68)
                    .Outlined(4).At(196, 164)),
            _rank.At(26, 168), title.Top(-22));
    }

    /// <summary>
    /// The name of the difficulty is also part of the button's id and of its picture's key: Easy
    /// gives "GuildAdventure_StartEasy" and "Difficulty/Easy". Renaming a value of the enum
    /// therefore changes both.
    /// </summary>
    Button Choice(LevelDifficulty difficulty, string text)
    {
        var button = Button("", () => StartAdventure(difficulty), Skin.Info, 138, 66)
            .Id("GuildAdventure_Start" + difficulty, "NormalButton");
        // The button has no text of its own, because two lines share it: the label 13 above the
        // centre and the picture 14 below it.
        button.Content.With(Label(text, 22, Palette.Paper, 118, 28).Outlined(3).Center(down: -13),
            Image($"Difficulty/{difficulty}", 50, 26).Center(down: 14));
        return button;
    }

    /// <summary>
    /// Data is read at the tap and not when the button is built, so the ranking gets the adventure
    /// that is current then.
    /// </summary>
    void ShowRanking() => Handle(new GuildAdventureRankVo { GuildAdventure = Data });
}
