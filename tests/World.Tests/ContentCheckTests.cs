/*
 * Plants mistakes in the game's content and compares what ContentCheck finds with the messages
 * expected. Most tests change the JSON or XML trees of _content in memory, while those that need
 * real files, for example for syntax errors, change a ContentCopy on disk and read that. Tests
 * that go through Findings see what their own change caused, because the faults of the unchanged
 * content are taken out there. The change has to come first, since the check runs only when the
 * findings are asked for.
 */
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Halvex.Extensions;
using Tavrik.Data;

namespace Tavrik.Tests;

public class ContentCheckTests
{
    /// <summary>
    /// xUnit creates an instance of the class for each test case, so this is read anew each time.
    /// That is why the tests may change its trees without restoring them.
    /// </summary>
    readonly ContentDocuments _content = Read(Content.Folder("content"));

    // Only TheGameHasNoFaults reports these. Otherwise, a missing text would fail most of the other tests, too.
    static readonly Lazy<HashSet<string>> _faultsOfTheGame = new(static () => [.. ListFindings(Read(Content.Folder("content")))]);

    /// <summary>
    /// These are the entries themselves, not copies, so setting RawData on one changes the script
    /// that the check reads. The tables are searched again at each use, and Scripts.First() gives
    /// the same entry as long as no entry is added, removed or stripped of its RawData.
    /// </summary>
    IEnumerable<JsonNode?> Scripts =>
        _content.Tables["DataCollection"]!.AsArray().SelectMany(static table => table!["Data"]!.AsArray())
            .Where(static entry => entry!["RawData"] != null);

    /// <summary>
    /// The check runs again at each use and so sees the changes made to _content until then. The
    /// comparison is by message, so an expected message must not be one that the unchanged content
    /// already causes.
    /// </summary>
    IEnumerable<string> Findings => ListFindings(_content).Where(static finding => !_faultsOfTheGame.Value.Contains(finding));

    /// <summary>
    /// The types, the places of the map and the limits of its levels come from the game's code,
    /// because the check compares the content with them.
    /// </summary>
    static ContentDocuments Read(string folder) => ContentDocuments.Read(folder, JsControllerManager.Environment.GetType,
        MapLayout.PlaceNames, MapLayout.MaxLevels);

    /// <summary>Returns the findings of the check, without their lists of valid values.</summary>
    static IEnumerable<string> ListFindings(ContentDocuments content) =>
        ContentCheck.Run(content).Findings.Select(static finding => finding.Split(Choices.Start)[0]);

    /// <summary>
    /// This takes the findings unfiltered and with their lists of valid values, so a fault in the
    /// real content shows up here in full.
    /// </summary>
    [Fact]
    public void TheGameHasNoFaults() => AssertNone(ContentCheck.Run(_content).Findings);

    /// <summary>Fails with all findings in full. <c>Assert.Empty</c> would only show the beginnings of the first ones.</summary>
    internal static void AssertNone(IReadOnlyCollection<string> findings) =>
        Assert.True(findings.Count == 0, string.Join('\n', findings));

