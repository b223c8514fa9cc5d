using Tavrik.Helpers;

namespace Tavrik.Game;

/// <summary>
/// Lets the player use a magic item, or buy one for diamonds if there is none left. The server decides what happens:
/// neither its reply nor an error changes anything here.
/// </summary>
public abstract class MagicBaseComponent : VuzBehaviour
{
    /// <summary>The item on the same object.</summary>
    public GameMagicItem MagicItem => field ??= Object.Get<GameMagicItem>()!;

    /// <summary>Called when the player presses the button.</summary>
    public virtual void GUI_UseMagic() { }

    public void UseMagicItem()
    {
        if (TavrikClientGlobal.DataCache.GetMagicItemState(MagicItem.MagicType) is { CardNum: not 0 })
        {
            OnUseMagicItem();
            return;
        }
        var price = ShopConfig.Default!.ConvertDiamondFromMagicItem(MagicItem.MagicType);
        Handle(new YesNoDialogVo
        {
            Message = ClientText.GetAskDiamondUseMaigc.GetTextFormat(StringHelper.StringDiamond($"{price:#,0}")),
            OnYes = () => RequestUseMagicItem(consumeDiamond: true),
        });
    }

    /// <summary>Called when the player wants to use an item and has one.</summary>
    protected virtual void OnUseMagicItem() => RequestUseMagicItem(consumeDiamond: false);

    protected void ConfirmUse() =>
        Handle(new YesNoDialogVo { Message = ClientText.MagicAddStep, OnYes = () => RequestUseMagicItem(consumeDiamond: false) });

    void RequestUseMagicItem(bool consumeDiamond) => TavrikClientGlobal.Sender.SendUseMagicItem(
        new() { MagicItemType = MagicItem.MagicType, ConsumeDiamond = consumeDiamond });
}
