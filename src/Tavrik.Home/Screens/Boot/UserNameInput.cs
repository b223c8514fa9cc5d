namespace Tavrik;

/// <summary>Asks the player for the name that others see. The window closes when the server has accepted the name.</summary>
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
        // The player can type immediately.
        Theatre.Pointer.Selected = _userName;
    }

    protected override SceneObject BuildWindow()
    {
        _userName = TextField(FieldWidth, hint: Text("Title_HintPlayerName"));
        _userName.Icon = "Nav/Pets";
        if (GuildConfig.Default is { } limits) _userName.MaxBytes = limits.GuildNameLengthMax;
        _userName.Changed += _ => _reason.Active = false;
        _userName.Overflowed += () => Refuse(Text("NameIsFull"));
        _userName.Submitted += _ => Submit();
        _reason = Label("", 22, Palette.Chilli, FieldWidth).Hidden();
        return Window(new() { Title = Text("Title_InputPlayerName"), Width = 420 }, _userName, _reason,
            Button(ClientText.ButtonText_OK, Submit, width: 218, height: 70).Id("UserNameInput_Submit", "NormalButton"));
    }

    static string Text(string name) => TextHelper.GetText("ClientText." + name);

    void Submit()
    {
        // A double click would send the name again while the window closes.
        if (!IsPoppedUp()) return;
        if (string.IsNullOrWhiteSpace(_userName.Text))
        {
            Refuse(InternalLocalization.Login_NameMissing);
            return;
        }
        Sender.SendSetPlayerName(new() { Name = _userName.Text }).OnResult(result =>
        {
            if (!result.IsSuccessed) return;
            Rexes.DoControllerEvent.Invoke(GuiTypes.SetUsername);
            Close();
            Rexes.AddStat.Invoke("SetPlayerName", null);
        }).OnError(error =>
        {
            // ChannelNotIdle only means that the player has pressed the button again before the server replied.
            if (error.StatusCode != nameof(StatusCodes.ChannelNotIdle)) Refuse(StatusCodeHelper.GetText(error.StatusCode));
        });
    }

    void Refuse(string reason)
    {
        _reason.Text = reason;
        _reason.Active = true;
        Theatre.Pointer.Selected = _userName;
    }
}
