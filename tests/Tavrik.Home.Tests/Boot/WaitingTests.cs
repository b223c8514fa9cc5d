/*
 * Puts single components on an empty stage, without a server, and sets the shared values they
 * react to. The tests then read the labels or the log to see which words the player gets while
 * waiting.
 */
using Stage;
using Stage.Hosting;
using static Stage.Widgets;

namespace Tavrik.Tests.Boot;

/// <summary>Tests what players read while a server takes its time.</summary>
public class WaitingTests : StageTest
{
    [Fact]
    public void TheWaitingSignHasOneMoreDotEachSecond()
    {
        var sign = Make<LoadingLockComponent>();
        Theatre.Step();
        Rexes.LoadingScreenLock.Value = true;
        List<string> texts = [];
        for (var second = 0; second < 5; second++)
        {
            // A second has 60 steps. Reading after 30 of them hits the middle of each second, away
            // from the moment when the text changes. The fifth reading, after three dots, starts
            // again with none.
            Theatre.Step(30);
            texts.Add(string.Concat(sign.Object.FindAll<Label>().Select(static label => label.Text)));
            Theatre.Step(30);
        }
        const string Words = "Loading at full steam";
        Assert.Equal([Words, Words + ".", Words + "..", Words + "...", Words], texts);
    }

    [Theory]
    [InlineData("Log in", "Logging in, please wait")]
    [InlineData("Register", "Registering, please wait")]
    public void AStatusReplacesTheLoginPanel(string button, string status)
    {
        var panel = Make<PasswordLoginRegisterComponent>();
        // The panel only becomes active once this value is set and the stage has made a step.
        Rexes.LoginDialog.Value = new();
        List<string> log = [];
        Rexes.AddUiLog.AddActionListener((_, text) => log.Add(text));
        Theatre.Step();
        Assert.True(panel.Active);
        Theatre.ClickOn(panel.Object.FindAll<Button>().Single(other => other.Text == button));
        Assert.False(panel.Active);
        Assert.Equal([status], log);
    }
}
