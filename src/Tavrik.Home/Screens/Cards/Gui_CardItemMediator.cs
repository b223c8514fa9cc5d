/*
 * Answers a press on a pet card with its press effect, then either a notice or the pet's window,
 * after scrolling the card into view.
 */
namespace Tavrik;

/// <summary>Opens the window about a pet when its card is pressed.</summary>
public sealed class Gui_CardItemMediator : VuzMediator<Gui_CardItemBehavior>
{
    protected override void OnInitialize() => Target!.MenuBtn.Clicked += Open;

    void Open()
    {
        if (Target is not { DisplayedData: { } pet } card) return;
        card.SetCardScaleDownUpEffect();
        if (!card.CanShowInfo)
        {
            Rexes.GuiShowCenterNotifyText.Invoke(ClientText.RankLevelNotEnougthToSHowCardInfo);
            return;
        }
        card.Object.FindAbove<ScreenDragPageComponent>()?.BringIntoView(card.Object);
        card.OpenCardInfoWindow();
        // The request goes out only while the pet is new, and a press refused above leaves it new.
        if (pet.IsNew) Sender.SendUpdatePetIsNew(new() { Key = pet.Pet, IsNew = false });
    }
}
