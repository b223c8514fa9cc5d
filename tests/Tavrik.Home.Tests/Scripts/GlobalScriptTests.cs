using System.Text.Json.Nodes;
using Halvex;
using Halvex.EngineVuz;
using Tavrik.Data;
using Tavrik.SubSystems;

namespace Tavrik.Tests.Scripts;

/// <summary>Tests the script that runs during the whole game.</summary>
public class GlobalScriptTests : GameTest
{
    const string Name = "Tutorial.ClientGlobalController";

    [Fact]
    public void OneThatFailsStopsNothingElse()
    {
        LogIn();
        Replace("function Update() { throw new Error('broken in each step'); } function GetTrigger() { throw new Error('broken'); }");
        Rexes.GameLoggedIn.Invoke();
        Theatre.Step();
        Assert.Contains(Log, static line => line.Contains("broken"));
        var requests = Servers.Requests;
        AdvanceClock(TimeSpan.FromSeconds(10));
        Until(() => Servers.Requests > requests);
        Assert.Single(Log, static line => line.StartsWith("Error", StringComparison.Ordinal) && line.Contains("broken in each step"));
    }

    [Fact]
    public void OneThatCantBeReadLeadsToARetry()
    {
        Until(static () => EngineVuzApplication.IsDataLoaded.Value);
        Replace("function (");
        Press("CommonDialog_Ok");
        LogIn();
    }

    [Theory]
    [InlineData("Guild", false, true)]
    [InlineData("Guild", true, false)]
    [InlineData("PetSlot", false, true)]
    [InlineData("PetSlot", true, false)]
    public void NobodyIsOfferedWhatTheyHave(string opening, bool hasIt, bool isOffered)
    {
        LogIn();
        LetUnlock(opening);
        if (hasIt) Change(static player => player.UpdateOpenPetSlot(4, 4));
        if (hasIt) Ask(static () => TavrikClientGlobal.Sender.SendJoinGuild(new() { GuildId = "Guild_Simmer" }));
        Rexes.ForceReboot.Invoke();
        Until(() => !IsLoggedIn);
        LogIn();
        Theatre.Step(120);
        Assert.Equal(isOffered, Texts.ReplaceLineEndings(" ").Contains(TextHelper.GetText("Open_" + opening)));
    }

    /// <summary>
    /// Players who haven't fought since cook-offs were unlocked are invited at the next return. Other parts of the game are
    /// only unlocked later, because their windows would close the invitation.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void OnlyPlayersWhoHaveNeverFoughtAreInvited(int battles, bool isInvited)
    {
        LogIn();
        LetUnlock("Guild");
        Change(player => player.Stats.BattleTimes = battles);
        // The new level isn't celebrated.
        Rexes.RequireCharacterLevelUpPop.Value = false;
        Rexes.ChallengeInvite.Value = true;
        Theatre.Scenes.Load(AppSubSystem.MainScene);
        // On a busy machine, the main screen opens late.
        Until(() => IsInvited() || HearsOfGuilds());
        Theatre.Step(60);
        Assert.Equal((isInvited, !isInvited), (IsInvited(), HearsOfGuilds()));

        bool IsInvited() => Theatre.Find<ChallengeTipsWindowComponent>()?.IsPoppedUp() == true;
    }

    /// <summary>The press that closes the message would also close the explanation, which nobody can read behind it.</summary>
    [Fact]
    public void NothingIsExplainedBehindAMessage()
    {
        LogIn();
        LetUnlock("Guild");
        // The new level isn't celebrated.
        Rexes.RequireCharacterLevelUpPop.Value = false;
        Client.NoticeMessage = ClientText.KitchenClosed;
        Theatre.Scenes.Load(AppSubSystem.MainScene);
        Until(() => CanPress("OkDialog_Ok"));
        Theatre.Step(120);
        Assert.False(HearsOfGuilds());
        Press("OkDialog_Ok");
        Theatre.Scenes.Load(AppSubSystem.MainScene);
        Until(HearsOfGuilds);
    }

    bool HearsOfGuilds() => Texts.ReplaceLineEndings(" ").Contains(TextHelper.GetText("Open_Guild"));

    /// <summary>Makes sure that the next return to the main screen can only unlock this part of the game.</summary>
    void LetUnlock(string opening)
    {
        // Until then, the first main screen could unlock it.
        Theatre.Step(120);
        Change(player =>
        {
            player.UpdateCharacterLevel(5);
            foreach (var other in new[] { "PetSlot", "CardDeck", "Guild" })
                player.UpdateClientGlobalTriggerEnabled("Open_" + other, other == opening);
        });
    }

    static void Replace(string source)
    {
        var script = new JsonObject { ["Key"] = Name, ["RawData"] = source, ["Component"] = new JsonArray() };
        DataStorage.LoadCollection(new JsonObject { ["Key"] = Name, ["Data"] = new JsonArray(script) }.ToJsonString(),
            DataConflictMode.Override);
    }
}
