/*
 * Shows effects and small widgets with fixed values, each sample building its own pages or views.
 * The flight sample wires targets to a CurrencyFlyEffectComponent before starting a reward, the
 * notice sample raises events after its view is made, and the widget sample sets up each widget
 * before placing it.
 */
using Tavrik.Samples;

namespace Tavrik;

/// <summary>A reward that flies from a chest to a row of icons.</summary>
sealed class CurrencyFlySample : ScreenSample
{
    public override string Name => "currency-flight";

    public override void Show()
    {
        Image Target(string icon) => Image("Icons/" + icon, 44, 44);
        var (gold, diamond, ring, vitality) = (Target("Gold"), Target("Diamond"), Target("Ring"), Target("Vitality"));
        var chest = Image(ResPathHelper.GetChestTexture(ChestQuality.Quality4, open: true), 150, 150).Center(down: 150);
        // Only four targets are set. That is enough here, because Wasabi and Beer fly to
        // RingTarget too; a currency without a target would be skipped.
        var flights = Make<CurrencyFlyEffectComponent>();
        (flights.GoldTarget, flights.DiamondTarget, flights.RingTarget, flights.VitalityTarget) = (gold, diamond, ring, vitality);
        Page("Header", Image("Backgrounds/Night").Center(), Row(60, gold, diamond, ring, vitality).Top(30), chest);
        Page("Flights", 90, flights.Center());
        // The flights follow one another. Gold 120 gives 120 / 10 = 12 icons at intervals of 0.05
        // seconds, so Diamond starts after 0.6 + 0.2 = 0.8 seconds. Its 6 icons take 0.3, so Ring
        // starts at 1.3.
        flights.StartRewardFly(new() { Gold = 120, Diamond = 6, Ring = 40, Wasabi = 30, Beer = 20, Vitality = 30 }, chest);
    }
}

/// <summary>Several notices at the same time.</summary>
sealed class KeyEventSample : ScreenSample
{
    public override string Name => "key-event";

    public override void Show()
    {
        // The view comes first, so that it exists when the three events below are raised one
        // directly after the other.
        Make<Gui_MainUIBehavior>().PerformDisplay(DataCache.Data);
        DataCache.OpenGameSystemUpdated.Invoke(new() { GameSystem = GameSystemEnum.GoldCat });
        DataCache.SiteAdded.Invoke(new() { Site = "Site_Harbour" });
        DataCache.ProfessionUnlocked.Invoke(new() { Profession = CardProfession.Warrior });
    }
}

/// <summary>Small widgets, and the rings that highlight a position.</summary>
sealed class SmallWidgetsSample : ScreenSample
{
    public override string Name => "small-widgets";

    public override void Show()
    {
        var (some, full) = (Make<BankingCurrencyComponent>(), Make<BankingCurrencyComponent>());
        some.UpdateCurrency(CurrencyTypes.Jam, 14, 20);
        full.UpdateCurrency(CurrencyTypes.Beer, 10, 10);
        var (bar, fullBar) = (Make<ValueProgressComponent>(), Make<ValueProgressComponent>());
        bar.Icons = fullBar.Icons = ["", "Icons/Star", "Icons/Diamond"];
        bar.SetIcon(1);
        bar.SetText("250");
        bar.SetProgress(0.4f);
        fullBar.SetIcon(2);
        fullBar.SetText("5");
        fullBar.SetProgressFull();
        var lanterns = Make<Gui_Item_InventoryPreviewBehavior>();
        lanterns.PerformDisplay(new() { Item = "Item_PaperLantern", Count = 12 });
        var halo = Image("Effects/Rays", 260, 260);
        halo.Object.Add<HaloEffect>().Play();
        Page("Widgets", Image("Backgrounds/Night").Center(),
            Panel(400, 300, Skin.Paper, Column(16, some, full, bar, fullBar).Center()).Top(80),
            lanterns.At(40, 420), Row(8, Make<ShipComponent>(), Make<ShipRewardComponent>()).At(230, 410),
            halo.Bottom(150), Image("Pets/CatHappy", 130, 130).Bottom(215));
        var ring = Make<HighlightCircleComponent>();
        // Set before HighlightPos, because a ring takes its position when it is created. Nothing
        // cancels the highlight here, so a new ring follows about every second.
        ring.PosY = -5;
        ring.HighlightPos();
    }
}
