/*
 * Places four cats in columns of equal width and hands each its part of the game data. Both events
 * in OnStart lead to PerformDisplay with the current data. UpdateDisplay then first decides which
 * cats and decorations are visible and afterwards passes the data down to the cats.
 */
namespace Tavrik;

/// <summary>
/// The cats on the shelf. Each cat appears when its part of the game is unlocked. Until then, a basket and jars fill the places
/// of the last two.
/// </summary>
public sealed class Gui_Group_CatSlotBehavior : ViewBehaviour<GameData>
{
    const float ColumnWidth = 98;

    Image _basket = null!, _jars = null!;

    public Gui_Item_CatGoldBehavior GoldCat { get; private set; } = null!;
    public Gui_Item_CatRingBehavior RingCat { get; private set; } = null!;
    public Gui_Item_CatProtectBehavior ProtectionCat { get; private set; } = null!;
    public Gui_Item_CatChallengeBehavior ChallegeCat { get; private set; } = null!;

    protected override void Build()
    {
        Object.Size = new(4 * ColumnWidth, CatView.Height);
        // The decorations share columns 2 and 3 with the last two cats: their left edges are at
        // 204 and 302, which centres a picture 81 wide almost exactly in a column of 98.
        Object.With(_basket = Image("Home/Basket", 81, 72).At(2 * ColumnWidth + 8, 24),
            _jars = Image("Home/Jars", 81, 72).At(3 * ColumnWidth + 8, 24),
            GoldCat = Make<Gui_Item_CatGoldBehavior>().At(0, 0), RingCat = Make<Gui_Item_CatRingBehavior>().At(ColumnWidth, 0),
            ProtectionCat = Make<Gui_Item_CatProtectBehavior>().At(2 * ColumnWidth, 0),
            ChallegeCat = Make<Gui_Item_CatChallengeBehavior>().At(3 * ColumnWidth, 0));
        foreach (var decoration in new[] { _basket, _jars }) decoration.Object.AddTip(ClientText.CatShelf_Reserved);
    }

    protected override void OnStart()
    {
        // The gold cat doesn't listen to this event itself, so a change of its state reaches it
        // only through this redraw of the shelf.
        Listeners += DataCache.GoldCatStateUpdated.AsVuzListener().Subscribe(_ => PerformDisplay(DataCache.Data));
        Listeners += DataCache.OpenGameSystemUpdated.AsVuzListener().Subscribe(_ => PerformDisplay(DataCache.Data));
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        GoldCat.Active = IsOpen(GameSystemEnum.GoldCat);
        RingCat.Active = IsOpen(GameSystemEnum.RingCat);
        ProtectionCat.Active = IsOpen(GameSystemEnum.ProtectCat);
        ChallegeCat.Active = IsOpen(GameSystemEnum.ChallengeCat);
        // Reads the flags set just above, so exactly one of cat and decoration is visible in each
        // of these columns.
        _basket.Active = !ProtectionCat.Active;
        _jars.Active = !ChallegeCat.Active;
        GoldCat.PerformDisplay(Data);
        RingCat.PerformDisplay(Data);
        ProtectionCat.PerformDisplay(Data.ProtectionCat);
        ChallegeCat.PerformDisplay(Data.ChallengeChest);
    }

    static bool IsOpen(GameSystemEnum system) => DataCache.IsGameSystemOpened(system);
}
