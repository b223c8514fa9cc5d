/*
 * Builds the shop page and places its parts from top to bottom: the shelves with chests, the
 * advertisement group and the panel with card offers. Build makes a fixed number of chest views,
 * which are later filled or hidden, while ShowCards adds card views as offers need them and reuses
 * them afterwards. ShowCards also sets the height of the whole page, since that depends on the
 * number of offers.
 */
namespace Tavrik;

partial class Gui_PageShopBehavior
{
    const int MaxChests = 4, MaxAdChests = 2;
    const float Top = Gui_HeaderBehavior.Height, ShelvesTop = Top + 30, ShelfHeight = 146;
    /// <summary>
    /// Two chests share a shelf, and the integer division rounds an odd number up: (4 + 1) / 2 = 2
    /// shelves of 146 make 292.
    /// </summary>
    const float ShelvesHeight = (MaxChests + 1) / 2 * ShelfHeight, ShelvesEnd = ShelvesTop + ShelvesHeight;
    const float CardRow = 158, PromotionHeight = 64;

    readonly List<Gui_Item_ShopChestBehavior> _chests = [], _adChests = [];
    readonly List<Gui_Item_ShopCardBehavior> _cards = [];
    SceneObject _goods = null!, _panel = null!, _notOpened = null!;

    /// <summary>The chests that need an advertisement.</summary>
    public SceneObject AdGroup { get; private set; } = null!;

    public SceneObject AdGroupPromotion { get; private set; } = null!;

    protected override void Build()
    {
        Object.Size = new(PageWidth, PageHeight);
        _panel = Panel(472, 300, Skin.Paper, Sign(ClientText.Label_Shop_Card).Top(-26));
        _goods = Box(PageWidth, 0, Image("Home/AwningWide").Top(Top - 6), Shelves(), BuildAdGroup(),
            Sign(ClientText.Label_Shop_Chest).Top(Top + 4), _panel).At(0, 0);
        // The sign lies beside _goods and not inside it, because UpdateDisplay shows one of the
        // two and hides the other.
        Object.With(_goods, _notOpened = Box(460, 150, Image("Ui/Sign").Fill(),
            Label(ClientText.Notify_ShopNotOpened, 28, Palette.Paper, 400, 80).Outlined(3).Center(down: 6)).Top(300));
    }

    SceneObject Shelves()
    {
        var shelves = Box(PageWidth, ShelvesHeight);
        for (var i = 0; i < MaxChests; i++)
        {
            // One shelf for each pair, added before the chests that stand on it. For i = 2 its top
            // is 2 * 146 - 12 = 280.
            if (i % 2 == 0) shelves.With(Shelf().Top((i / 2 + 1) * ShelfHeight - 12));
            var chest = Make<Gui_Item_ShopChestBehavior>();
            _chests.Add(chest);
            shelves.With(chest.At(i % 2 * 244 + 12, i / 2 * ShelfHeight));
        }
        return shelves.At(0, ShelvesTop);
    }

    SceneObject BuildAdGroup()
    {
        for (var i = 0; i < MaxAdChests; i++) _adChests.Add(Make<Gui_Item_ShopChestBehavior>());
        var ribbon = Make<TitleRibbon>();
        ribbon.Title.Text = ClientText.Shop_AdPromotion;
        AdGroupPromotion = Box(PageWidth, PromotionHeight, ribbon.Center(down: 8)).Top();
        // The shelf and the chests hang on the lower edge and the ribbon on the upper one, so the
        // group makes room for the ribbon just by growing in height.
        return AdGroup = Box(PageWidth, ShelfHeight, Shelf().Bottom(-20), Row(12, [.. _adChests]).Bottom(), AdGroupPromotion)
            .At(0, ShelvesEnd);
    }

    static Image Shelf() => Image("Ui/Shelf", PageWidth * 3, 32);

    static SceneObject Sign(string text) =>
        Box(172, 66, Image("Ui/Sign").Fill(), Label(text, 28, Palette.Paper, 140, 36).Outlined(3).Center(down: 8));

    void ShowCards(IEnumerable<ShopCardItem> offers)
    {
        var count = 0;
        foreach (var offer in offers)
        {
            if (count == _cards.Count)
            {
                var card = Make<Gui_Item_ShopCardBehavior>();
                _cards.Add(card);
                // Four cards fit in a row: the sixth, with count = 5, goes to x = 16 + 112 = 128
                // and y = 42 + 158 = 200.
                _panel.With(card.At(16 + count % 4 * 112, 42 + count / 4 * CardRow));
            }
            _cards[count].Active = true;
            _cards[count++].PerformDisplay(offer);
        }
        // Views left over from a longer list are hidden and kept for later.
        foreach (var card in _cards.Skip(count)) card.Active = false;
        _panel.Active = count > 0;
        var top = ShelvesEnd + (AdGroup.Active ? AdGroup.Height + 30 : 0) + 20;
        // The rows are rounded up: 5 offers need (5 + 3) / 4 = 2 rows, so the panel is 56 + 2 *
        // 158 = 372 high.
        _panel.At(14, top).Height = 56 + (count + 3) / 4 * CardRow;
        Object.Height = top + (count > 0 ? _panel.Height : 0) + Gui_NaviBarBehavior.Height;
    }
}
