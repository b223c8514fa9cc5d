/*
 * Checks that the server cleans a typed name, refuses names whose cleaned length doesn't fit, and
 * gives each name to one player. The tests send names through Sender and then compare what is
 * stored.
 */
namespace Tavrik.Tests.Server;

public class PlayerNameTests : ServersTest
{
    [Theory]
    [InlineData("  Mei ", "Mei", null)]
    [InlineData("Mei\n  \u200B\u3000Li\uFE0F", "Mei Li", null)]
    [InlineData("\u202EMei\u2066", "Mei", null)]
    [InlineData("红烧肉大王老李", "红烧肉大王老李", null)]
    [InlineData("\u3164\u2800\u3164", "", "PlayerNameLengthInvalid")]
    [InlineData("\u0301\u0302\u0303", "", "PlayerNameLengthInvalid")]
    [InlineData(" ", "", "PlayerNameLengthInvalid")]
    [InlineData("a name that no sign over a stall has room for", "", "PlayerNameLengthInvalid")]
    public void NamesAreCleanedAndFitOnASign(string typed, string name, string? refusal)
    {
        if (refusal == null) Assert.True(Ask(Sender.SendSetPlayerName(new() { Name = typed })).IsSuccessed);
        else Assert.Equal(refusal, Refusal(Sender.SendSetPlayerName(new() { Name = typed })));
        // After a refusal both sides must still hold the empty name they started with, so a
        // refused name is not stored even in part.
        Assert.Equal((name, name), (Client.PlayerName, Player.PlayerName));
    }

    [Fact]
    public void ANameIsGivenOnce()
    {
        Ask(Sender.SendSetPlayerName(new() { Name = "Mei" }));
        LogIn("lin");
        // The second and third spellings contain invisible characters or a trailing space. The
        // comparison uses the cleaned name, so they count as "Mei" too.
        foreach (var name in new[] { "Mei", "Mei\u200E", "M\u2060ei " })
            Assert.Equal("PlayerNameHadBeenUsed", Refusal(Sender.SendSetPlayerName(new() { Name = name })));
        LogIn("mo");
        Assert.Equal("Mei", Client.PlayerName);
    }
}
