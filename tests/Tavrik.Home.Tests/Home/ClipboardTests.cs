namespace Tavrik.Tests;

public class ClipboardTests() : StageTest(hasServices: true)
{
    /// <summary>Only invitations may be taken from the clipboard, and the content has none.</summary>
    [Fact]
    public void CopiedTextsStayThereWhenThePlayerReturnsToTheGame()
    {
        const string headline = "【明天下午三点全公司在一楼大会议室开会请准时参加】";
        Content.LoadWorld();
        Theatre.Platform.Clipboard = headline;
        Rexes.OnApplicationFocus.Invoke(true);
        Assert.Equal(headline, Theatre.Platform.Clipboard);
    }
}
