using Tavrik.GuildModel;
using Tavrik.QuestModel;

namespace Tavrik.Model;

/// <summary>Registers the game's records.</summary>
[RecordFamily("7c766199-f580-44b9-a743-67fda8389c1f")]
public partial class ModelFormatter;

public static partial class Model
{
    /// <summary>To be called after each load of data: whatever was kept of the data before gives way to the new one.</summary>
    public static void CreateCache()
    {
        Renew<QuorlGameConfig>(config => QuorlGameConfig.Default = config);
        Renew<PlayerConfig>(config => PlayerConfig.Default = config);
        Renew<BattleConfig>(config => BattleConfig.Default = config);
        Renew<ShopConfig>(config => ShopConfig.Default = config);
        Renew<MatchConfig>(config => MatchConfig.Default = config);
        Renew<ResourceIslandConfig>(config => ResourceIslandConfig.Default = config);
        Renew<MistBusinessmanConfig>(config => MistBusinessmanConfig.Default = config);
        Renew<BlackIronConfig>(config => BlackIronConfig.Default = config);
        Renew<SoloAdventureConfig>(config => SoloAdventureConfig.Default = config);
        Renew<HomelandConfig>(config => HomelandConfig.Default = config);
        Renew<SeasonConfig>(config => SeasonConfig.Default = config);
        Renew<AdsConfig>(config => AdsConfig.Default = config);
        Renew<GuildConfig>(config => GuildConfig.Default = config);
        Renew<GuildAdventureConfig>(config => GuildAdventureConfig.Default = config);
        Renew<ClientEffectConfig>(config => ClientEffectConfig.Default = config);
        // The game runs without these.
        SocialConfig.Default = null;
        TouTiaoConfig.Default = null;
        IronSourceConfig.Default = null;

        // A cache may build on those before it.
        LevelSeries.CreateCache();
        ChallengeChapterInfo.CreateCache();
        PetInfo.CreateCache();
        HotpotInfo.CreateCache();
        QuestInfo.CreateCache();
        ProfessionInfo.CreateCache();
        BattleConfig.Default?.CreateCache();
        ResourceIslandRewardItem.CreateCache();
        SiteInfo.CreateCache();
        GuildAdventureLevelInfo.CreateCache();
    }

    static void Renew<T>(Action<T?> set) where T : class
    {
        var config = DataStorage.GetDefault<T>();
        if (config == null) Logs.LogError($"The data holds no {typeof(T).Name}.");
        set(config);
    }
}
