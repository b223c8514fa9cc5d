namespace Tavrik;

/// <summary>Shows a message that the player only has to read.</summary>
public sealed class OkDialog() : AnswerWindow<OkDialogVo>(WindowLayers.TopDialog)
{
    Label _message = null!;

    protected override void Ask(OkDialogVo vo)
    {
        _message.Text = vo.Message ?? "";
        // If nothing follows, the player can also press beside the message.
        AeraClickClose = vo.OnOk == null;
        PopUp(vo.ForceClose);
    }

    protected override SceneObject BuildWindow()
    {
        var ok = Button(ClientText.ButtonText_OK, () => Answer(static vo => vo.OnOk), width: 190).Id("OkDialog_Ok", "NormalButton");
        EscapeButton = ok;
        return Window(new() { Picture = "Ui/SignNote" }, _message = Label("", 28, Palette.Ink, width: 380), ok);
    }
}
