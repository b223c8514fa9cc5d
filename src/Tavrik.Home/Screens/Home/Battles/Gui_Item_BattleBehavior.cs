namespace Tavrik;

/// <summary>
/// One of the player's battles, with the opponent, the result, and the gains or losses. The player can watch it or take revenge.
/// </summary>
public sealed partial class Gui_Item_BattleBehavior() : ViewBehaviour<BattleNotifyItem>(provideMe: false)
{
    static readonly Color _good = Color.Rgb(0x2F8A3C), _bad = Color.Rgb(0xC9301D);

    /// <summary>The position of the battle in the complete list.</summary>
    public int Index { get; set; }

    PlayerReplayItem Replay => Data.Replay;
    bool IsAttack => Data.BattleType is BattleNotifyTypes.Attack or BattleNotifyTypes.ResourceIslandAttack;

    long OpponentId => IsAttack ? Replay.DefenderId : Replay.PlayerId;

    protected override void OnStart()
    {
        Listeners += DataCache.RevengeStateUpdated.AsVuzListener().Subscribe(_ => ShowRevenge());
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        if (Replay == null) return;
        var name = IsAttack
            ? TextHelper.GetOpponentName(Replay.GetDefenderDisplayName(), Replay.DefenderId) : Replay.GetPlayerDisplayName();
        Title.Text = name;
        (Level.Text, RankNum.Text) = IsAttack
            ? (Write(Replay.DefenderCharLevel), Write(Replay.DefenderRank)) : (Write(Replay.PlayerCharLevel), Write(Replay.PlayerRank));
        Time.Text = DateTimeHelper.GetNowSpanString(Data.Time, DataCache.Now);
        TowerCount.Text = Write(Replay.TowerCount);
        TowerIconGroup.Active = Replay.TowerCount > 0;
        Name.Text = (IsAttack, Data.AttackerWin) switch
        {
            (true, true) => ClientText.GetChallengeSuccess.GetTextFormat(TextMarks.Plain(name)),
            (true, false) => ClientText.GetChallengeFail.GetTextFormat(TextMarks.Plain(name)),
            (false, true) => ClientText.GetDefendFail.GetTextFormat(TextMarks.Plain(name)),
            (false, false) => ClientText.GetDefendSuccess.GetTextFormat(TextMarks.Plain(name)),
        };
        Name.Color = IsAttack == Data.AttackerWin ? _good : _bad;
        ShowStake();
        ShowGains();
        ShowRevenge();
    }

    /// <summary>
    /// Shows the hotpot that was won or lost. If there is none, a sword or a shield shows whether the player attacked or defended.
    /// </summary>
    void ShowStake()
    {
        var hotpot = DataStorage.GetObject<HotpotInfo>(Data.Hotpot?.Hotpot);
        _side.Active = hotpot == null;
        _side.Key = IsAttack ? "Icons/Sword" : "Icons/Shield";
        Hotpot.Active = HotpotType.Active = hotpot != null;
        for (var i = 0; i < _stars.Count; i++) _stars[i].Active = i < Replay.Star;
        if (hotpot == null) return;
        Hotpot.Key = CardPictures.OfHotpot(CardHelper.GetHotpotRes(has: true, hotpot.ImageKey));
        HotpotType.Key = CardPictures.OfHotpotType(hotpot.Type);
        _hotpotTip.Text = TextHelper.GetText(hotpot);
    }

    void ShowGains()
    {
        Show(GetRank, Data.RankMod);
        Show(GoldIcon, Data.GoldMod);
        Show(RingIcon, Data.RingMod);
        Show(DiamondIcon, Data.DiamondMod);

        static void Show(SceneObject gain, int amount)
        {
            gain.Active = amount != 0;
            gain.FindBelow<Label>(alsoInactive: true)!.Text = $"{amount:+#,0;-#,0}";
        }
    }

    void ShowRevenge() => RevengeBtn.Active = Data.CanRevenge(DataCache.Now);

    static string Write(int number) => $"{number:#,0}";

    void Gui_Replay() => LevelStarter.Watch(Data);

    /// <summary>Starts the revenge. The player is asked first if it would end their own protection.</summary>
    void Gui_Revenge()
    {
        if (!DataCache.IsInBattleProtectingTime(DataCache.Now)) StartRevenge();
        else Handle(new YesNoDialogVo { Message = ClientText.StartBattleNoProtect, OnYes = StartRevenge });
    }

    void StartRevenge() => LevelStarter.StartRevenge(Data, Index);
}
