/*
 * Feeds the client generated server messages and then calls the methods that read its data, to see
 * that neither step breaks. In each round, one message of every type that ProtocolUpdaterFamily
 * lists goes through Receive, and AssertNoCrash searches the device's log after each one. Then Ask
 * calls the reading methods with generated arguments. The test logs in just once, so later rounds
 * work on whatever the earlier messages left behind.
 */
using System.Reflection;
using CsCheck;
using Halvex;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Mirroring;

public class HostileMessageTests : ClientTest
{
    const int Rounds = 40;

    static readonly string[] _asking = ["get_", "Get", "Is", "Has", "Can", "Contains", "Count", "Find"];

    /// <summary>
    /// Chosen by prefix, so a new method with such a name is tested without a change here; "get_"
    /// takes in the getters of properties. A method with any parameter that is neither a value type
    /// nor a string is left out.
    /// </summary>
    static readonly MethodInfo[] _questions = [.. typeof(ClientGameDataCache).GetMethods(BindingFlags.Public | BindingFlags.Instance)
        .Where(method => _asking.Any(method.Name.StartsWith) && !method.Name.StartsWith("GetOr") && method.GetParameters().All(IsSimple))];

    static bool IsSimple(ParameterInfo parameter) => parameter.ParameterType.IsValueType || parameter.ParameterType == typeof(string);

    /// <summary>
    /// Sends messages with positions of -1 and 2147483647, unknown keys and missing records. None of them may break the
    /// methods that read the data afterwards.
    /// </summary>
    [Fact]
    public void WhateverTheServerSaysTheDataStaysUsable()
    {
        var messages = new ProtocolUpdaterFamily().Updaters.Select(updater => updater.ResultType).ToArray();
        Receive(Reply, new GameLoginResult { Data = new() });
        for (var round = 0u; round < Rounds; round++)
        {
            // The round number is the seed, so a failing round can be repeated with the same
            // values.
            var random = new PCG(round, round);
            foreach (var type in messages)
            {
                // Round 0 sends each message as its constructor leaves it, later rounds send
                // random contents.
                var message = round == 0 ? Activator.CreateInstance(type)! : Randoms.Of(type).Generate(random, null, out _);
                Receive(Notification, message);
                AssertNoCrash(RecordText.Of(message));
            }
            foreach (var question in _questions) Ask(question, random);
        }
        // A position such as 2147483647 must not make a list grow until it reaches that place.
        Assert.All(new[] { Player.Data!.ShopCardItems.Count, Player.Data.DailyTaskSlots.Count, Player.Data.HotpotSlots.Count },
            count => Assert.InRange(count, 0, 1000));
    }

    void Ask(MethodInfo question, PCG random)
    {
        var arguments = question.GetParameters().Select(parameter => Randoms.Value(parameter.ParameterType).Generate(random, null, out _))
            .ToArray();
        try
        {
            var answer = question.Invoke(Player, arguments);
            // A lazy sequence runs its code only while it is enumerated, so the answer is walked
            // to its end.
            if (answer is System.Collections.IEnumerable items) foreach (var _ in items) { }
        }
        catch (TargetInvocationException e) when (e.InnerException is not TavrikException)
        {
            Assert.Fail($"{question.Name}({string.Join(", ", arguments)}): {e.InnerException}");
        }
    }

    // Refusals only log a text. The exceptions are logins without data and pets that can't be moved, which throw these two types.
    void AssertNoCrash(string message)
    {
        var crash = Device.Entries.Select(entry => entry.Message).OfType<Exception>()
            .FirstOrDefault(e => e is not (TavrikException or ArgumentNullException));
        Assert.True(crash == null, $"{message}\n{crash}");
        // Emptied so that the next message answers only for its own entries.
        Device.Entries.Clear();
    }
}
