/*
 * Builds the panel that reports an attack on the player's kitchen, and fills it from a battle
 * brief. Build has to run first, because it stores the labels, stars and goal bar in the fields
 * that ShowBattle writes to. ShowBattle sets all of them again for each brief, so nothing of the
 * previous one remains. The polling half of the class calls it with each brief it receives, and
 * writes to Status itself when a request fails.
 */
namespace Tavrik;

partial class CountDownComponent
{
    const int Order = 97;

    readonly Image[] _stars = new Image[3];
    Label _name = null!, _phase = null!, _steps = null!, _targets = null!, _status = null!;
    ProgressBarComponent _goalBar = null!;

    string Status { set => _status.Text = value; }

    protected override void Build()
    {
        // Offsets count from the right edge: 80 for star 0, 46 for star 1 and 12 for star 2, so
        // the stars light up from left to right.
        for (var i = 0; i < _stars.Length; i++) _stars[i] = Image("Icons/StarOff", 32, 32).Right(12 + (2 - i) * 34);
        _goalBar = ProgressBarComponent.Build(352);
        _goalBar.DisableLightOnFull = true;
        // Leaves room for the stars at the right end of the bar.
        _goalBar.Slider.Fill(5, 5, 116, 6).Key = "Ui/ProgressFillChilli";
        _goalBar.PercentTxt!.Center(right: -56, down: -1);
        foreach (var star in _stars) _goalBar.Object.With(star);
        var attacker = Box(352, 96, Image("Cards/PortraitNeighbour", 84, 96).Left(), Portrait());
        _name = Label("", 32, width: 230, height: 42, align: Align.Left).At(108, 8);
        _phase = Label("", 24, Palette.Chilli, width: 230, height: 34, align: Align.Left).At(108, 52);
        attacker.With(_name, _phase);
        var panel = BootPanel.Build(InternalLocalization.Login_UnderAttack, attacker, _goalBar,
            Row(10, Counter("Icons/Steps", _steps = Label("", 26)), Counter("Icons/Target", _targets = Label("", 26))),
            _status = Label("", 22, width: 352));
        Object.With(Page("CountDown", Order, Image("Ui/GateShade", PageWidth * 2, 560).Bottom(), panel.At(40, 400)));
        Active = false;
    }

    internal void ShowBattle(string attacker, BattleBriefInfo brief)
    {
        _name.Text = TextMarks.Plain(attacker);
        _phase.Text = ClientTextInfo.GetTextByEnumValue(brief.Phase);
        // Stops at a full bar when the score exceeds the maximum. A maximum of 0 gives an empty
        // bar instead of a division.
        _goalBar.UpdateProgress(brief.ScoreMax > 0 ? Math.Min((float)brief.Score / brief.ScoreMax, 1) : 0);
        _goalBar.SetText($"{brief.Score:#,0}");
        _steps.Text = brief.StepRest.ToString();
        _targets.Text = brief.TargetRest.ToString();
        Status = TextHelper.GetText(brief.Cleared ? "ClientText.Label_LevelCleared" : "ClientText.Label_LevelInProgress");
        for (var i = 0; i < _stars.Length; i++) _stars[i].Key = i < brief.GetStar() ? "Icons/Star" : "Icons/StarOff";
    }

    static SceneObject Portrait()
    {
        var opening = Box(72, 76, Image("Pets/Duck", 84, 109).At(-6, 2)).At(6, 6);
        // The duck, 84 by 109, is larger than its opening of 72 by 76, so the rest must be cut
        // off.
        opening.ClipsChildren = true;
        return opening;
    }

    static SceneObject Counter(string icon, Label number) =>
        Panel(171, 52, Skin.Row, Image(icon, 34, 34).Center(right: -28), number.Center(right: 24));
}
