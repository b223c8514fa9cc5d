/*
 * Loads the game's content into static state and queries it through the same collections,
 * configurations and caches that the game classes offer. The constructor loads the world, and
 * xUnit creates a new instance for each test case, so each case starts from a full load. Two tests
 * then load again themselves: one for each language, the other with a tiny world to prove that a
 * load replaces the previous one. Numbers and keys in the assertions mirror the content, so a
 * change of content can require a change here.
 */
using System.Text.Json.Nodes;
using System.Xml.Linq;
using Halvex;
using Halvex.Tests;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.GuildModel;
using Tavrik.Model;
using Tavrik.QuestModel;

namespace Tavrik.Tests;

/// <summary>Tests the game's own content, loaded in the same way as in the game.</summary>
public class WorldTests : StaticStateTest
{
    static readonly byte[] _texts = Content.Texts;

    public WorldTests() => Content.LoadWorld();

    [Fact]
    public void EverythingThatIsLookedUpIsThere()
    {
        // Comes first, so that an error reported while loading fails the test before a lookup that
        // may only be its consequence.
        Assert.Empty(Device.Errors);
        Assert.Equal(12, DataStorage.GetCollection("Pet")!.Count);
        Assert.Equal("Level_1_01", DataStorage.GetCollection("MainLevel")!.GetDataIdAt(0));
        Assert.Equal(["Series_Beach", "Series_Bamboo", "Series_Reef", "Series_Terraces", "Series_Embers"],
            DataStorage.GetCollection("LevelSeries")!.DataIds);
        Assert.NotNull(DataStorage.GetCollection("StoryReward"));
        Assert.NotEmpty(DataStorage.GetCollection("LoadingTipsText")!.GetObjects<ClientTextInfo>());
        Assert.NotNull(PlayerConfig.Default.GetGameInitDataObject());
    }

    [Fact]
    public void CachesKnowTheWorld()
    {
        Assert.Equal(6, DataStorage.GetObject<LevelSeries>("Series_Bamboo")!.LevelCaches.Count);
        // The fixed seed makes the choice of level repeatable.
        Assert.NotNull(BattleConfig.Default.GetRandomLevel(0, new Random(1)));
        Assert.NotNull(HotpotInfo.GetHotpotInfo(HotpotTypes.Card, RareValue.Legend));
        Assert.NotEmpty(QuestInfo.GetDailyOfferQuests("Site_Harbour"));
        Assert.NotNull(SiteInfo.GetDailyAdventures("Site_Teahouse"));
        Assert.NotNull(GuildAdventureConfig.Default.GetDifficultyConfig(LevelDifficulty.Hard));
        // A new profession without an entry, or with an entry that has no stick object, fails
        // here, because the enum itself supplies the cases.
        Assert.All(Enum.GetValues<CardProfession>(), profession =>
            Assert.NotNull(ProfessionInfo.GetProfessionInfo(profession)?.GetStickObject()));
    }

    [Fact]
    public void AFullScoreIsWrittenOnceWithTheBoard()
    {
        var level = DataStorage.GetObject<LevelBasicInfo>("Level_1_01")!;
        // Reads the board from its source folder instead of the loaded data, so that the loaded
        // score is compared with an independent value.
        var board = BoardSources.ReadFolder(Content.Folder("content/board")).Elements("Level").Elements()
            .First(info => (string?)info.Element("Key") == "Level_1_01");

        Assert.Equal((int)board.Element("WinStarThree")!, level.ScoreStar3);
        // Only the three-star score is compared with the board; the one-star score must be what
        // the configuration derives from it.
        Assert.Equal(BattleConfig.Default.GetScoreByScoreStar(1, level.ScoreStar3), level.ScoreStar1);
    }

