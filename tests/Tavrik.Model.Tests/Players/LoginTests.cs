/*
 * SetData brings loaded data into line with the current settings, changing the given object
 * itself, before the player uses it. The tests give it damaged data, random decks, incomplete
 * settings and a second player. They check that the repair is complete and stable, that a failed
 * login keeps the previous player, and that the tree keeps nothing of the one who was replaced.
 */
using Halvex;
using Halvex.Vuz.VirtualDom;
using Tavrik.Model;

namespace Tavrik.Tests.Players;

/// <summary>Tests how a player's data is repaired when it is loaded.</summary>
public class LoginTests : CacheTest
{
    [Fact]
    public void OldDataIsRepaired()
    {
        // The handler writes into the list of notifications, so the last assertion checks two
        // things at once: which quests were announced, and that nothing else was sent.
        Player.QuestAdded += (quest, isInit) => Player.Notifications.Add($"{quest.Quest} {isInit}");
        Player.SetData(new GameData
        {
            CharacterLevel = 40,
            EquipPetAttackSlots = 1,
            CharacterAbility = new() { Professions = [CardProfession.Cooking, CardProfession.Warrior] },
            Pets = [Pet("bee"), Pet("dog"), null!, Pet("ant"), Pet("unknown")],
            CardDecks =
            [
                new() { Cards = ["", "bee"], Profession = CardProfession.Warrior },
                new() { Cards = ["dog", null!, "x", "y", "z", "a", "b", "c"], Profession = CardProfession.Spell },
                null!, new(), new(), new(), new(),
            ],
            HotpotSlots = [new(), new() { Rank = 2 }, new(), new(), new(), new()],
            DailyTaskSlots = [new() { DailyTask = "win" }, null!, new() { DailyTask = "boil" },
                new() { DailyTask = "win", Value = 1 }, new()],
            SeasonData = new() { SeasonId = "winter", Level = 9 },
            Quests = [new() { Quest = "forgotten" }, new() { Quest = "fish" }, null!, new() { Quest = "cook" }],
            OpenedSites = ["harbour", "market", "harbour"],
            Sites = [new() { Site = "market", OfferEnabled = true }],
            SoloAdventureItems = [null!, new() { Level = "cave" }, null!, null!, null!],
        });

        var data = Player.Data!;
        Assert.Equal(["bee", "ant"], data.Pets.Select(pet => pet.Pet));
        Assert.Equal((10, 3, 4), (data.CharacterLevel, data.Pets[0].Version, data.HotpotSlots.Count));
        // Four slots are free of charge, and the empty ones are filled with pets.
        Assert.Equal(4, data.EquipPetAttackSlots);
        // bee keeps its place in the first deck and ant fills the empty slot before it. The second
        // deck holds no pet that the player has, so it is filled in the order of the pets. With
        // two pets, the other open slots stay null, and the seven decks are cut to five.
        Assert.Equal(["ant bee - - - -", .. Enumerable.Repeat("bee ant - - - -", 4)], data.CardDecks.Select(Text));
        Assert.Equal([CardProfession.Warrior, CardProfession.Neutral], data.CardDecks.Take(2).Select(deck => deck.Profession));
        Assert.Equal([CharacterAbilities.DishLength], data.CharacterAbility.Abilities);
        // Null and empty slots are dropped, and so is the second "win". The first one stays,
        // although the second has more progress.
        Assert.Equal(["win 0", "boil 0"], data.DailyTaskSlots.Select(slot => $"{slot.DailyTask} {slot.Value}"));
        Assert.Equal(("summer", 0), (data.SeasonData.SeasonId, data.SeasonData.Level));
        Assert.Equal(["fish", "cook"], data.Quests.Select(quest => quest.Quest));
        // The sites in OpenedSites move to Sites, after which the old list is emptied. market is
        // there already and harbour is listed twice, but each ends up with one record.
        Assert.Equal(["market", "harbour"], data.Sites.Select(site => site.Site));
        Assert.Empty(data.OpenedSites);
        Assert.Equal([null, "cave", null], data.SoloAdventureItems.Select(item => item?.Level));
        Assert.Equal((4, 2), (Player.ResourceIslandList.Count, data.ShopChests.Count));
        // There are no other notifications, because the client repairs its own copy.
        Assert.Equal(["fish True", "cook True"], Player.Notifications);
    }

