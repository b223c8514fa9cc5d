/*
 * Starts the servers with settings that keep the game out, and checks what the player is told and
 * where they are led. The settings reach the servers through their options, so each test has to
 * restart the servers before it waits for the dialog.
 */
using Tavrik.LoginModel;

namespace Tavrik.Tests.Boot;

/// <summary>Tests what happens if the login server doesn't let this version of the game in.</summary>
public class VersionTests : GameTest
{
    /// <summary>
    /// The second case names the operator without enabling it. The third has no address to lead to,
    /// so only the message is checked.
    /// </summary>
    public static TheoryData<LoginServerConfig, string> Refusals => new()
    {
        { new() { Blocking = true }, "The market is being swept" },
        { new() { OperatorConfigs = [new() { OperatorId = "gr" }] }, "You can't log in from here" },
        { new() { CurrentVersion = "9" }, "Need to download new version of client" },
    };

    [Theory, MemberData(nameof(Refusals))]
    public void APlayerLearnsWhyTheyCantLogIn(LoginServerConfig versions, string reason)
    {
        StartServers(options => options with { Versions = versions });
        Until(() => CanPress("CommonDialog_Ok"));
        Assert.Contains(reason, Texts);
    }

    [Fact]
    public void AnOldGameLeadsToTheNewOneAndEnds()
    {
        const string Address = "https://example.com/quorl";
        StartServers(static options => options with
        {
            Versions = new()
            {
                CurrentVersion = "9",
                OperatorConfigs = [new() { Enabled = true, OperatorId = "gr", OverrideAppUrl = Address }],
            },
        });
        Press("CommonDialog_Ok");
        // Exactly one address may be opened, and it has to be the one configured for the operator.
        Assert.Equal([new(Address)], Machine.OpenedAddresses);
        Assert.True(Theatre.IsExitRequested);
    }
}