    /// <summary>Typical mistakes in the tables, each with the message that it causes.</summary>
    [Theory]
    [InlineData("Pet.Pet_Cat.PetInfo", """{ "ScoreRate": "ScoreRat" }""",
        "Pet.Pet_Cat: PetInfo.ScoreRate: there is no ValueLevelUpInfo ScoreRat")]
    [InlineData("Site.Site_Harbour.SiteInfo", """{ "PreviewPets": ["Pet_Cat", "Pet_Dog"] }""",
        "Site.Site_Harbour: SiteInfo.PreviewPets[1]: there is no PetInfo Pet_Dog")]
    [InlineData("Pet.Pet_Cat.PetInfo", """{ "AttackSkill": "PopFoodExpandArea", "DefendSkill": "LockTargetButtomUp" }""",
        "Pet.Pet_Cat: PopFoodExpandArea needs an attack area, but the rule OptionCanCreateAttackArea is off",
        "Pet.Pet_Cat: LockTargetButtomUp needs an attack area, but the rule OptionCanCreateAttackArea is off")]
    [InlineData("DailyTask.Daily_Cook1.DailyTaskInfo", """{ "Reward": 5 }""",
        "DailyTask.Daily_Cook1: DailyTaskInfo.Reward: there is no such field")]
    [InlineData("Pet.Pet_Cat.PetInfo", """{ "FavorateFood": "Cheese" }""",
        "Pet.Pet_Cat: PetInfo.FavorateFood: \"Cheese\" is no PetFoodType")]
    [InlineData("Quest.Offer_Fish.QuestInfo", """{ "Items": [null, { "ValueMax": 1 }] }""",
        "Quest.Offer_Fish: QuestInfo.Items[0]: null is no QuestConditionItem")]
    [InlineData("Quest.Offer_Fish.QuestInfo", """{ "BindingLocation": "Island_Nowhere" }""",
        "Quest.Offer_Fish: the map has no place Island_Nowhere")]
    [InlineData("Quest.Quest_Table.QuestInfo", """{ "BindingLocation": "Island_Lighthouse" }""",
        "Quest.Quest_Table: Island_Lighthouse is the place of Quest_Harbour5")]
    [InlineData("Site.Site_Harbour.SiteInfo", """{ "InitialQuests": [] }""",
        "Quest.Quest_Harbour1: it never comes: neither NextQuests of another quest nor InitialQuests of a site name it")]
    [InlineData("DailyTask.Daily_Cook1.DailyTaskInfo", """{ "Type": { "@type": "Tavrik.Model.LvCondition_Empty" } }""",
        "DailyTask.Daily_Cook1: DailyTaskInfo.Type: Tavrik.Model.LvCondition_Empty is no DailyTaskCondition")]
    [InlineData("RewardPool.Level_Easy.RewardPool", """{ "PoolItems": [{ "GoldMin": 1 }] }""",
        "RewardPool.Level_Easy: the PoolRates of its rows add up to 0")]
    [InlineData("Hotpot.Hotpot_Card_SSR.HotpotInfo", """{ "RandomWeight": 0 }""",
        "BattleConfig.Match: draws a Legend hotpot, and the RandomWeights of those add up to 0")]
    [InlineData("LevelSeries.Series_New.LevelSeries", """{ "Icon": "Beach" }""",
        "LevelSeries.Series_New: nothing refers to it, so players never see it", "en_us: the text Series_New is missing",
        "zh_cn: the text Series_New is missing", "zh_tw: the text Series_New is missing")]
    [InlineData("MainLevel.Level_1_01.LevelBasicInfo", """{ "ScoreStar1": 5, "ScoreStar2": 3, "ScoreStar3": 9 }""",
        "MainLevel.Level_1_01: its stars need 5, 3 and 9 points")]
    [InlineData("MainLevel.Level_4_01.LevelBasicInfo", """{ "Series": "Series_Embers" }""",
        "MainLevel.Level_5_06: the map of Series_Embers has no place left for it. Add one in MapLayout.Waters.cs")]
    [InlineData("Quest.Offer_Fish.QuestInfo", """{ "Text": "Offer_Fishes" }""",
        "Quest.Offer_Fish: QuestInfo.Text: there is no text Offer_Fishes")]
    [InlineData("Activities.Season.SeasonConfig", """{ "SeasonId": "Season_Nameless" }""",
        "Activities.Season: SeasonConfig.SeasonId: there is no text Season_Nameless")]
    [InlineData("Quest.Offer_Fish.QuestInfo", """{ "IntroDialog": "Offer_Fish" }""",
        "Quest.Offer_Fish: QuestInfo.IntroDialog: there is no talk Offer_Fish")]
    [InlineData("MainLevel.Level_1_01.LevelBasicInfo", """{ "Controller": "Lesson" }""",
        "MainLevel.Level_1_01: Controller names the script Lesson, which isn't there")]
    [InlineData("Quest.Offer_Fish.QuestInfo", """{ "Items": [] }""", "Quest.Offer_Fish: without Items, it is complete from the start")]
    [InlineData("Quest.Offer_Fish.QuestInfo", """{ "Items": [{ "ServerConditions": [] }] }""",
        "Quest.Offer_Fish: Items[0]: it needs a ValueMax, which says how often the condition must be met")]
    [InlineData("Quest.Adventure_Night.QuestInfo", """{ "OwnerSite": null }""",
        "Quest.Adventure_Night: nobody can collect its reward: it needs an OwnerSite or AutoClaim")]
    [InlineData("Quest.Quest_Harbour3.QuestInfo", """{ "InputConditionQuests": ["Offer_Fish"] }""",
        "Quest.Quest_Harbour3: it waits for Offer_Fish, which never counts as done, because it is offered again and again")]
    [InlineData("BattleLevel.Level_G_02.LevelBasicInfo", """{ "Diffculty": "Easy" }""",
        "GuildAdventureLevelInfo: no level is Normal, so guilds can't start such an adventure")]
    [InlineData("NewPlayer.NewPlayer.GameData", """{ "OpenedSites": ["Site_Harbour"] }""",
        "NewPlayer.NewPlayer: OpenedSites: new players would miss the first quest of Site_Harbour. Open it with a quest or a script")]
    public void AMistakeInATableIsNamed(string place, string fields, params string[] findings)
    {
        // "Pet.Pet_Cat.PetInfo" means the table Pet, the entry Pet_Cat and its component PetInfo.
        // There have to be exactly three parts, so a key that contains a dot itself can't be
        // written this way.
        var (table, key, type) = place.Split('.') is [var first, var second, var third] ? (first, second, third) : default;
        var entries = _content.Tables["DataCollection"]!.AsArray().First(t => (string?)t!["Key"] == table)!["Data"]!.AsArray();
        // A new key, such as Series_New, gets an entry with an empty component, so that a test can
        // also describe something that isn't in the game. An existing entry is kept, and just the
        // given fields change.
        if (entries.All(entry => (string?)entry!["Key"] != key))
            entries.Add(new JsonObject
            {
                ["Key"] = key,
                ["Component"] = new JsonArray(new JsonObject { ["@type"] = "Tavrik.Model." + type }),
            });
        // The dot before the type makes the whole name count: PetInfo wouldn't match a type whose
        // name merely ends in those letters. If the entry has no such component, First throws, so
        // the test can't pass without its mistake.
        var record = entries.First(entry => (string?)entry!["Key"] == key)!["Component"]!.AsArray()
            .First(component => ((string)component!["@type"]!).EndsWith("." + type))!;
        // A field is replaced as a whole: { "Items": [] } empties the list instead of adding
        // nothing to it. A null is written as null, as for OwnerSite, and doesn't remove the
        // field. The clone is needed because a JsonNode can have only one parent, and the value
        // still belongs to the parsed object.
        foreach (var (name, value) in JsonNode.Parse(fields)!.AsObject()) record[name] = value?.DeepClone();

        // Both the number and the order of the findings count. A mistake that causes a further
        // message fails here until that message is listed too, as with the three missing texts of
        // Series_New.
        Assert.Equal(findings, Findings);
    }

