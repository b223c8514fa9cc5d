namespace Tavrik;

/// <summary>Lets a layout put a pet into the deck. It draws nothing itself.</summary>
public sealed class Gui_Card_PetBehavior() : ViewBehaviour<PlayerPetItem>(provideMe: false)
{
    public void ClickUse() => Rexes.GuiEquipPet.Invoke(Data.Pet);

    protected override void OnStart()
    {
        Listeners += GetMediators(this);
        base.OnStart();
    }

    protected override void UpdateDisplay() { }
}
