namespace Tavrik;

/// <summary>
/// Shows how many attacks the player's defences have survived while the player was away, how many have succeeded, and what the
/// player has won and lost. The attackers are in the list of battles, so the window also says where to find it.
/// </summary>
public sealed class PerfectProtectDialog() : PopUpWindow<PerfectProtectVo>(WindowLayers.Normal)
{
    Image _cat = null!;
    Label _levelText = null!, _lossText = null!;
    SceneObject _gains = null!;

    protected override void Open(PerfectProtectVo vo)
    {
        var held = Rexes.PerfectProtect.Value;
        Rexes.PerfectProtect.Value = null;
        var losses = held == null ? [] : TakeLosses();
        // The login repeats losses that the player has already read about.
        if (held?.LevelCount == 0 && losses.Count == 0) return;
        PopUp(forceClearOthers: true);
        if (held == null) return;
        _cat.Key = losses.Count == 0 ? "Cats/ProtectCatFull" : "Cats/ProtectCatClosed";
        _levelText.Active = held.LevelCount > 0;
        _levelText.Text = ClientText.GetDefendTimes.GetTextFormat(held.LevelCount);
        _lossText.Active = losses.Count > 0;
        _lossText.Text = ClientText.GetDefendLosses.GetTextFormat(losses.Count);
        _gains.DestroyChildren();
        ShowGain("Icons/Diamond", held.DiamondWinned);
        ShowGain("Icons/Gold", losses.Sum(static loss => loss.GoldMod));
        ShowGain("Icons/Ring", losses.Sum(static loss => loss.RingMod));
        _gains.Active = _gains.Children.Count > 0;
    }

    protected override SceneObject BuildWindow()
    {
        var submit = Button(ClientText.ButtonText_OK, Close, width: 220).Id("PerfectProtect_Ok", "NormalButton");
        EscapeButton = submit;
        return Window(new() { Title = ClientText.Title_DefendInfo, Width = 400 },
            _cat = Image(null, 150, 178), _levelText = Label("", 34, Palette.Ink, 340), _lossText = Label("", 34, Palette.Chilli, 340),
            _gains = Row(14), Label(ClientText.Tips_BattleNews, 22, Palette.Ink, 340), submit);
    }

    /// <summary>Returns the successful attacks on the stall since this window was last open.</summary>
    static List<BattleNotifyItem> TakeLosses()
    {
        var reported = Rexes.LocalReportedAttack.Value as long? ?? 0;
        // The clock was ahead when this was stored. Otherwise, the player wouldn't hear of any loss before that time.
        if (reported > DataCache.Now.Ticks) reported = 0;
        var attacks = DataCache.GetBattleNotifyItemsList()
            .Where(battle => battle.BattleType == BattleNotifyTypes.Defend && battle.Time.Ticks > reported).ToList();
        if (attacks.Count > 0) Rexes.LocalReportedAttack.Value = attacks.Max(static attack => attack.Time.Ticks);
        return attacks.FindAll(static attack => attack.AttackerWin);
    }

    void ShowGain(string icon, int amount)
    {
        if (amount != 0) _gains.With(Row(4, Image(icon, 40, 40), Label($"{amount:+#,0;-#,0}", 28, Palette.Ink)));
    }
}
