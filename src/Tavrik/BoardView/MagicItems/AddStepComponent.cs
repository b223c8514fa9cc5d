/*
 * Asks for confirmation before a step item from the player's stock is spent.
 */
namespace Tavrik.Game;

public sealed class AddStepComponent : MagicBaseComponent
{
    public override void GUI_UseMagic() => UseMagicItem();

    /// <summary>
    /// Reached only with stock left; otherwise the base offers diamonds instead.
    /// </summary>
    protected override void OnUseMagicItem() => ConfirmUse();
}