    [Fact]
    public void ANewLanguageNeedsMoreThanItsTexts()
    {
        // The new language borrows all English texts, so no text is missing in it and what remains
        // is what a language needs besides its texts. The dictionary is a copy, so _content.Texts
        // doesn't get the new language.
        var texts = new Dictionary<string, JsonObject>(_content.Texts) { ["xx"] = _content.Texts["en_us"] };
        // The faults of the game are removed here by hand, because Findings looks at _content and
        // not at this changed copy of the record.
        Assert.Equal(["xx: players can't choose it before it is in LanguageCodes.cs and LocalizationManager.cs",
            "NewPlayer.NewPlayer: Mails: players only see those in their language, and there is none in xx"],
            ListFindings(_content with { Texts = texts }).Except(_faultsOfTheGame.Value));
    }

    [Fact]
    public void AWrongNameIsAnsweredWithTheRightOnes()
    {
        // The other test serves as a helper here: it puts the wrong field into _content and checks
        // the message without its list. The check below then runs on the same changed content.
        AMistakeInATableIsNamed("Quest.Offer_Fish.QuestInfo",
            """{ "Icon": { "@type": "Tavrik.QuestModel.QuestIcon_Food", "Food": "Tea" } }""",
            "Quest.Offer_Fish: QuestInfo.Icon.Food: there is no such field");
        // This needs the findings as ContentCheck gives them, because ListFindings cuts off the
        // list of valid names. Contains looks for an equal entry, not for a part of one, so the
        // list must have exactly this one name.
        Assert.Contains("Quest.Offer_Fish: QuestInfo.Icon.Food: there is no such field. There are FoodType",
            ContentCheck.Run(_content).Findings);
    }

