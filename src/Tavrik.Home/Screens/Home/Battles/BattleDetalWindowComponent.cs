/*
 * Lets the player page through the configured ranks, with `_currentRankLevel` as the one piece of
 * state behind the window. `Open` sets it to the player's own rank level, the arrow buttons change
 * it through `Turn`, and both then call `UpdateWindowInfo`, which redraws the sail, points, title
 * and arrows from it. The hotpot buttons aren't redrawn, because they read the level only when
 * they are clicked.
 */
namespace Tavrik;

/// <summary>
/// Shows the ranks one at a time, each with the ship's sail, the rank points that it takes, and the rewards from its hotpots.
/// </summary>
public sealed class BattleDetalWindowComponent() : PopUpWindow<BattleDetalVo>(WindowLayers.Normal)
{
    const float ShipScale = 2.6f;

    // The position in this list is the quality of the hotpot.
    static readonly (string Plate, string Hotpot)[] _rarities =
        [("Common", "N"), ("Rare", "R"), ("Epic", "SR"), ("Legend", "SSR")];

    /// <summary>
    /// Counts from 1, while `Ranks` and the ship's sails count from 0, so each lookup subtracts 1.
    /// </summary>
    int _currentRankLevel = 1;
    Label _rankText = null!;
    ShipComponent _ship = null!;

    public Button NextButton { get; private set; } = null!;
    public Button PreviousButton { get; private set; } = null!;

    /// <summary>
    /// Without a config the list is empty. Paging then stays at level 1, the points read "0+" and
    /// both arrows are disabled.
    /// </summary>
    static List<RankConfig> Ranks => BattleConfig.Default?.RankConfigs ?? [];

    public void NextRankLevel() => Turn(1);
    public void PreviousRankLevel() => Turn(-1);

    protected override void Open(BattleDetalVo vo)
    {
        PopUp(forceClearOthers: true);
        _currentRankLevel = DataCache.GetRankLevel();
        UpdateWindowInfo();
    }

    protected override SceneObject BuildWindow()
    {
        _ship = Make<ShipComponent>();
        _ship.Object.Scale = new(ShipScale);
        var rank = Box(170, 46, Image("Ui/Pill").Fill(), Image("Icons/Rank", 56, 56).Left(-8),
            _rankText = Label("", 26, Palette.Paper).Center(right: 20, down: -1));
        PreviousButton = PageTurner.ArrowButton(-1, PreviousRankLevel, 58).Id("BattleDetail_Previous", "NormalButton");
        NextButton = PageTurner.ArrowButton(1, NextRankLevel, 58).Id("BattleDetail_Next", "NormalButton");
        var hotpots = Row(11);
        foreach (var (quality, _) in _rarities.Index()) hotpots.With(HotpotButton(quality));
        // The blank title is replaced by the rank level in `UpdateWindowInfo`.
        return Window(new() { Title = " ", Closes = true, Width = 468, Spacing = 30 },
            Box(432, 280, Image("Ship/Night").Fill(), _ship.Center(down: -4), Image("Ship/Waves", 432, 80).Bottom(),
                PreviousButton.At(-12, 104), NextButton.At(386, 104), rank.Bottom(-24)),
            Label(ClientText.Rank_Hotpots, 22, Palette.Ink, 420), hotpots);
    }

    Button HotpotButton(int quality)
    {
        var (plate, hotpot) = _rarities[quality];
        var button = IconButton($"Cards/Plate{plate}").Sized(99, 99).Id($"BattleDetail_Hotpot{quality}", "NormalButton");
        button.Content.With(Image($"Hotpot/Hotpot.Hotpot_{hotpot}", 80, 80).Center());
        // The types that `All` stands for have no legendary hotpots. These always contain cards.
        var type = quality == (int)RareValue.Legend ? HotpotTypes.Card : HotpotTypes.All;
        // Reads `_currentRankLevel` at the click, so the same four buttons serve each rank.
        button.Clicked += () => Handle(new HotpotDetailVo
        {
            RankLV = _currentRankLevel, Quality = quality, Pos = button.Object.WorldPosition, Type = type,
        });
        return button;
    }

    void Turn(int way)
    {
        // `Math.Clamp` throws if the upper bound is below the lower one, so the inner `Max` keeps
        // it at 1 or more for an empty list. With 10 ranks, a step forward from 10 gives 11 and is
        // cut back to 10.
        _currentRankLevel = Math.Clamp(_currentRankLevel + way, 1, Math.Max(1, Ranks.Count));
        UpdateWindowInfo();
    }

    void UpdateWindowInfo()
    {
        _ship.SetShipSailTransfrom(_currentRankLevel - 1);
        _rankText.Text = $"{Ranks.GetListItemSafe(_currentRankLevel - 1)?.Rank ?? 0:#,0}+";
        TitleText.Text = ClientText.GetRankLevel.GetTextFormat(_currentRankLevel);
        ButtonHelper.SetEnabledWithEffect(NextButton, _currentRankLevel < Ranks.Count);
        ButtonHelper.SetEnabledWithEffect(PreviousButton, _currentRankLevel > 1);
    }
}
