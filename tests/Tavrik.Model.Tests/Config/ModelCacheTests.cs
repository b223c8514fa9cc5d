/*
 * Checks the lookups that are built when data is loaded, such as the default settings, the levels
 * of a series and the random choice of hotpots and islands. They are held in static state, so the
 * tests load data twice, after clearing it or on top of it, and look for remains of the first
 * load.
 */
using Halvex;
using Tavrik.Model;

namespace Tavrik.Tests.Config;

public class ModelCacheTests : ModelTest
{
    /// <summary>
    /// A missing `BattleConfig` is reported but does not stop the load: pets and islands are still
    /// ready for use. A missing `SocialConfig` is not reported.
    /// </summary>
    [Fact]
    public void MissingSettingsAreNamedAndEverythingElseIsBuilt()
    {
        Load(("cat", new PetInfo { Enabled = true, UnlockCharacterLevel = 1 }),
            ("island", new ResourceIslandRewardItem { RandomWeight = 1 }));

        Assert.Contains("The data holds no BattleConfig.", Device.Errors);
        Assert.DoesNotContain("The data holds no SocialConfig.", Device.Errors);
        Assert.Equal(["cat"], PetInfo.GetPetsByCharacterLevel(1));
        Assert.Equal("island", ResourceIslandRewardItem.GetRandomIslandKey(new Draws(0)));
    }

    [Fact]
    public void SecondLoadLeavesNothingOfTheFirst()
    {
        Load(
            ("effects", new ClientEffectConfig { BlastEachStep = "old" }),
            ("config", new QuorlGameConfig { TVItemMax = 1 }),
            ("series", new LevelSeries()),
            ("a", new LevelBasicInfo { Series = "series" }),
            ("hotpot", new HotpotInfo { RandomWeight = 1 }));
        Assert.Equal(1, QuorlGameConfig.Default.TVItemMax);

        // The storage is emptied before the second load, which has no hotpot. A hotpot still found
        // afterwards would come from a stale cache.
        DataStorage.Clear(true);
        Load(
            ("effects", new ClientEffectConfig { BlastEachStep = "new" }),
            ("config", new QuorlGameConfig { TVItemMax = 2 }),
            ("series", new LevelSeries()),
            ("b", new LevelBasicInfo { Series = "series" }));

        Assert.Equal(2, QuorlGameConfig.Default.TVItemMax);
        Assert.Equal("new", ClientEffectConfig.Default.BlastEachStep);
        Assert.Equal(["b"], DataStorage.GetObject<LevelSeries>("series")!.LevelCaches);
        Assert.Null(HotpotInfo.GetRandomHotpotKeyNoWeight(new Draws(0)));
    }

    [Fact]
    public void NewestLayerCountsAndEachIdOnce()
    {
        Load(
            ("series", new LevelSeries()),
            ("a", new LevelBasicInfo { Series = "series" }),
            ("b", new LevelBasicInfo { Series = "series" }),
            ("hotpot", new HotpotInfo { RandomWeight = 5, Rare = RareValue.Normal }),
            ("island", new ResourceIslandRewardItem { RandomWeight = 1 }));
        // The second load goes into a layer above the first. There "a" and the hotpot are
        // replaced, while "b" is still found below.
        DataStorage.PushDataLayer();
        Load(
            ("a", new LevelBasicInfo { Series = "series", ScoreStar1 = 7 }),
            ("hotpot", new HotpotInfo { RandomWeight = 1, Rare = RareValue.Epic }),
            ("island", new ResourceIslandRewardItem { RandomWeight = 1 }));

        // "a" exists in both layers but is listed once and keeps its place. The hotpot is epic in
        // the upper layer, so looking for a normal one finds nothing.
        Assert.Equal(["a", "b"], DataStorage.GetObject<LevelSeries>("series")!.LevelCaches);
        Assert.Equal(0, DataStorage.GetObject<LevelBasicInfo>("a")!.GetIndexInSeries());
        Assert.Null(HotpotInfo.GetRandomHotpotKey(new Draws(0), RareValue.Normal));
        Assert.Equal("hotpot", HotpotInfo.GetRandomHotpotKey(new Draws(0.999), RareValue.Epic));
        Assert.Equal("island", ResourceIslandRewardItem.GetRandomIslandKey(new Draws(0.999)));
    }
}
