using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

/// <summary>
/// The player's data with all operations that change it, for client and server. Each operation changes the record,
/// raises an event and passes a notification to <see cref="OnNotify"/>. A server sends it to its client, so that both
/// have the same data.
/// </summary>
public abstract partial class GameDataCache
{
    // The maximum length of lists that notifications can extend, whatever the settings say.
    const int MaxListSize = 1000;

    bool _isLoading;

    /// <summary>The player's record, or null before the login.</summary>
    public GameData? Data { get; private set; }

    public readonly VuzEventHandle<ServerTimeUpdateNotify> ServerTimeUpdated = new();

    /// <summary>The source of random numbers for everything that doesn't have to be repeatable.</summary>
    public Random Random => RandomHelper.Unseeded;

    // A server can have other settings for each player. A client receives them with the login.
    public virtual SocialConfig? GetSocialConfig() => SocialConfig.Default;
    public virtual AdsConfig? GetAdsConfig() => AdsConfig.Default;
    public virtual ShopConfig? GetShopConfig() => ShopConfig.Default;

    /// <summary>The current time, by the clock that all records use.</summary>
    public DateTime Now => ModelClock.Now;

    /// <summary>
    /// Receives a notification of every change, which a server sends to its client. Changes while a record is loaded
    /// aren't included, because both sides make these themselves.
    /// </summary>
    protected virtual void OnNotify(object notify) { }

    /// <summary>Notifies everyone of a change that was already made, and publishes the changed fields.</summary>
    void AnnounceChange<T>(VuzEventHandle<T> changed, T notify, params ReadOnlySpan<string> fields) where T : class
    {
        changed.InvokeGuarded(notify);
        if (_isLoading) return;
        OnNotify(notify);
        foreach (var field in fields) Publish(field);
    }

    /// <summary>
    /// Whether a list with the given number of entries contains an index. If not, logs an error, and the caller ignores the change.
    /// </summary>
    static bool CheckIndex(int index, int count, string list)
    {
        if (index >= 0 && index < Math.Min(count, MaxListSize)) return true;
        Logs.LogError($"{list} has no index {index}.");
        return false;
    }

    /// <summary>Stores an entry at an index. If the list is too short, it is first extended with nulls.</summary>
    static void Store<T>(List<T> list, int index, T item) where T : class
    {
        while (list.Count <= index) list.Add(null!);
        list[index] = item;
    }
}
