/*
 * Checks how the login server's settings become addresses, resource versions and evaluation
 * access. The tests share one configuration that has duplicate, overriding and incomplete
 * operators. It needs no data store, so the class has no base.
 */
using Tavrik.LoginModel;

namespace Tavrik.Tests.Logins;

public class LoginServerConfigTests
{
    /// <summary>
    /// xUnit creates the class anew for each test, so tests can change this configuration without
    /// affecting one another.
    /// </summary>
    readonly LoginServerConfig _config = new()
    {
        BaseUrl = "http://x", DefaultOperator = "us", CurrentVersion = "2",
        AppUrlPattern = "{BaseUrl}/{Operator}/{ClientVersion}-{ResourceVersionSuffix}/{Operator}",
        ResourceUrlPattern = "{BaseUrl}/{ClientVersion}.{ResourceVersionSuffix}/{Operator}",
        ClientVersions = [new() { ClientVersion = "1", ResourceVersionSuffix = "7" },
            new() { ClientVersion = "2", ResourceVersionSuffix = "9" }],
        OperatorConfigs =
        [
            new() { OperatorId = "us", OperatorName = "We", ClientVersion = "1" },
            new() { OperatorId = "us", OperatorName = "Others", ClientVersion = "2", Enabled = true },
            new() { OperatorId = "shop", OverrideAppUrl = "http://shop" },
            new() { OperatorId = "soon", ClientVersion = "3" },
        ],
        Evaluation = new() { Enabled = true, OperatorId = "us", AppVersion = "3", EvaluationServerId = "e" },
    };

    /// <summary>
    /// The first entry for "us" wins although only the second is enabled, and its version 1 is
    /// used, not the current 2. An empty id means the default operator. A version that isn't listed
    /// gives an empty address, an unknown operator null.
    /// </summary>
    [Theory]
    [InlineData("us", "http://x/We/1-7/We")]
    [InlineData("", "http://x/We/1-7/We")]
    [InlineData("shop", "http://shop")]
    [InlineData("soon", "")]
    [InlineData("nobody", null)]
    public void OperatorsHaveAddressesOfTheirOwn(string id, string? url) => Assert.Equal(url, _config.GetAppUrl(id));

    [Fact]
    public void ResourcesGoByTheVersion()
    {
        // No operator is known here, so its placeholder stays in the address.
        Assert.Equal(("http://x/2.9/{Operator}", "2.9"), (_config.GetCurrentResourceUrl(), _config.GetFullResourceVersion()));
        Assert.Null(_config.GetResourceUrl("3"));
        _config.CurrentVersion = "3";
        // An unlisted version has no suffix, but the dot remains.
        Assert.Equal("3.", _config.GetFullResourceVersion());
    }

    [Fact]
    public void EvaluationIsForOneVersionOfOneOperator()
    {
        // Operator and version must both match.
        Assert.Same(_config.Evaluation, _config.GetOpEvaluationConfig("us", "3"));
        Assert.Null(_config.GetOpEvaluationConfig("us", "2"));
        Assert.True(_config.ConainsOpEvaluationServer("e"));
        _config.Evaluation.Enabled = false;
        Assert.False(_config.ConainsOpEvaluationServer("e"));
        // Settings without an evaluation part are allowed and give null.
        _config.Evaluation = null!;
        Assert.Null(_config.GetOpEvaluationConfig("us", "3"));
    }
}
