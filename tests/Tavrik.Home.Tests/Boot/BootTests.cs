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

    /// <summary>One file contains the id of the player, and the other one the secret that belongs to it.</summary>
    [Theory]
    [InlineData("preferences.json")]
    [InlineData("secrets.json")]
    public void APlayerIsFoundWithoutOneOfTheirFiles(string file)
    {
        LogIn();
        var player = Client.PlayerId;
        QuitGame();
        File.Delete(Path.Combine(Folder("client"), file));
        StartGame();
        LogIn();
        Assert.Equal(player, Client.PlayerId);
    }
}
