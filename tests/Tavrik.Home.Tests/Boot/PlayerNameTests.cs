using Stage;

namespace Tavrik.Tests.Boot;

public class PlayerNameTests : GameTest
{
    /// <summary>If a name is refused, the window stays open and shows the reason.</summary>
    [Fact]
    public void ThePlayerIsAskedUntilTheServerTakesTheirName()
    {
        Submit(" ", "A name needs at least one letter.");
        Submit(new('m', 100), "too long");
        Submit("Momo", null);
        LogIn();
        Assert.Equal("Momo", Player.Data.PlayerName);
    }

    void Submit(string name, string? refusal)
    {
        Until(() => CanPress("UserNameInput_Submit"));
        Theatre.Find<UserNameInput>()!.Object.FindAll<TextField>().Single().Text = name;
        Press("UserNameInput_Submit");
        Until(() => refusal == null ? !CanPress("UserNameInput_Submit") : Texts.Contains(refusal));
    }
}
