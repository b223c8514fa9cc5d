namespace Tavrik.Tests.Boot;

public class BootTests : GameTest
{
    [Fact]
    public void ANewPlayerComesToTheMainScreenAndIsKnownTheNextTime()
    {
        LogIn();
        var player = Client.PlayerId;
        QuitGame();
        StartGame();
        LogIn();
        Assert.Equal(player, Client.PlayerId);
    }
}
