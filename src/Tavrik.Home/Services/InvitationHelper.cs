namespace Tavrik;

static class InvitationHelper
{
    /// <summary>Returns the message that invites a friend. The friend's game recognises it by its beginning and its end.</summary>
    public static string Write(ClientTextInfo message, string code) => SocialConfig.Default is { } config
        ? message.GetTextFormat(config.InvitaionPrefix, code, config.InvitationAppUrl, config.InvitaionSuffix) : "";
}