    /// <summary>A quest with such a condition could never be completed.</summary>
    [Theory]
    [InlineData("PopFood", """{ "Food": "Crab" }""", "SoloAdventure", "the board's events don't count in games of the kind SoloAdventure")]
    [InlineData("PopFood", "{}", "Any", "it needs a Food")]
    [InlineData("CreateDish", """{ "CrossDish": true }""", "Any", "it needs a Food")]
    [InlineData("OneStepPopPiece", """{ "Count": 3 }""", "Any", "it needs a PieceKey")]
    [InlineData("OneStepPopPiece", """{ "Count": 3, "PieceKey": "Piece_Stone2" }""", "Any", "Piece_Stone2 counts as Piece_Stone1")]
    [InlineData("PopTower", """{ "Intent": "MatchInStick" }""", "Level", "nothing happens with its Intent")]
    public void AConditionThatNeverCountsIsNamed(string condition, string fields, string gameMode, string obstacle)
    {
        var record = JsonNode.Parse(fields)!.AsObject();
        record.Insert(0, "@type", "Tavrik.Model.ClientCondition_" + condition);
        // The item needs its ValueMax, or the check would also report that it is missing, and the
        // comparison with a single finding would fail.
        var items = new JsonArray(new JsonObject
        {
            ["ValueMax"] = 1, ["GameMode"] = gameMode,
            ["ClientConditions"] = new JsonArray(record),
        });
        // The items go through JSON text because the helper parses its fields from a string. They
        // replace all Items of the quest, so the condition is at Items[0].
        AMistakeInATableIsNamed("Quest.Offer_Fish.QuestInfo", new JsonObject { ["Items"] = items }.ToJsonString(),
            $"Quest.Offer_Fish: Items[0]: ClientCondition_{condition} never counts: {obstacle}");
    }

    [Fact]
    public void ATextCanHaveASizeOfItsOwn()
    {
        using var content = ContentWithSize("0.8");
        GameContent.LoadSources(content.Folder, "en_us");
        var text = ClientText.GetTitle_EditGuild;
        // In the file, the text comes first in its list and the size fourth. The two entries
        // between them are null here.
        Assert.Equal(("Your guild", 0.8f), (text.Text, text.FontSizeRate));
    }

    /// <summary>
    /// The case without findings shows that a valid size isn't reported. Its params array is then
    /// empty, and so must be the filtered findings.
    /// </summary>
    [Theory]
    [InlineData("0.8")]
    [InlineData("\"big\"", "en_us: ClientText.Title_EditGuild: its size has to be a positive number, such as 0.8")]
    [InlineData("-1", "en_us: ClientText.Title_EditGuild: its size has to be a positive number, such as 0.8")]
    public void AWrongSizeOfATextIsNamed(string size, params string[] findings)
    {
        using var content = ContentWithSize(size);
        var documents = Read(content.Folder);
        // The filter goes by the name of the text instead of the game's known faults. Other
        // findings about the copy, which has no drawings, therefore don't matter here.
        Assert.Equal(findings, ContentCheck.Run(documents).Findings.Where(static finding => finding.Contains("Title_EditGuild")));
    }

    /// <summary>
    /// The size is put into the file as raw JSON: 0.8 becomes a number, and "big" with its quotes a
    /// string. Other texts of ClientText stay, since Add merges the section. The caller has to
    /// dispose of the copy, which deletes its folder.
    /// </summary>
    static ContentCopy ContentWithSize(string size)
    {
        var content = new ContentCopy();
        content.Add("texts/en_us.json", $$""" "ClientText": { "Title_EditGuild": ["Your guild", null, null, {{size}}] } """);
        return content;
    }

    [Fact]
    public void AMissingSoundOfAPieceIsNamed()
    {
        // The board is XML, and this changes the first PopSound in it. Which piece that belongs to
        // depends on the content, so the test compares just the end of the message.
        _content.Board.Descendants("PopSound").First().Value = "Game_Plop";
        Assert.EndsWith(": there is no sound Game_Plop", Findings.Single());
    }

    [Fact]
    public void AScriptThatCannotBeReadIsNamed()
    {
        Scripts.First()!["RawData"] = "function DoAction(";
        // The reason after the file name is left open. Single also makes sure that the unreadable
        // script causes no further findings, for example about what it no longer defines.
        Assert.StartsWith($"scripts/{Scripts.First()!["Key"]}.js: ", Findings.Single());
    }

