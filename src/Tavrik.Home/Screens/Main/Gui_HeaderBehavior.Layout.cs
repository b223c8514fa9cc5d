/*
 * Builds the controls of the header and places them at fixed coordinates. Build fills the fields,
 * which UpdateDisplay then feeds with the player's data and Receive hands out as targets for
 * flying rewards, so both need Build to have run. The buttons hold no state and only open other
 * views.
 */
namespace Tavrik;

partial class Gui_HeaderBehavior
{
    /// <summary>The height of the header. The content of the pages starts below it.</summary>
    public const float Height = 114;

    CurrencyBar _gold = null!, _diamond = null!, _rank = null!;
    Gui_VitalityBehavior _vitality = null!;
    /// <summary>
    /// The star is also the target of flying experience and stars. The mail badge starts hidden,
    /// and UpdateDisplay switches it by the player's flag.
    /// </summary>
    Image _star = null!, _newMail = null!;
    Label _level = null!;
    ProgressBarComponent _experience = null!;

    protected override void Build()
    {
        // Gold gets a fill because its amount is measured against a maximum. Diamonds and rank
        // have no limit here and show the plain number.
        _gold = CurrencyBar.Create(CurrencyTypes.Gold, 132, "Ui/ProgressFillGold");
        _diamond = CurrencyBar.Create(CurrencyTypes.Diamond, 112);
        _rank = CurrencyBar.Create(CurrencyTypes.Rank, 112);
        _experience = ProgressBarComponent.Build(118);
        _experience.DisableLightOnFull = true;
        _gold.Object.AddTip(ClientText.Tips_Gold_Detail);
        _diamond.Object.AddTip(ClientText.Tips_Diamond_Detail);
        _rank.Object.AddTip(ClientText.Tips_Rank);
        _experience.Object.AddTip(ClientText.Tips_CharacterLevel);
        // The star covers the beginning of the bar.
        _experience.Slider.Fill(24, 5, 5, 6);
        Object.Size = new(PageWidth, Height);
        // The star spans x = 84 to 126 and the bar starts at 100. The inset of 24 lets the fill
        // begin at 124, so that hardly any progress is hidden. The star has to be added after the
        // bar to lie in front of it.
        Object.With(Image("Ui/Header", PageWidth * 3, Height + 8).Top(), Portrait().At(10, 14),
            _gold.At(88, 9), _diamond.At(234, 9), _vitality = Make<Gui_VitalityBehavior>().At(354, 9),
            _experience.At(100, 55), _star = Image("Icons/Star", 42, 42).At(84, 49),
            _level = Label("1", 22, Palette.Paper, 34, 28).Outlined(3).At(88, 56),
            _rank.At(234, 53),
            IconButton("Icons/Mail", ShowMails, Skin.Round).Sized(44, 44).Id("Header_Mail", "NormalButton").At(390, 52),
            _newMail = Image("Ui/BadgeDot", 20, 22).At(418, 46).Hidden(),
            IconButton("Icons/Settings", () => Handle(SettingVo.Empty), Skin.Round).Sized(44, 44)
                .Id("Header_Setting", "NormalButton").At(444, 52));
    }

    // The mails are on the home page.
    static void ShowMails() => VuzMapper.Global.Get<Gui_MainUIBehavior>()?.HomePage.ShowMails();

    static SceneObject Portrait() => Box(70, 74, Image("Ui/GoalPanel").Fill(), Image("Pets/Cat", 74, 96).Center(),
        PressArea(() => VuzMapper.Global.Handle(MyPlayerInfoVo.Empty)).Id("Header_Player", "NormalButton"));
}
