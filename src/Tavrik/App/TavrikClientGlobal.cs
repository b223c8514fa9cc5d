namespace Tavrik;

/// <summary>What the whole client shares about its player.</summary>
public static partial class TavrikClientGlobal
{
    static readonly ProcessValue<ClientGameDataCache> _dataCache = new();

    public static ClientGameDataCache DataCache => _dataCache.Value ??= new();
}

/// <summary>The client's copy of the player's data.</summary>
public sealed partial class ClientGameDataCache : GameDataCache;
