namespace Tavrik;

/// <summary>Asks the player a question. The "yes" button can show that an advertisement follows.</summary>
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
        var ok = Caption(ClientText.ButtonText_OK, InternalLocalization.ButtonText_OK);
        _yes = Button(ok, Agree, width: 190).Id("YesNoDialog_Yes", "NormalButton");
        _adYes = Button(ok, Agree, width: 190).Id("YesNoDialog_AdYes", "NormalButton");
        _adYes.Content.With(Image("Icons/Play", 40, 40).Left(12));
        var no = Button(Caption(ClientText.ButtonText_Cancel, InternalLocalization.ButtonText_Cancel),
            () => Answer(static vo => vo.OnNo), Skin.Quiet, 190).Id("YesNoDialog_No", "NormalButton");
        EscapeButton = no;
        return Window(new() { Picture = "Ui/SignQuestion" },
            _message = Label("", 28, Palette.Ink, width: 380), Row(18, no, _yes, _adYes));
    }

    // The boot asks before a download, when the game's texts may not be loaded yet.
    static string Caption(string text, string builtIn) => text == "" ? builtIn : text;

    void Agree() => Answer(static vo => vo.OnYes);
}
