namespace Tavrik.Tests;

public class ClipboardTests : StageTest
{
    public ClipboardTests() : base(hasServices: true) => Content.LoadWorld();

    /// <summary>Only invitations may be taken from the clipboard.</summary>
    [Fact]
    public void CopiedTextsStayThereWhenThePlayerReturnsToTheGame()
    {
        const string Headline = "【明天下午三点全公司在一楼大会议室开会请准时参加】";
        Theatre.Platform.Clipboard = Headline;
        Rexes.OnApplicationFocus.Invoke(true);
        Assert.Equal(Headline, Theatre.Platform.Clipboard);
    }

    /// <summary>The player has copied it to send it to a friend. An invitation from a friend is accepted and removed.</summary>
    [Fact]
    public void ThePlayersOwnInvitationStaysThere()
    {
        const string Own = "Quorl#23456789ABCDEFGH Come! #Quorl", Other = "Quorl#HGFEDCBA98765432 Come! #Quorl";
        new ClipboardShare().Invite(Own);
        Rexes.OnApplicationFocus.Invoke(true);
        Assert.Equal((Own, (string?)null), (Theatre.Platform.Clipboard, Rexes.InvitationCode.Value));
        Theatre.Platform.Clipboard = $" {Other}\n";
        Rexes.OnApplicationFocus.Invoke(true);
        Assert.Equal(("", "HGFEDCBA98765432"), (Theatre.Platform.Clipboard, Rexes.InvitationCode.Value));
    }
}
