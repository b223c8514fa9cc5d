namespace Tavrik.Tests.Server;

public class PlayerNameTests : ServersTest
{
    [Theory]
    [InlineData("  Mei ", "Mei", null)]
    [InlineData(" ", "", "PlayerNameLengthInvalid")]
    [InlineData("a name that no sign over a stall has room for", "", "PlayerNameLengthInvalid")]
    public void NamesAreTrimmedAndFitOnASign(string typed, string name, string? refusal)
    {
        if (refusal == null) Assert.True(Ask(Sender.SendSetPlayerName(new() { Name = typed })).IsSuccessed);
        else Assert.Equal(refusal, Refusal(Sender.SendSetPlayerName(new() { Name = typed })));
        Assert.Equal((name, name), (Client.PlayerName, Player.PlayerName));
    }

    [Fact]
    public void ANameIsGivenOnce()
    {
        Ask(Sender.SendSetPlayerName(new() { Name = "Mei" }));
        LogIn("lin");
        Assert.Equal("PlayerNameHadBeenUsed", Refusal(Sender.SendSetPlayerName(new() { Name = "Mei" })));
        LogIn("mo");
        Assert.Equal("Mei", Client.PlayerName);
    }
}
