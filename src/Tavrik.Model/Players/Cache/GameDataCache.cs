using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

/// <summary>
/// The player's data and everything that changes it, for client and server alike. Each change alters the record, raises
/// its event and hands a notification to <see cref="OnNotify"/>, with which a server keeps its client's copy true.
/// </summary>
public abstract partial class GameDataCache
{
    // The highest position that a peer can write to, whatever the settings say.
    const int MaxListSize = 1000;

    bool _isLoading;

    /// <summary>Null until the player has logged in.</summary>
    public GameData? Data { get; private set; }

    public readonly VuzEventHandle<ServerTimeUpdateNotify> ServerTimeUpdated = new();

    /// <summary>For random picks that aren't replayed.</summary>
    public Random Random => RandomHelper.Unseeded;

    // A server may have other settings for each player; a client gets them with the login.
    public virtual SocialConfig? GetSocialConfig() => SocialConfig.Default;
    public virtual AdsConfig? GetAdsConfig() => AdsConfig.Default;
    public virtual ShopConfig? GetShopConfig() => ShopConfig.Default;

    /// <summary>The clock for cooking, protection and chests.</summary>
    public DateTime Now => ModelClock.Now;

    /// <summary>
    /// Receives every change, which a server sends to its client. Loading isn't included, since both sides do that themselves.
    /// </summary>
    protected virtual void OnNotify(object notify) { }

    /// <summary>Announces a change that the data already holds, and publishes the fields that it touched.</summary>
    void Tell<T>(VuzEventHandle<T> changed, T notify, params ReadOnlySpan<string> fields) where T : class
    {
        changed.InvokeGuarded(notify);
        if (_isLoading) return;
        OnNotify(notify);
        foreach (var field in fields) Publish(field);
    }

    /// <summary>Whether a list of so many entries has the position; a change of any other is dropped.</summary>
    static bool HasPlace(int index, int count, string list)
    {
        if (index >= 0 && index < Math.Min(count, MaxListSize)) return true;
        Logs.LogError(FormattableString.Invariant($"{list} has no index {index}."));
        return false;
    }

    /// <summary>Stores an entry at a position, behind empty ones if need be.</summary>
    static void Store<T>(List<T> list, int index, T item) where T : class
    {
        while (list.Count <= index) list.Add(null!);
        list[index] = item;
    }
}
