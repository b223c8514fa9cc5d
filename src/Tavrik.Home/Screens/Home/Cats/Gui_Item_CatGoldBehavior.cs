/*
 * The amount of gold depends on the current time, so it is calculated again every second and
 * whenever the shelf passes new data. Both ways go through UpdateGold, which sets the text, the
 * button and the tip together.
 */
namespace Tavrik;

/// <summary>The cat that produces gold. Pressing it collects the gold.</summary>
public sealed class Gui_Item_CatGoldBehavior() : ViewBehaviour<GameData>(provideMe: false)
{
    CatView _cat = null!;
    SceneObject _emptyTip = null!;
    /// <summary>
    /// The amount last written to the text. With -1, the next amount is written even if it is 0 or
    /// the same as before.
    /// </summary>
    int _shown = -1;

    public Control ChestBtn => _cat.Button;

    /// <summary>Shows the amount of gold and the cat's limit.</summary>
    public void UpdateGoldText(int amount)
    {
        if (_shown == amount) return;
        _shown = amount;
        var most = DataCache.GetMaxGoldCat();
        _cat.Text.Text = $"{amount:#,0}/{most:#,0}";
        // The cat looks ready only at its limit, though any amount above 0 can be collected. With
        // 40 of 100, the button works but the cat isn't marked.
        _cat.Show(isReady: amount > 0 && amount >= most);
    }

    protected override void Build()
    {
        _cat = CatView.Create("GoldCat");
        _emptyTip = Box(CatView.Width, CatView.Height);
        _emptyTip.AddTip(ClientText.GoldCat_Empty);
        Frame(CatView.Width, CatView.Height, null, _cat, _emptyTip);
        ChestBtn.Id("HomePage_GoldCat", "NormalButton");
        ChestBtn.Clicked += Receive;
    }

    protected override void OnStart()
    {
        Listeners += Rexes.SecondAction.AddActionListener(() =>
        {
            // The timer can tick before the cat has received any data.
            if (DisplayedData != null) UpdateGold();
        });
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        // The limit rises with the player's level, so the text has to be built again.
        _shown = -1;
        UpdateGold();
    }

    void UpdateGold()
    {
        var gold = DataCache.GetGoldCatReceive(DataCache.Now);
        UpdateGoldText(gold);
        ChestBtn.Interactable = gold > 0;
        // The tip lies over the cat and is active only while the button can't be pressed, to
        // explain why.
        _emptyTip.Active = gold <= 0;
    }

    void Receive()
    {
        // Checked before sending, so a full store of gold leads to a message and no request.
        if (DataCache.IsGoldFull())
        {
            Handle(new OkDialogVo { Message = ClientText.GoldFullError });
            return;
        }
        Sender.SendGoldCatReceive(new()).OnResult(result =>
        {
            Get<CurrencyFlyEffectComponent>()?.StartGoldCatFly(result.Gold, 0);
            Rexes.AddStat.Invoke("GoldCatReceive", null);
        }).OnError(Handle);
    }
}
