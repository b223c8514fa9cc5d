namespace Halvex.Extensions.Engine;

/// <summary>Shares pictures with the player's friends and invites them. The service mapper returns the implementation.</summary>
public interface IShare
{
    /// <summary>Lets the player choose where to share.</summary>
    void ShowShareMenu(SimpleImageShareContent? content);

    /// <summary>Shares without asking the player where.</summary>
    void Share(SimpleImageShareContent? content);

    void Invite(string? msg);
}

/// <summary>A picture to share, and the callback for the result.</summary>
public class SimpleImageShareContent
{
    public string? Title;
    public string? ImageUrl;
    public string? Text;
    public Action<bool>? CallBack;
}

/// <summary>Shares nothing, but reports success. The callback is queued for the main thread.</summary>
public sealed class EmptyShare : IShare
{
    public static readonly EmptyShare Empty = new();

    public void ShowShareMenu(SimpleImageShareContent? content) => Share(content);
    public void Share(SimpleImageShareContent? content) => QueuedAction.Do(() => content?.CallBack?.Invoke(true));
    public void Invite(string? msg) => Logs.LogDebug("Invite code = " + msg);
}
