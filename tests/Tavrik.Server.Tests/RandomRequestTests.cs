/*
 * Sends thousands of generated requests as one player and fails when a reply reports an internal
 * error. The request types are found by reflection and filled by RandomRecords from a small set of
 * values, while FinishGame adds reports that fit the running game. The player first gets plenty of
 * currency and open game systems, so that many requests get beyond the simplest refusals.
 * RefusalOf turns a refusal into its status code, since being refused is a normal result here.
 */
using System.Reflection;
using CsCheck;
using Halvex;
using Halvex.Networking;
using Halvex.Tests.Records;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.Server;

namespace Tavrik.Tests.Server;

/// <summary>
/// Sends random requests, while time passes and the servers are restarted now and then. There must be no internal
/// errors, and after each reply the client must have the same data as the server.
/// </summary>
public sealed class RandomRequestTests : ServersTest
{
    readonly string _folder = Directory.CreateTempSubdirectory("players").FullName;

    /// <summary>
    /// Few keys, so that random requests often hit something that exists. The empty and the unknown
    /// key test the refusals.
    /// </summary>
    static readonly string[] _keys = ["Level_1_01", "Level_1_02", "Pet_Duck", "Pet_Cat", "Hotpot_Gold_N", "Quest_Harbour1", "Offer_Fish",
        "Site_Harbour", "HotpotEpicReward", "Guild_Simmer", "Cat", "", "unknown"];

    /// <summary>Sends the same requests each time. To test more of them, run <c>REQUESTS=100000 ./test RandomRequest</c>.</summary>
    [Fact]
    public void WhateverAPlayerSendsTheDataStaysSound()
    {
        Restart(new() { Folder = _folder });
        LogIn("mo");
        SocialConfig.Default!.SocialShareEnabled = true;
        SocialConfig.Default!.Platform = AdsPlatforms.Custom;
        var count = int.Parse(System.Environment.GetEnvironmentVariable("REQUESTS") ?? "3000");
        // Finds the request types by their attribute, so a new request is tested without a change
        // here. GameLogin is left out because LogIn takes care of it. Reflection promises no
        // order, so sorting by name keeps an index on the same type in each run.
        var requests = typeof(ProtocolFormatter).Assembly.GetTypes()
            .Where(type => type.Namespace == typeof(ProtocolFormatter).Namespace && type != typeof(GameLogin))
            .Where(type => type.GetCustomAttributes().Any(attribute => attribute.GetType().Name.StartsWith("RequestAttribute")))
            .OrderBy(type => type.Name, StringComparer.Ordinal).ToArray();
        // Mixes extreme numbers with small ones that are likely to be valid. The player's own id
        // is among them, which is why the login has to come first.
        var values = new RandomRecords().With(_keys).With(int.MinValue, -1, 0, 1, 2, 3, 4, 5, 20, int.MaxValue)
            .With(0L, 1, 101, 107, Client.PlayerId).With(default(DateTime));
        // The fixed seed repeats the same choices, so a failure can be run again.
        var random = new PCG(1, 1);
        Change(player =>
        {
            player.Give(new() { Gold = 100_000, Diamond = 10_000, Experience = 1000, SoySauce = 1000, Wasabi = 1000 });
            player.AddInventoryItem("Item_LobsterSmall", 1000);
            player.UnlockGameSystem(GameSystemEnum.ChallengeMode);
            player.UnlockGameSystem(GameSystemEnum.ResourceIsland);
            player.UnlockGameSystem(GameSystemEnum.ShopStrengthen);
            // These levels bring people to the map.
            foreach (var level in new[] { "Level_1_03", "Level_2_02" }) player.ClearLevel(level, 3, 1);
        });

        for (var i = 0; i < count; i++)
        {
            // About one request in five reports the end of the running game. Without a running
            // game FinishGame returns null, and a random request takes its place.
            var request = random.Next(5) == 0 && FinishGame(random) is { } finish ? finish
                : values.Of(requests[(int)random.Next((uint)requests.Length)]).Generate(random, null, out _);
            // The request already exists at this point, so a report for a running game may reach
            // servers that have only just loaded that game again.
            if (random.Next(400) == 0)
            {
                Restart(new() { Folder = _folder });
                LogIn("mo");
            }
            if (random.Next(10) == 0) Device.Now = Device.Now.AddMinutes((int)random.Next(600));
            // The client is looked up for each request, because a login after a restart may have
            // replaced it.
            var refusal = RefusalOf(TavrikClientGlobal.GameClient!.Send<object, object>(request, NetworkDeliveryMethods.Default, 1));
            Assert.True(refusal != nameof(StatusCodes.ServerInternalError),
                $"{RecordText.Of(request)}\n{string.Join("\n", Device.Errors.TakeLast(2))}");
            Device.Entries.Clear();
        }
    }

    /// <summary>Returns a report for the running game, if there is one. Random requests hardly ever fit it.</summary>
    object? FinishGame(PCG random)
    {
        if (Player.Saved.Game is not { } game) return null;
        var info = new FinishLevelInfo { LevelKey = game.Level, TowerCleared = random.Next(2) == 0, Score = (int)random.Next(20_000) };
        // Each mode has its own request for the end of a game. The last case takes all modes not
        // named above it, so a new mode with another request needs a case here.
        return game.Mode switch
        {
            GameModeEnum.Level => new FinishLevel { Info = info },
            GameModeEnum.ChallengeBattle => new FinishBattle { Info = info },
            GameModeEnum.ResourceIsland => new FinishResIslandBattle { Id = Client.GetResourceIsland(game.Index)?.Id!, Info = info },
            GameModeEnum.GuildAdventure => new FinishGuildAdventure { Info = info },
            GameModeEnum.SoloAdventure => new FinishSoloAdventure { Index = game.Index, Info = info },
            _ => new FinishBlackIronActivity { Info = info },
        };
    }

    /// <summary>
    /// Returns null for a normal reply. Only an ExecuteException counts as a refusal; any other
    /// exception goes through and fails the test.
    /// </summary>
    string? RefusalOf(IFuture<object> request)
    {
        try
        {
            Ask(request);
            return null;
        }
        catch (ExecuteException e)
        {
            return e.StatusCode;
        }
    }

    public override void Dispose()
    {
        // The servers stop before their folder is deleted.
        base.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
