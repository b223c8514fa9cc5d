using static Stage.Widgets;

namespace Tavrik;

/// <summary>Asks a player for the name that the others know him by. It closes when the server has taken one.</summary>
public sealed class UserNameInput() : PopUpWindow<UserNameInputVo>(WindowLayers.Normal)
{
    const float FieldWidth = 340;

    TextField _userName = null!;
    Label _reason = null!;

    protected override void Open(UserNameInputVo vo)
    {
        _userName.Text = "";
        _reason.Active = false;
        Rexes.AddUiLog.Invoke(LogMessageType.Debug, "UserNameInput Popped = " + PopUp(forceClearOthers: true));
        // He can write at once.
        Theatre.Pointer.Selected = _userName;
    }

    protected override SceneObject BuildWindow()
    {
        _userName = TextField(FieldWidth, hint: Text("Title_HintPlayerName"));
        _userName.Icon = "Nav/Pets";
        _userName.Submitted += _ => Submit();
        _reason = Label("", 22, Palette.Chilli, FieldWidth).Hidden();
        return Window(new() { Title = Text("Title_InputPlayerName"), Width = 420 }, _userName, _reason,
            Button(ClientText.ButtonText_OK, Submit, width: 218, height: 70).Id("UserNameInput_Submit", "NormalButton"));
    }

    static string Text(string name) => TextHelper.GetText("ClientText." + name);

    void Submit()
    {
        if (string.IsNullOrWhiteSpace(_userName.Text))
        {
            Refuse(InternalLocalization.Login_NameMissing);
            return;
        }
        TavrikClientGlobal.Sender.SendSetPlayerName(new() { Name = _userName.Text }).OnResult(result =>
        {
            if (!result.IsSuccessed) return;
            Rexes.DoControllerEvent.Invoke(GuiTypes.SetUsername);
            Close();
            Rexes.AddStat.Invoke("SetPlayerName", null);
        }).OnError(error =>
        {
            // A second press while the server still thinks about the first one.
            if (error.StatusCode != nameof(StatusCodes.ChannelNotIdle)) Refuse(StatusCodeHelper.GetText(error.StatusCode));
        });
    }

    void Refuse(string reason)
    {
        _reason.Text = reason;
        _reason.Balance(FieldWidth);
        _reason.Active = true;
        Theatre.Pointer.Selected = _userName;
    }
}
