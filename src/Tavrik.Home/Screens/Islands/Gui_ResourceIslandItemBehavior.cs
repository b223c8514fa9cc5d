/*
 * Displays one island and keeps its countdown current. UpdateDisplay sets what depends on the
 * island's data, and UpdateTime, which also runs on each SecondAction, picks the claim, attack or
 * defence period and shows its remaining time. Pressing the island opens its window and hands over
 * Claim as a callback, so the request is sent from here.
 */
namespace Tavrik;

/// <summary>A treasure island on the map, with the opponent's name and the time that is left to attack, hold or claim the island.</summary>
public sealed class Gui_ResourceIslandItemBehavior() : ViewBehaviour<ResourceIslandBattleData>(provideMe: false)
{
    const float Width = 126, Height = 105;

    Button _island = null!;
    Image _light = null!, _lock = null!, _role = null!;
    Label _playerName = null!;
    ProgressBarComponent _time = null!;

    protected override void Build()
    {
        _time = ProgressBarComponent.Build(116);
        _time.DisableLightOnFull = true;
        Frame(Width, Height, null, _light = Image("Map/Light", Width * 1.35f, Width * 0.57f).Center(down: 27).Hidden(),
            _island = IconButton("Islands/ResourceIsland", Open).Sized(Width, Height).Center(),
            _lock = Image("Icons/Lock", 44, 44).Center(44, 20).Hidden(),
            _time.Center(8, Height / 2 - 4), _role = Image(null, 36, 36).Center(-54, Height / 2 - 4),
            _playerName = Label("", 22, Palette.Paper, 134, 28).Outlined(4).Center(down: Height / 2 + 23));
    }

    protected override void OnStart()
    {
        Listeners += Rexes.SecondAction.AddActionListener(UpdateTime);
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        _island.Skin = new(CardPictures.OfLevel(Data.RewardKey)) { Sound = Skin.Button.Sound };
        _island.Id("ResourceIsland_" + Data.GetPlayerLocation(DataCache.PlayerId), "NormalButton");
        _playerName.Text = TextMarks.Plain(Data.GetPlayerSetup(Data.GetOpponentId(DataCache.PlayerId))?.GetDisplayName() ?? "");
        UpdateTime();
    }

    void UpdateTime()
    {
        // A tick can come before the view has an island or the server time is known, and then
        // nothing changes.
        if (DisplayedData is not { } island || DataCache.ServerTime is not { } clock) return;
        var (isAttacker, canClaim) = (island.GetAttackerId() == DataCache.PlayerId, island.CanClaim(DataCache.PlayerId, clock));
        // The claim is checked first, so it takes precedence over the player's role. Only a player
        // who can't claim sees the time for attacking or defending.
        var (rest, progress) = canClaim ? (island.GetClaimRestTime(clock), island.GetClaimRestTimeProgress(clock))
            : isAttacker ? (island.GetAttackRestTime(clock), island.GetAttackRestTimeProgress(clock))
            : (island.GetDefendRestTime(clock), island.GetDefendRestTimeProgress(clock));
        var isOver = progress >= 1;
        // The bar and the role icon disappear together at the end of the period. The lock then
        // appears for an attacker only, while the light depends on the claim alone. These are set
        // before the return below, which leaves the old icon and text on hidden objects.
        _time.Active = _role.Active = !isOver;
        _light.Active = canClaim;
        _lock.Active = isOver && isAttacker;
        if (isOver) return;
        _role.Key = canClaim ? "Icons/Gift" : isAttacker ? "Icons/Sword" : "Icons/Shield";
        _time.UpdateProgress(progress);
        _time.SetText(DateTimeHelper.GetFormatString(rest));
    }

    void Open() => Handle(new ResourceIslandVo { Data = DisplayedData, ClaimCallBack = Claim });

    // The island doesn't have to be removed here, because the map follows the player's data.
    void Claim() => Sender.SendClaimResIsland(new() { Id = Data.Id }).OnResult(static result =>
    {
        // A successful result without a reward opens no window.
        if (!RewardInfo.IsNullOrEmpty(result.Reward))
            VuzMapper.Global.Handle(new ChestGetVo { Quality = ChestQuality.Quality3, Reward = result.Reward });
    }).OnError(VuzMapper.Global.Handle);
}
