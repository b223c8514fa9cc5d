using Stage;

namespace Tavrik.Tests.Boot;

public class PlayerNameTests : GameTest
{
    /// <summary>If a name is refused, the window stays open and shows the reason until the player types another one.</summary>
    [Fact]
    public void ThePlayerIsAskedUntilTheServerTakesTheirName()
    {
        Submit(" ", "A name needs at least one letter.");
        Submit("m", "A name has 3 to 24 letters.");
        // The field only takes as many characters as the server allows, which are eight Chinese ones.
        Submit("红烧肉大王老李小张", null);
        LogIn();
        Assert.Equal("红烧肉大王老李小", Player.Data.PlayerName);
    }

    void Submit(string name, string? refusal)
    {
        Until(() => CanPress("UserNameInput_Submit"));
        Theatre.Find<UserNameInput>()!.Object.FindAll<TextField>().Single().Text = name;
        Assert.DoesNotContain("A name needs", Texts);
        Press("UserNameInput_Submit");
        Until(() => refusal == null ? !CanPress("UserNameInput_Submit") : Texts.Contains(refusal));
    }
}
