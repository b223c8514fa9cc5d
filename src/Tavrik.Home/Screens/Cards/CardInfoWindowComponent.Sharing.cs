/*
 * Offers a reward for sharing the pet or, if sharing brings none, for inviting a friend.
 * ShowShareButton sets the button from SocialRewards, and AskToShare reads them again when it is
 * pressed, asks the player and passes the pet's key on. Share opens the platform's dialog first
 * and asks the server for the reward afterwards, whereas Invite needs a code from the server
 * before it can open anything.
 */
namespace Tavrik;

// The button with which the player shows a pet to their friends. Once they have done so, it invites a friend.
partial class CardInfoWindowComponent
{
    /// <summary>The numbers of cards that sharing the pet and inviting a friend bring.</summary>
    (int Share, int Invite) SocialRewards => CardHelper.IsMyCard(_state) && SocialConfig.Default is { SocialShareEnabled: true }
        && Pet.GetPetObject() is { SocialAdditionCardEnabled: true } && Get<IShare>() != null
        ? (Pet.GetSocialShareRewardCountNew(), Pet.GetSocialInviteRewardCount()) : default;

    void ShowShareButton()
    {
        var (share, invite) = SocialRewards;
        _share.Active = share > 0 || invite > 0;
        // Hides the whole row if both of its buttons are hidden, so it leaves no gap. ShowPrice
        // must have set _levelUp before.
        _share.Object.Parent!.Active = _share.Active || _levelUp.Active;
        _shareText.UpdateClientTextInfo(share > 0 ? ClientText.GetButtonText_Share : ClientText.GetButtonText_Invite);
    }

    void AskToShare()
    {
        var (share, invite) = SocialRewards;
        // The answer comes later, so the key is copied: the player shares the pet they were asked
        // about even if _key has changed.
        var key = _key;
        if (share > 0) Ask(ClientText.GetMessage_ShareToGetAdditionalCard.GetTextFormat(share), () => Share(key));
        else if (invite > 0) Ask(ClientText.GetMessage_InviteToGetAdditionalCard.GetTextFormat(invite), () => Invite(key));

        void Ask(string question, Action onYes) => Handle(new YesNoDialogVo { Message = question, OnYes = onYes });
    }

    void Share(string pet)
    {
        var rare = DataStorage.GetObject<PetInfo>(pet)!.Rare;
        var message = rare switch
        {
            RareValue.Legend => ClientText.GetShareMessage_NewLegendCard.GetTextFormat(TextHelper.GetPetName(pet)),
            RareValue.Epic => ClientText.GetShareMessage_NewEpicCard.GetTextFormat(TextHelper.GetPetName(pet)),
            _ => "",
        };
        Get<IShare>()?.Share(new()
        {
            Title = message, Text = message,
            ImageUrl = SocialConfig.Default!.GetSocialShareNewCardUrl(pet, DataCache.Random),
            CallBack = isShared =>
            {
                // If the player cancels, nothing is sent and there is no reward.
                if (isShared) Sender.SendSocialShareNewCard(new() { Card = pet })
                    .OnResult(result => Handle(new ChestGetVo { Reward = result.Reward, Quality = RareHelper.GetQuality(rare) }))
                    .OnError(Handle);
            },
        });
    }

    void Invite(string pet) => Sender.SendGetCardInvitationCode(new() { Card = pet }).OnResult(result =>
    {
        Get<IShare>()?.Invite(InvitationHelper.Write(ClientText.GetInviteMessage_Card, result.Code));
        // Appears once the code has arrived, whether or not the player really sends the
        // invitation, since Invite reports nothing back here.
        QueuedAction.Do(() => Handle(new OkDialogVo { Message = ClientText.Message_InvitaionActiveTakeEffectNotice }));
    }).OnError(Handle);
}
