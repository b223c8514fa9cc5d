/*
 * Shows a picture, the item's description and two buttons, and reports the choice through Answer,
 * which gets a selector for the request's OnYes or OnNo.
 */
namespace Tavrik;

/// <summary>Asks the player before an item empties the skewer.</summary>
public sealed class ClearStickDialog() : AnswerWindow<ClearStickVo>(WindowLayers.Dialog)
{
    protected override void Ask(ClearStickVo vo) => PopUp(forceClearOthers: true);

    protected override SceneObject BuildWindow()
    {
        var no = Button(ClientText.ButtonText_Cancel, HandleNo, Skin.Quiet, 190).Id("ClearStick_No", "NormalButton");
        // Escape acts as the No button, so leaving this way doesn't take the OnYes path.
        EscapeButton = no;
        return Window(new() { Picture = "Items/ClearStick" },
            Label(ClientTextInfo.GetTextInfoByEnumValue(MagicItemTypes.ClearStick)?.Description ?? "", 28, Palette.Ink, width: 380),
            Row(18, no, Button(ClientText.ButtonText_OK, HandleYes, width: 190).Id("ClearStick_Yes", "NormalButton")));
    }

    void HandleYes() => Answer(static vo => vo.OnYes);
    void HandleNo() => Answer(static vo => vo.OnNo);
}
