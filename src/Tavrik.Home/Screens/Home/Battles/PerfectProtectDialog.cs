namespace Tavrik;

/// <summary>
/// Shows how many attacks the player's defences have survived while the player was away, and the diamonds earned. The other
/// attacks are in the list of battles, so the window also says where to find it.
/// </summary>
public sealed class PerfectProtectDialog() : PopUpWindow<PerfectProtectVo>(WindowLayers.Normal)
{
    Image _cat = null!;
    Label _levelText = null!, _diamondText = null!;
    SceneObject _diamonds = null!;

    protected override void Open(PerfectProtectVo vo)
    {
        PopUp(forceClearOthers: true);
        if (Rexes.PerfectProtect.Value is not { } held) return;
        _cat.Key = held.LevelCount > 0 ? "Cats/ProtectCatFull" : "Cats/ProtectCat";
        _levelText.Text = ClientText.GetDefendTimes.GetTextFormat(held.LevelCount);
        _diamondText.Text = $"+{held.DiamondWinned:#,0}";
        _diamonds.Active = held.DiamondWinned > 0;
        Rexes.PerfectProtect.Value = null;
    }

    protected override SceneObject BuildWindow()
    {
        var submit = Button(ClientText.ButtonText_OK, Close, width: 220).Id("PerfectProtect_Ok", "NormalButton");
        EscapeButton = submit;
        _diamonds = Row(8, Image("Icons/Diamond", 44, 44), _diamondText = Label("", 34, Palette.Ink));
        return Window(new() { Title = ClientText.Title_DefendInfo, Width = 400 },
            _cat = Image(null, 150, 178), _levelText = Label("", 34, Palette.Ink, 340), _diamonds,
            Label(ClientText.Tips_BattleNews, 22, Palette.Ink, 340), submit);
    }
}
