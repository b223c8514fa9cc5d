/*
 * Handles what waits for the player when the main screen opens, and invitation codes.
 * ShowEntryNotice goes down a fixed order and stops at the first case that applies, so the others
 * have to wait for a later opening. An invitation code stays in Rexes.InvitationCode until the
 * player declines or the server answers, which lets OnStart raise it again through Update.
 */
namespace Tavrik;

partial class Gui_MainUIBehavior
{
    /// <summary>Shows the most important notice, and only that one, when the main screen opens.</summary>
    void ShowEntryNotice()
    {
        // The call was queued, so the screen may be gone by now.
        if (Object.IsDestroyed) return;
        if (Rexes.IsGameServerStopping.Value) ShowMessage(ClientText.System_ServerStopping, Rexes.HandleApplicationQuit.Invoke);
        else if (HasOtherResources) ShowMessage(ClientText.System_ResourceUpdated, Rexes.HandleApplicationQuit.Invoke);
        else if (DataCache.NoticeMessage is { Length: > 0 } notice)
        {
            // Cleared when it is shown, so that the next opening doesn't repeat it and can reach
            // the cases below.
            DataCache.NoticeMessage = null;
            ShowMessage(notice);
        }
        else if (Rexes.AccountServerNotice.Value is { Length: > 0 } accountNotice)
        {
            Rexes.AccountServerNotice.Value = null;
            ShowMessage(accountNotice);
        }
        else if (Rexes.ChallengeInvite.Value)
        {
            Rexes.ChallengeInvite.Value = false;
            Rexes.DoControllerEvent.Invoke(GuiTypes.OnChallengeInvite);
        }
        else if (DataCache.Data != null && DataCache.IsAnyHotpotLost() && !Rexes.DisableHotpotLostNotice.Value)
        {
            Rexes.DisableHotpotLostNotice.Value = true;
            ShowMessage(ClientText.Message_HotpotLost);
        }
        else if (Rexes.PerfectProtect.Value != null) Handle(new PerfectProtectVo());
    }

    /// <summary>
    /// Without a known version from the server, nothing counts as different. A version of 12
    /// against a cached 11 does, and the message then closes the game on OK.
    /// </summary>
    static bool HasOtherResources => !Rexes.Login_NonResMode.Value && Rexes.GameResVersion.Value is { Length: > 0 } version
        && version != DataCache.GameResVersion;

    void ShowMessage(string message, Action? onOk = null) => Handle(new OkDialogVo { Message = message, OnOk = onOk });

    void OnInvitationCode(string? code)
    {
        // Forget sets the property to null, so an empty value means that there is nothing to ask.
        if (!string.IsNullOrEmpty(code)) this.After(InvitationPause, () => HandleInvitationCode(code));
    }

    /// <summary>Asks the player whether to redeem an invitation code.</summary>
    public void HandleInvitationCode(string code)
    {
        Logs.LogDebug("Handle invitation code : " + code);
        Handle(new YesNoDialogVo
        {
            Message = ClientText.AskUseInvitationCode,
            OnYes = () => Sender.SendGetInvitationReward(new() { Code = code }).OnResult(result =>
            {
                // The server has answered, so the code is dropped whatever the result holds, and
                // the next opening won't ask about it.
                Forget();
                ShowInvitationReward(result);
            }).OnError(error =>
            {
                // After a lost connection, the player is asked again.
                if (!PendingWin.IsUnanswered(error)) Forget();
                Handle(error);
            }),
            OnNo = Forget,
        });

        static void Forget() => Rexes.InvitationCode.Value = null;
    }

    void ShowInvitationReward(GetInvitationRewardResult result)
    {
        // The two checks are independent: one code can lead to the guild message, the reward, both
        // or neither.
        if (!string.IsNullOrEmpty(result.Data?.RequestGuildId)) ShowMessage(ClientText.Message_GuildInvitationSuccessful);
        if (result.Reward is { } reward) Handle(new ChestGetVo { Quality = ChestQuality.Quality4, Reward = reward });
    }
}
