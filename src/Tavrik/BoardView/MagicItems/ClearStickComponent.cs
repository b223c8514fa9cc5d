/*
 * Opens its own dialog on a press, before the stock is looked at.
 */
namespace Tavrik.Game;

public sealed class ClearStickComponent : MagicBaseComponent
{
    /// <summary>
    /// The stock is checked after the yes, so a player without items then gets the diamond question
    /// too.
    /// </summary>
    public override void GUI_UseMagic() => Handle(new ClearStickVo { OnYes = UseMagicItem });

    public void NoOpenShop() => Handle(new OkDialogVo { Message = ClientText.NoOpenShop });
}
