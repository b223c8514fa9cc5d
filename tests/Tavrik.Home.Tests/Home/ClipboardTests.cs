namespace Tavrik.Tests;

public class ClipboardTests : StageTest
{
    public ClipboardTests() : base(hasServices: true) => Content.LoadWorld();

    /// <summary>Only invitations may be taken from the clipboard.</summary>
    [Fact]
    public void CopiedTextsStayThereWhenThePlayerReturnsToTheGame()
    {
        const string headline = "【明天下午三点全公司在一楼大会议室开会请准时参加】";
        Theatre.Platform.Clipboard = headline;
        Rexes.OnApplicationFocus.Invoke(true);
        Assert.Equal(headline, Theatre.Platform.Clipboard);
    }

    /// <summary>The player has copied it to send it to a friend. An invitation from a friend is accepted and removed.</summary>
    [Fact]
    public void ThePlayersOwnInvitationStaysThere()
    {
        const string own = "Quorl#23456789ABCDEFGH Come! #Quorl", other = "Quorl#HGFEDCBA98765432 Come! #Quorl";
        new ClipboardShare().Invite(own);
        Rexes.OnApplicationFocus.Invoke(true);
        Assert.Equal((own, (string?)null), (Theatre.Platform.Clipboard, Rexes.InvitationCode.Value));
        Theatre.Platform.Clipboard = $" {other}\n";
        Rexes.OnApplicationFocus.Invoke(true);
        Assert.Equal(("", "HGFEDCBA98765432"), (Theatre.Platform.Clipboard, Rexes.InvitationCode.Value));
    }
}