    [Fact]
    public void APetHasAllItsStatisticsAtEachLevel()
    {
        foreach (var (key, pet) in DataStorage.GetCollection("Pet")!.DataObjects.Select(data => (data.Key, data.GetObject<PetInfo>()!)))
        {
            Assert.InRange(pet.GetLevelMax(), 5, 15);
            // The rate may stay equal from one level to the next but must not fall. Starting at 0
            // also rules out a negative rate at level 1.
            var earlier = 0f;
            for (var level = 1; level <= pet.GetLevelMax(); level++)
            {
                var item = new PlayerPetItem { Pet = key!, Level = level };
                Assert.True(item.GetScoreRate() >= earlier, $"{key} is worth less at level {level}");
                earlier = item.GetScoreRate();
                Assert.InRange(item.GetAttack(0), 1, 10);
                Assert.InRange(item.GetBuffDuration(0), 1, 10);
                foreach (var side in Enum.GetValues<PlayerSides>())
                {
                    Assert.InRange(item.GetSkillEnergy(side, 0), 3, 12);
                    Assert.InRange(item.GetSkillValue(side, 0), 1, 12);
                    Assert.InRange(item.GetSkillPower(side, 0), 1, 5);
                }
                Assert.Equal(item.GetIsStick(), item.GetStickLength(0) > 0);
                // Only the last level has no successor: with a maximum of 5, levels 1 to 4 return
                // a next level and level 5 returns null.
                Assert.Equal(level < pet.GetLevelMax(), item.GetNextLevel() != null);
            }
        }
    }

    public static TheoryData<string> Languages => new(ContentSources.Languages(Content.Folder("content")));

    [Theory, MemberData(nameof(Languages))]
    public void EveryConditionFindsItsWords(string language)
    {
        // Replaces the world that the constructor loaded, so that the texts below come from the
        // language under test.
        GameContent.LoadSources(Content.Folder("content"), language);
        // Takes the text of the first server condition, or of the first client condition if that
        // gives null. An item with neither kind throws at the index and fails the test.
        var asked = DataStorage.GetObjects<QuestInfo>().SelectMany(quest => quest.Items)
            .Select(item => item.ServerConditions.FirstOrDefault()?.GetText(item.ValueMax)
                ?? item.ClientConditions[0].GetText(item.ValueMax)).ToList();
        var kinds = typeof(GameData).Assembly.GetTypes().Concat(typeof(QuorlBoard).Assembly.GetTypes())
            .Where(type => !type.IsAbstract).ToList();
        // These results are dropped, unlike those of the client conditions below. The calls can
        // still fail the test by throwing or by logging an entry that starts with "Placeholders".
        foreach (var kind in kinds.Where(type => type.IsSubclassOf(typeof(ServerQuestCondition))))
            ((ServerQuestCondition)Activator.CreateInstance(kind)!).GetText(3);
        asked.AddRange(kinds.Where(type => type.IsSubclassOf(typeof(ClientQuestCondition)))
            .Select(kind => ((ClientQuestCondition)Activator.CreateInstance(kind)!).GetText(3)));
        foreach (var kind in kinds.Where(type => type.IsSubclassOf(typeof(LevelCondition))))
            ((LevelCondition)Activator.CreateInstance(kind)!).GetTextDescription("3");

        Assert.All(asked, text => Assert.False(string.IsNullOrEmpty(text) || text.Contains("miss-text"), text));
        Assert.DoesNotContain(Device.Entries, entry => entry.Message?.ToString()?.StartsWith("Placeholders") == true);
    }

    [Fact]
    public void ASecondLoadLeavesNothingOfTheFirst()
    {
        // This world has a single collection with a single pet, so anything else found after
        // loading it must be left over from the constructor's load.
        var small = GameContent.Pack(JsonNode.Parse("""
            { "DataCollection": [{ "Key": "Pet", "Data": [{ "Key": "New", "LocalId": "New", "Component": [
                { "@type": "Tavrik.Model.PetInfo", "Enabled": true, "UnlockCharacterLevel": 1, "FavorateFood": "Crab" }] }] }] }
            """)!.AsObject());
        GameContent.Load(small, _texts);

        Assert.Equal(["New"], PetInfo.GetPetsByCharacterLevel(30));
        // Checks a second lookup besides the one by level, since either could keep pets of the
        // first world.
        Assert.Equal(["New"], PetInfo.GetPetsByFavFood(PetFoodType.Crab));
        Assert.Null(DataStorage.GetObject<PetInfo>("Pet_Cat"));
        Assert.Null(DataStorage.GetCollection("MainLevel"));
        Assert.Null(QuorlGameConfig.Default);
        Assert.Empty(QuestInfo.GetDailyOfferQuests("Site_Harbour"));
        Assert.Null(ProfessionInfo.GetProfessionInfo(CardProfession.Cooking));

        // Goes back to the full world to check the other direction: its caches are filled again
        // and the small world's pet is gone.
        Content.LoadWorld();
        Assert.Equal(6, DataStorage.GetObject<LevelSeries>("Series_Beach")!.LevelCaches.Count);
        Assert.DoesNotContain("New", PetInfo.GetPetsByCharacterLevel(30));
    }
}