    [Fact]
    public void RandomDecksSettleAtOnce()
    {
        // The fixed seed makes a failure repeatable. The ranges go past the limits on purpose,
        // with up to 7 decks of up to 8 cards where 5 decks of 6 are kept.
        var random = new Random(7);
        for (var i = 0; i < 3000; i++)
        {
            var data = new GameData
            {
                CharacterLevel = random.Next(12),
                EquipPetAttackSlots = random.Next(8),
                Pets = [.. World.Pets.Where(_ => random.Next(3) > 0).Select(Pet).OrderBy(_ => random.Next())],
                CardDecks = [.. Enumerable.Range(0, random.Next(8)).Select(_ => new PlayerCardDeck
                {
                    Profession = (CardProfession)random.Next(6),
                    Cards = [.. Enumerable.Range(0, random.Next(9)).Select(_ => random.Next(3) == 0
                        ? "" : World.Pets[random.Next(World.Pets.Length)])],
                })],
            };
            Player.SetData(data);
            // ToArray takes the texts now. A lazy query would read the decks after the second
            // login and compare them with themselves.
            var first = data.CardDecks.Select(Text).ToArray();
            Player.SetData(data);
            Assert.Equal(first, data.CardDecks.Select(Text));
        }
    }

    static PlayerPetItem Pet(string key) => new() { Pet = key, Level = 1 };
    static string Text(PlayerCardDeck deck) => string.Join(' ', deck.Cards.Select(card => card ?? "-"));

    [Fact]
    public void LoginFailsWithTheNamesOfMissingSettings()
    {
        Player.SetData(Beginner);
        ProcessState.Reset();
        Load([.. World.Records.Where(entry => entry.Key is not ("player" or "season")),
            ("game", new QuorlGameConfig { HotpotSlotOpenLevels = "slotLevels" })]);
        var error = Assert.Throws<InvalidOperationException>(() => Player.SetData(new GameData()));
        Assert.Equal("The game's settings lack PlayerConfig, SeasonConfig, CookingSlotOpenLevels.", error.Message);
        // The failed login names every missing setting in one message and leaves the previous
        // player in place.
        Assert.Equal(42, Player.PlayerId);
    }

    [Fact]
    public void NextPlayerFindsNothingOfTheLast()
    {
        var old = Beginner;
        old.Pets = [Pet("cat")];
        old.OpenedGameSystem = [GameSystemEnum.RingCat, GameSystemEnum.GoldCat];
        old.DisabledClientGlobalTriggers = ["intro"];
        old.CustomDatas = [new() { Key = "house.colour", Value = "red" }];
        GameData? left = null;
        // The listener accepts the data only if Player.Data is still the same object, which proves
        // that the event comes before the replacement.
        Player.DataReplacing.AddListener(data => left = Player.Data == data ? data : null);
        Player.SetData(old);
        Assert.Null(left);
        var tree = new VuzTree();
        Player.SetVuz(tree);
        Assert.Equal(["cat", "red", false, true], Mapped());

        Player.SetData(new GameData { OpenedGameSystem = [GameSystemEnum.GoldCat] });
        Assert.Same(old, left);
        // Each kind of entry has its own state when nothing is recorded: pets and custom data are
        // null, a trigger is on, and a game system is closed.
        Assert.Equal([null, null, true, false], Mapped());
        // Both players have GoldCat, so clearing the old player's entries must not remove what the
        // new one brings.
        Assert.Equal(true, tree.GetData("GameDataMapped.OpenSystems.GoldCat"));

        object?[] Mapped() => [(tree.GetData("GameDataMapped.Pets.cat") as PlayerPetItem)?.Pet,
            tree.GetData("GameDataMapped.CustomDatas.house.colour"),
            tree.GetData("GameDataMapped.GlobalTriggers.intro"), tree.GetData("GameDataMapped.OpenSystems.RingCat")];
    }
}
