/*
 * Tests how the login server judges a client's version, operator and resources, and how it offers
 * resource files over HTTP. Each test restarts the servers with its own options and asks through
 * AskLoginServer, which opens a new connection, so the player needn't log in again.
 */
using Tavrik.Model;

namespace Tavrik.Tests.Server;

public sealed class VersionTests : ServersTest
{
    readonly string _folder = Directory.CreateTempSubdirectory("resources").FullName;

    [Theory]
    [InlineData("1.0", "gr", AccountStatusCode.Successful)]
    [InlineData("0.9", "gr", AccountStatusCode.RequestNewAppVersion)]
    [InlineData("1.0", "xx", AccountStatusCode.OperatorFobbiden)]
    public void OldAndForeignClientsAreTurnedAway(string version, string operatorId, AccountStatusCode result)
    {
        // Version 1.0 and operator gr are the only ones listed. Version 0.9 is therefore sent to
        // the download address, while operator xx is refused without one.
        Restart(new()
        {
            Versions = new()
            {
                CurrentVersion = "1.0", ClientVersions = [new() { ClientVersion = "1.0", ResourceVersionSuffix = "7" }],
                OperatorConfigs = [new() { Enabled = true, OperatorId = "gr", OverrideAppUrl = "https://example.com/game" }],
            },
        });
        var reply = AskLoginServer(sender => sender.SendCheckVersionV2(new() { AppVersion = version, Operator = operatorId }));
        Assert.Equal((result, result == AccountStatusCode.RequestNewAppVersion ? "https://example.com/game" : ""),
            (reply.Result, reply.AppUrl));
        // Logging in applies the same rules, so skipping the version check doesn't help.
        Assert.Equal(result, AskLoginServer(sender =>
            sender.SendGooglePlayLogin(new() { AppVersion = version, Operator = operatorId, UserId = "a", MachineCode = "b" })).Result);
    }

    [Fact]
    public async Task ResourcesComeWithTheirManifests()
    {
        File.WriteAllText(Path.Combine(_folder, "0.Tables.json"), "all of it");
        Restart(new() { ResourceFolder = _folder });
        var old = AskLoginServer(sender => sender.SendCheckVersionV2(new()));
        // A client that names no resource address is outdated. Once it sends back the address from
        // this reply, it is up to date.
        Assert.Equal((AccountStatusCode.RequestNewResVersion, "0.Tables.json"), (old.Result, old.ResFiles.Single().ResFullName));
        Assert.Equal(AccountStatusCode.Successful,
            AskLoginServer(sender => sender.SendCheckVersionV2(new() { ResourceUrl = old.ResourceUrl })).Result);

        // The base address must end with a slash, or the relative names below would replace its
        // last part.
        using var http = new HttpClient { BaseAddress = new(old.ResourceUrl + "Android/") };
        Assert.Equal("all of it", await http.GetStringAsync("0.Tables.json"));
        Assert.Contains("FileName=\"0.Tables.json\" MD5=\"", await http.GetStringAsync("Version/VersionMD5.xml"));
        Assert.Contains("FileName=\"0.Tables.json\" Num=\"", await http.GetStringAsync("Version/VersionNum.xml"));
        // Because the slash is escaped, HttpClient doesn't resolve the path itself, and the server
        // has to answer a name that leads out of the resource folder.
        Assert.Equal(System.Net.HttpStatusCode.NotFound, (await http.GetAsync("%2e%2e%2fplayers.db")).StatusCode);
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