    [Theory]
    [InlineData("Game.GetStepsRest(context)", "there is no GameFunction.GetStepsRest")]
    [InlineData("Game.AddStep(context, 1)", "AddStep takes (ctx, step, stepShield)")]
    [InlineData("Game.GetPieceCount(context, 'Piece_Tomato', 'Mian')", "GetPieceCount: there is no LayerId Mian")]
    [InlineData("Game.GetPieceCount(context, 'Tomato', 'Main')", "GetPieceCount: the board has no Tomato")]
    [InlineData("Game.AddGamePet(context, 'MySide', 'Pet_Dog', 1, true)", "AddGamePet: there is no PetInfo Pet_Dog")]
    [InlineData("Gui.GetClientText(context, 'Lesson_None')", "GetClientText: there is no text Lesson_None")]
    [InlineData("context.EventKey == Events.LevelBegins", "there is no event LevelBegins")]
    [InlineData("context.EventKey == 'Tavrik.Functions.LevelBegins'", "there is no event LevelBegins")]
    [InlineData("Game.SetWrapTypeAll(context, 'Main', 'Snow', true)", "SetWrapTypeAll: there is no PieceWrapType Snow")]
    [InlineData("lessons = [{ speaker: 'Mei' }]", "there is no TutorialCharacterTypes Mei")]
    [InlineData("Use('Lessons'); isEvent(context, 'LevelBegins')", "there is no event LevelBegins")]
    [InlineData("lessons = [{ at: ['LevelBegins'], learnt: 'DishBlast' }]", "there is no event LevelBegins")]
    [InlineData("GetType('System.IO.File')", "scripts can't reach a type System.IO.File")]
    [InlineData("Use('Lesson')", "there is no script Lesson")]
    [InlineData("Game.PlaySound(context, 'Game_Plop')", "PlaySound: there is no sound Game_Plop")]
    [InlineData("Gui.CheckHotpotSlot(context, 'Hotpot_Soup')", "CheckHotpotSlot: there is no HotpotInfo Hotpot_Soup")]
    [InlineData("lessons = [{ name: 'Soup', press: ['NaviBar_Play'] }]", "there is no text Lesson_Soup")]
    [InlineData("const soups = ['Hotpot_Soup']", "there is no HotpotInfo Hotpot_Soup")]
    [InlineData("watchLessons(context)", "watchLessons is defined in Lessons: begin with Use(\"Lessons\")")]
    [InlineData("} function doAction(context) {", "the game calls DoAction, not doAction")]
    public void AMistakeInAScriptIsNamed(string line, string finding)
    {
        // The line to test lands in the fourth line of the script, which is where the finding must
        // point. DoAction above it uses an event, a function, a piece and a layer that exist, so
        // the test also fails if correct names are reported. The case "} function
        // doAction(context) {" closes Enter early and opens a second function, which the last
        // brace of the template then closes.
        Scripts.First()!["RawData"] = $$"""
            const Game = GetType("TavrikScripts.Functions.GameFunction"), Gui = GetType("TavrikScripts.Functions.GuiFunction");
            const Events = GetType("Tavrik.Functions.GuiTypes");
            function DoAction(context) { return Events.LevelStarted != Game.GetPieceCount(context, "Piece_Tomato", "Main"); }
            function Enter(context) { {{line}}; }
            """;
        Assert.Equal($"scripts/{Scripts.First()!["Key"]}.js, line 4: {finding}", Findings.Single());
    }

