/*
 * Finds the request types by reflection and sends an empty instance of each, so a new request is
 * covered without a change here. Send sorts the replies: requests that aren't implemented go to
 * one list, internal errors to another, and any other answer or refusal is fine. At the end, no
 * request may be broken, and the unanswered ones must be exactly those in the table.
 */
using System.Reflection;
using Halvex;
using Halvex.Networking;
using Tavrik.LoginModel;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Server;

/// <summary>Sends every request once without any data. Each must be answered or refused, but never with an internal error.</summary>
public class EveryRequestTests : ServersTest
{
    /// <summary>The requests that have no answer, grouped by the reason. If you add an answer, remove its request from here.</summary>
    static readonly Dictionary<string, string> _unanswered = new()
    {
        ["Names a player without any proof."] = "ReLogin",
        ["No client sends it."] = "AdsSiteChestUp AdsStarChestUp AndroidCPLoginV2 PlatformLoginV2 RefreshAchievement RequestUpdateGuild",
        ["Magic items have no effect on the board yet, and they would cost diamonds."] = "UseMagicItem",
    };

    /// <summary>
    /// The attribute is compared by the start of its name, which also matches generic variants such
    /// as RequestAttribute`1. The ordinal order is the same on each machine.
    /// </summary>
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
            // Each of these requests gets its own connection, so none depends on what an earlier
            // one left behind.
            using var client = Connect(Servers.EndPoint);
            Send(request, client);
        }
        Assert.Empty(broken);
        // This fails in both directions: for a request that lost its answer, and for one that got
        // an answer but is still in the table.
        Assert.Equal(_unanswered.Values.SelectMany(names => names.Split(' ')).Order(), unanswered.Order());

        void Send(Type request, NetworkClient client)
        {
            object? reply = null;
            client.Send(Activator.CreateInstance(request)!, NetworkDeliveryMethods.Default, 1).OnResult(result => reply = result)
                .OnError(error => reply = error);
            // The reply comes through a callback. Both results and errors set the variable, so
            // either one ends the wait.
            Until(() => reply != null);
            if (reply is not ErrorResult error) return;
            if (error.StatusCode == nameof(StatusCodes.ServerNotImplemented)) unanswered.Add(request.Name);
            else if (error.StatusCode == nameof(StatusCodes.ServerInternalError)) broken.Add(request.Name);
        }
    }
}
