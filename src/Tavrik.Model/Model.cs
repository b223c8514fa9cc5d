/*
 * Rebuilds the game's shared lookup state from loaded data. CreateCache first points the Default
 * of each configuration class at its record in DataStorage, then has the record classes build
 * their own caches. A missing configuration leaves its Default null, so code that reads one must
 * allow for that.
 */
using Tavrik.GuildModel;
using Tavrik.QuestModel;

namespace Tavrik.Model;

/// <summary>Registers the game's records.</summary>
[RecordFamily("7c766199-f580-44b9-a743-67fda8389c1f")]
public partial class ModelFormatter;

public static partial class Model
{
    /// <summary>Refreshes all caches. Call this after each load of data.</summary>
    public static void CreateCache()
    {
        QuorlGameConfig.Default = FindOrReport<QuorlGameConfig>();
        PlayerConfig.Default = FindOrReport<PlayerConfig>();
        BattleConfig.Default = FindOrReport<BattleConfig>();
        ShopConfig.Default = FindOrReport<ShopConfig>();
        MatchConfig.Default = FindOrReport<MatchConfig>();
        ResourceIslandConfig.Default = FindOrReport<ResourceIslandConfig>();
        MistBusinessmanConfig.Default = FindOrReport<MistBusinessmanConfig>();
        BlackIronConfig.Default = FindOrReport<BlackIronConfig>();
        SoloAdventureConfig.Default = FindOrReport<SoloAdventureConfig>();
        HomelandConfig.Default = FindOrReport<HomelandConfig>();
        SeasonConfig.Default = FindOrReport<SeasonConfig>();
        AdsConfig.Default = FindOrReport<AdsConfig>();
        GuildConfig.Default = FindOrReport<GuildConfig>();
        GuildAdventureConfig.Default = FindOrReport<GuildAdventureConfig>();
        ClientEffectConfig.Default = FindOrReport<ClientEffectConfig>();
        // These records are optional. A server can send them with the login.
        SocialConfig.Default = null;
        // Clearing also drops settings from an earlier login, so those of a new login must be
        // applied after this method has run.
        TouTiaoConfig.Default = null;
        IronSourceConfig.Default = null;

        // The order matters, because a cache can use the ones before it.
        LevelSeries.CreateCache();
        ChallengeChapterInfo.CreateCache();
        // Collects the enabled pets by unlock level, food and chest. While its tables are null,
        // the lookups in PetInfo find no pets.
        PetInfo.CreateCache();
        HotpotInfo.CreateCache();
        QuestInfo.CreateCache();
        ProfessionInfo.CreateCache();
        // Skipped if the record is missing; the remaining caches are still built.
        BattleConfig.Default?.CreateCache();
        ResourceIslandRewardItem.CreateCache();
        SiteInfo.CreateCache();
        GuildAdventureLevelInfo.CreateCache();
    }

    /// <summary>
    /// Logs an error instead of throwing, so one missing record doesn't keep the others from being
    /// set.
    /// </summary>
    static T? FindOrReport<T>() where T : class
    {
        var config = DataStorage.GetDefault<T>();
        if (config == null) Logs.LogError($"The data holds no {typeof(T).Name}.");
        return config;
    }
}
