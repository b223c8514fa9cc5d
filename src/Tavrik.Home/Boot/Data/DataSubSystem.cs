using System.Text;

namespace Tavrik.SubSystems;

/// <summary>Loads the game's data in the player's language, either from the program's own files or from downloaded ones.</summary>
public sealed partial class DataSubSystem : VuzModule, IDataService
{
    readonly AssetsManager _assetsManager = new();
    int _numLoadAssetBundleRest;

    /// <summary>The values that the game stores on this machine, or null before the data is loaded for the first time.</summary>
    public SaveData? LocalStorage { get; private set; }

    // The resources in the order in which they are loaded.
    static string[] ResourceNames => [GameContent.Tables, GameContent.Board, GameContent.Names, LocalizationManager.Language];

    static bool IsLocal => NetworkSettings.LocalResMode || Rexes.Login_NonResMode.Value;

    protected override void OnStart()
    {
        Provide<IDataService>(this);
        Rexes.DownloadAssetbundle.AddActionListener(LoadBundles);
        Rexes.InitializeLocalData.AddActionListener(ReadData);
        StoreForPlayer(Rexes.LocalLevelRequest, "level");
        StoreForPlayer(Rexes.LocalLevelStart, "start");
        StoreForPlayer(Rexes.LocalReportedAttack, "attack");
    }

    /// <summary>
    /// Keeps a property's value on this machine. Several people may play here, and on several servers, so each of them has
    /// their own value. Only the public id is different for all of them.
    /// </summary>
    void StoreForPlayer<T>(VuzProperty<T?> property, string key) where T : class
    {
        property.SetComputed(() => LocalStorage?[GetKey()] as T, value =>
        {
            if (LocalStorage == null) return;
            LocalStorage[GetKey()] = value;
            LocalStorage.SavePrefs();
        });

        string GetKey() => $"{key} {DataCache.PlayerPubId}";
    }

    protected override void OnDataReloaded() => IndexData();

    void LoadBundles()
    {
        Rexes.AddUiResLog.Invoke(LogMessageType.Info, InternalLocalization.Data_StartDownloadResource);
        var names = ResourceNames;
        _numLoadAssetBundleRest = names.Length;
        _assetsManager.Reset();
        foreach (var name in names) _assetsManager.DownloadAsync(name, OnLoaded, OnFailed);

        void OnLoaded(string name)
        {
            _numLoadAssetBundleRest--;
            Rexes.AddUiResLog.Invoke(LogMessageType.Debug, $"Resource downloaded ：{name} count:{_numLoadAssetBundleRest}");
            if (_numLoadAssetBundleRest > 0) return;
            ReadData();
            Rexes.IsAssetBundleLoaded.Value = EngineVuzApplication.IsDataLoaded.Value;
        }

        void OnFailed(string name)
        {
            Rexes.AddUiLog.Invoke(LogMessageType.Error, InternalLocalization.GetNetworkProblem("laube"));
            Rexes.IsAssetBundleLoaded.Value = false;
        }
    }

    /// <summary>Reads the data. <see cref="EngineVuzApplication.IsDataLoaded"/> stays false if this fails.</summary>
    void ReadData()
    {
        EngineVuzApplication.IsDataLoaded.Value = false;
        LocalStorage = SaveData.LoadPrefs(SaveData.PrefsKey);
        try
        {
            Rexes.AddUiResLog.Invoke(LogMessageType.Debug, "Reading data(V2)...");
            if (GetResource(GameContent.Names) is { } names) TextInfoManager.NpcName.ReadXml(Parse(names).Element("NPCName"));
            BoardConfiguration.Load(Parse(GetRequired(GameContent.Board)));
            Rexes.AddUiResLog.Invoke(LogMessageType.Debug, "Reading data(V3)...");
            GameContent.Load(GetRequired(GameContent.Tables), GetRequired(LocalizationManager.Language));
            // A server could offer texts as tables, or the other way round.
            if (DataStorage.GetDefault<PlayerConfig>() == null || DataStorage.GetDefault<ClientTextInfo>() == null)
                throw new InvalidDataException("The data has no tables or no texts.");
            foreach (var name in new[] { GameContent.Tables, LocalizationManager.Language }) Logs.LogDebug("Data loaded : " + name);
            IndexData();
            EngineVuzApplication.IsDataLoaded.Value = true;
            Rexes.AddUiResLog.Invoke(LogMessageType.Debug, "Finished reading data.");
        }
        // Both errors lead to a dialog in which the player can try again.
        catch (Exception e) when (e is InvalidDataException or IOException)
        {
            Rexes.AddUiLog.Invoke(LogMessageType.Error, e.Message);
        }
        catch (Exception e)
        {
            e.LogError("The data can't be read.");
        }

        static System.Xml.Linq.XElement Parse(byte[] text) => BoardConfiguration.Parse(Encoding.UTF8.GetString(text));
        byte[] GetRequired(string name) => GetResource(name) ?? throw new InvalidDataException("Data not found : " + name);
    }

    byte[]? GetResource(string name) => IsLocal ? Get<SourceResources>()?.Read(name) : _assetsManager.GetResource(name);
}
