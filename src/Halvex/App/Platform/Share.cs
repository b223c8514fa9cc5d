namespace Halvex.Extensions.Engine;

/// <summary>Shows things to the player's friends. Found through the service mapper; where there is none, nothing offers sharing.</summary>
public interface IShare
{
    /// <summary>Offers the places to share to.</summary>
    void ShowShareMenu(SimpleImageShareContent? content);

    /// <summary>Shares directly.</summary>
    void Share(SimpleImageShareContent? content);

    void Invite(string? msg);
}

/// <summary>A picture to share, and who hears whether it was.</summary>
public class SimpleImageShareContent
{
    public string? Title;
    public string? ImageUrl;
    public string? Text;
    public Action<bool>? CallBack;
}

/// <summary>Shares with nobody and always succeeds, in the next step.</summary>
public sealed class EmptyShare : IShare
{
    public static readonly EmptyShare Empty = new();

    public void ShowShareMenu(SimpleImageShareContent? content) => Share(content);
    public void Share(SimpleImageShareContent? content) => QueuedAction.Do(() => content?.CallBack?.Invoke(true));
    public void Invite(string? msg) => Logs.LogDebug("Invite code = " + msg);
}
