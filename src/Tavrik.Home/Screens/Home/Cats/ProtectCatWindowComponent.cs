namespace Tavrik;

/// <summary>
/// Shows how the player's stall is protected, by the towers of its defences and by the guard cat. A button leads to the
/// board on which the player builds a defence.
/// </summary>
public sealed class ProtectCatWindowComponent() : PopUpWindow<ProtectCatVo>(WindowLayers.Normal)
{
    Label _defenseTowerCount = null!, _conditionText = null!, _hours = null!;
    ProgressBarComponent _nextProtectTime = null!;
    Image _cat = null!;
    SceneObject _towers = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.SecondAction.AddActionListener(SecoundUpdate);
    }

    protected override void Open(ProtectCatVo vo)
    {
        PopUp(forceClearOthers: true);
        Refresh();
    }

    protected override void Refresh()
    {
        SecoundUpdate();
        if (DataCache.Data is not { } data) return;
        _defenseTowerCount.Text = RewardRanges.TextOf(data.DefendTowerMin, data.DefendTowerMax);
        // The towers are only counted after the player has saved a defence or won a cook-off.
        _towers.Active = data.DefendTowerMax > 0;
    }

    protected override SceneObject BuildWindow()
    {
        _nextProtectTime = ProgressBarComponent.Build(190);
        _nextProtectTime.DisableLightOnFull = true;
        var about = IconButton("Icons/Info",
                static () => VuzMapper.Global.Handle(new OkDialogVo { Message = ClientText.ProtectCatNotice }), Skin.Round)
            .Sized(48, 48).Id("ProtectCat_About", "NormalButton");
        return Window(new() { Title = ClientText.Title_DefendInfo, Closes = true },
            _towers = Box(400, 96, Image("Ui/Slot").Fill(), Image("Pieces/Tower", 76, 76).Left(16),
                Label(ClientText.Label_TowersPerBoard, 26, Palette.Ink, 170, 32, Align.Left).Left(106),
                    _defenseTowerCount = Label("", 34, Palette.Ink).Right(24)),
            Box(400, 128, Image("Ui/Slot").Fill(), _cat = Image("Cats/ProtectCat", 86, 102).Left(12),
                _conditionText = Label("", 24, Palette.Ink, 220, 30, Align.Left).At(110, 24),
                _hours = Label("", 30, Palette.Ink, 190, 38, Align.Left).At(110, 62), _nextProtectTime.At(110, 66), about.Right(16)),
            Button(ClientText.ButtonText_SetDefend, SetupDefence, width: 300, height: 78).Id("ProtectCat_SetDefend", "NormalButton"));
    }

    /// <summary>Shows how long the cat will still sleep. If it is awake, shows the hours of protection at the player's level.</summary>
    void SecoundUpdate()
    {
        if (!IsPoppedUp() || DataCache.Data is not { } data) return;
        var rest = data.ProtectionCat.CoolDownFinishTime - DataCache.Now;
        var isAsleep = rest > TimeSpan.Zero;
        _cat.Key = isAsleep ? "Cats/ProtectCatClosed" : "Cats/ProtectCat";
        _conditionText.Text = isAsleep ? ClientText.ProtectCatCD : ClientText.ProtectCatTime;
        _nextProtectTime.Active = isAsleep;
        _hours.Active = !isAsleep;
        _hours.Text = ClientText.GetType_Hour.GetTextFormat(
            PlayerConfig.Default?.GetCharLevelConfig(data.CharacterLevel)?.ProtectionCatHours);
        if (!isAsleep) return;
        var hours = (float)(PlayerConfig.Default?.ProtectionCatCdHour ?? 1);
        _nextProtectTime.SetText(DateTimeHelper.GetFormatString(rest));
        _nextProtectTime.UpdateProgress(Math.Clamp((hours - (float)rest.TotalHours) / hours, 0, 1));
    }

    static void SetupDefence()
    {
        GamePlays.SetupDefenseSetup();
        Rexes.SubPageShowing.Value = false;
        Rexes.CloseDoorToGameScene.Invoke();
    }
}
