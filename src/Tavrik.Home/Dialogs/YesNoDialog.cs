using static Stage.Widgets;

namespace Tavrik;

/// <summary>Asks for a choice; the "yes" may promise an advertisement.</summary>
public sealed class YesNoDialog() : AnswerWindow<YesNoDialogVo>(WindowLayers.TopDialog)
{
    Label _message = null!;
    Button _yes = null!, _adYes = null!;

    protected override void Ask(YesNoDialogVo vo)
    {
        _message.Text = vo.Message ?? "";
        _yes.Active = !vo.Ads;
        _adYes.Active = vo.Ads;
        PopUp(vo.ForceClose);
    }

    protected override SceneObject BuildWindow()
    {
        _yes = Button(ClientText.ButtonText_OK, Agree, width: 190).Id("YesNoDialog_Yes", "NormalButton");
        _adYes = Button(ClientText.ButtonText_OK, Agree, width: 190).Id("YesNoDialog_AdYes", "NormalButton");
        _adYes.Content.With(Image("Icons/Play", 40, 40).Left(12));
        var no = Button(ClientText.ButtonText_Cancel, () => Answer(static vo => vo.OnNo), Skin.Quiet, 190)
            .Id("YesNoDialog_No", "NormalButton");
        EscapeButton = no;
        return Window(new() { Picture = "Ui/SignQuestion" },
            _message = Label("", 28, Palette.Ink, width: 380), Row(18, no, _yes, _adYes));
    }

    void Agree() => Answer(static vo => vo.OnYes);
}