    /// <summary>A file that can't be read, or a type that doesn't exist, doesn't hide the mistakes in the other files.</summary>
    [Fact]
    public void OneMistakeHidesNoOther()
    {
        // Syntax errors need real files, because _content holds documents that are already parsed.
        // The findings aren't filtered below, so a fault in the real content would upset their
        // order too.
        using var content = new ContentCopy();
        // The type now appears twice, which makes the table unreadable although each line of it is
        // well formed.
        Change("tables/Hotpot.json", "\"type\"", "\"type\": \"HotpotInfo\",\n\"type\"");
        Change("texts/zh_tw.json", "{", "{ ,");
        Change("tables/Quest.json", "QuestIcon_Food", "QuestIcon_Meal");
        Change("tables/Pet.json", "\"FavorateFood\"", "\"FavoriteFood\"");
        // The others need this script, and the key could have been in the table that can't be read.
        Change("scripts/Lessons.js", "{", "{ {");
        Change("scripts/Lessons.Home.js", "Hotpot_Card_N", "Hotpot_Soup");
        Change("scripts/Lessons.Board.js", "Game.GetStepUsed", "Game.GetStepsUsed");
        var findings = ListFindings(Read(content.Folder)).ToArray();

        // The order is part of the test: first the files that can't be read, then the missing
        // type, the wrong fields and finally the scripts.
        Assert.Matches(@"^texts/zh_tw.json, line 1: ", findings[0]);
        Assert.Matches(@"^tables/Hotpot.json, line \d+: Duplicate property 'type'", findings[1]);
        Assert.Matches(@"^tables/Quest.json: \w+\.Icon: there is no type QuestIcon_Meal$", findings[2]);
        // Everything between the first three and the last three findings has to be about the
        // renamed field. Their number is left open, but All also passes for an empty list, so the
        // next line asks for at least one.
        Assert.All(findings[3..^3], static finding => Assert.EndsWith("PetInfo.FavoriteFood: there is no such field", finding));
        Assert.NotEmpty(findings[3..^3]);
        Assert.StartsWith("scripts/Lessons.js: ", findings[^3]);
        Assert.Matches(@"^scripts/Lessons.Board.js, line \d+: there is no GameFunction.GetStepsUsed$", findings[^2]);
        Assert.Matches(@"^scripts/Lessons.Home.js, line \d+: there is no HotpotInfo Hotpot_Soup$", findings[^1]);

        // Only the first occurrence is replaced. The old text is escaped and taken literally, but
        // a dollar sign in the new text would have a special meaning. If the old text isn't found,
        // the file stays as it is, and the assertions above miss their finding.
        void Change(string file, string old, string text) => File.WriteAllText(content.PathOf(file),
            new Regex(Regex.Escape(old)).Replace(File.ReadAllText(content.PathOf(file)), text, 1));
    }

    [Theory]
    [InlineData("zh_cn", "ClientText.LvOpen", null, "zh_cn: the text ClientText.LvOpen is missing")]
    [InlineData("zh_cn", "ClientText.LvOpen", "开放",
        "zh_cn: ClientText.LvOpen: Text doesn't show the same values as in the other languages")]
    [InlineData("zh_cn", "ClientText.LvOpen", "{0", "zh_cn: ClientText.LvOpen: Text has an invalid placeholder")]
    [InlineData("zh_cn", "ClientText.LvOpen", "{0} {1}", "zh_cn: ClientText.LvOpen: Text has {1}, but the game passes only 1")]
    public void AMistakeInATextIsNamed(string language, string key, string? text, string finding)
    {
        // The entries are grouped in sections, and this picks the one that has the key. It is the
        // array itself, so removing an entry from it removes the text from the language.
        var section = _content.Texts[language]["DataCollection"]!.AsArray()
            .First(s => s!["Data"]!.AsArray().Any(entry => (string?)entry!["Key"] == key))!["Data"]!.AsArray();
        var entry = section.First(entry => (string?)entry!["Key"] == key)!;
        if (text == null) section.Remove(entry);
        else entry["Component"]![0]!["Text"] = text;

        // Contains allows further findings, since one wrong text can break several rules: "{0}
        // {1}" uses a value that isn't passed, and also shows other values than the other
        // languages.
        Assert.Contains(finding, ContentCheck.Run(_content).Findings);
    }

    [Theory]
    [InlineData("Lesson_Clock", "Lesson_Clock", "Two clocks.", "its second sentence never comes")]
    [InlineData("Lesson_Robot", "Lesson_Robot", null, "it needs a second sentence")]
    [InlineData("Lesson_Robot", "Lesson_Robots", "Tap it.", "there is no such lesson")]
    public void ASentenceThatNoPlayerHearsIsNamed(string key, string newKey, string? second, string finding)
    {
        var entry = _content.Texts["en_us"]["DataCollection"]!.AsArray().SelectMany(static section => section!["Data"]!.AsArray())
            .First(entry => (string?)entry!["Key"] == key)!;
        // With a new name, the lesson also disappears under its old one. That can cause more
        // findings, so the test looks for its own among all of them.
        entry["Key"] = newKey;
        var text = entry["Component"]![0]!.AsObject();
        // The second sentence is the Description. It is removed first, so that null leaves the
        // lesson with one sentence, whatever the file had.
        text.Remove("Description");
        if (second != null) text["Description"] = second;

        Assert.Contains($"en_us: {newKey}: {finding}", ContentCheck.Run(_content).Findings);
    }
}
