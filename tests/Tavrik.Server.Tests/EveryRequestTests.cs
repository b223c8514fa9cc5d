using System.Reflection;
using Halvex;
using Halvex.Networking;
using Tavrik.LoginModel;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Server;

/// <summary>Every request is sent once, empty as it is: it is answered or refused, and never breaks anything.</summary>
public class EveryRequestTests : ServersTest
{
    /// <summary>What has no answer, and why. Whoever adds an answer takes the request out.</summary>
    static readonly Dictionary<string, string> _unanswered = new()
    {
        ["Names a player without any proof."] = "ReLogin",
        ["No client sends it."] = "AndroidCPLoginV2 PlatformLoginV2 RequestUpdateGuild",
        ["No network vouches for an advertisement."] =
            "AdsClaimExLevelReward AdsCookingSpeedUp AdsRecoverVitality AdsSiteChestUp AdsStarChestUp",
        ["Nothing says what such an item does on the board, and it would cost diamonds."] = "UseMagicItem",
        ["The shop sells no strengthening, and achievements need no refreshing."] =
            "RefreshAchievement ShopBuyStrengthen ShopClearStrengthenCD",
        ["The content offers no sharing."] = "GetCardInvitationCode GetGuildInvitationCode SocialShareNewCard",
    };

    static IEnumerable<Type> Requests(string protocol) => typeof(GameData).Assembly.GetTypes()
        .Where(type => type.Namespace == protocol
            && type.GetCustomAttributes().Any(attribute => attribute.GetType().Name.StartsWith("RequestAttribute")))
        .OrderBy(type => type.Name, StringComparer.Ordinal);

    [Fact]
    public void EveryRequestGetsAnAnswer()
    {
        List<string> unanswered = [], broken = [];
        foreach (var request in Requests(typeof(DebugLogin).Namespace!)) Send(request, TavrikClientGlobal.GameClient!);
        foreach (var request in Requests(typeof(CheckVersionV2).Namespace!))
        {
            using var client = Connect(Servers.EndPoint);
            Send(request, client);
        }
        Assert.Empty(broken);
        Assert.Equal(_unanswered.Values.SelectMany(names => names.Split(' ')).Order(), unanswered.Order());

        void Send(Type request, NetworkClient client)
        {
            object? reply = null;
            client.Send(Activator.CreateInstance(request)!, NetworkDeliveryMethods.Default, 1).OnResult(result => reply = result)
                .OnError(error => reply = error);
            Until(() => reply != null);
            if (reply is not ErrorResult error) return;
            if (error.StatusCode == nameof(StatusCodes.ServerNotImplemented)) unanswered.Add(request.Name);
            else if (error.StatusCode == nameof(StatusCodes.ServerInternalError)) broken.Add(request.Name);
        }
    }
}
