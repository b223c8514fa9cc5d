/*
 * Runs single commands without a network and checks the answer to a given user, request body and
 * handler. Most tests call ExecuteCommand with a Counter session and a NetworkInfo around the
 * body, then read the reply: an OrderResult, an ErrorResult with a status code, or a future that
 * answers later. The command's own counters show which calls ended in an error. Two more tests
 * cover the lists of a command family and the properties of a session.
 */
using Halvex.Networking;
using Halvex.Tests.Serving;

namespace Halvex.Tests.Net;

public class CommandTests : StaticStateTest
{
    /// <summary>
    /// InlineData takes only constants, so the theory passes a key and looks the user up here.
    /// "nobody" is a session without a user.
    /// </summary>
    static readonly Dictionary<string, NetworkUser?> _guests = new()
    {
        ["nobody"] = null, ["Mo"] = new("Mo"), ["cook"] = new Cook(), ["group"] = NetworkGroupUser.Default,
    };

    sealed class Cook() : NetworkUser("cook")
    {
        public override IReadOnlyCollection<string> Claims => ["knife"];
    }

    /// <summary>
    /// A subclass of the expected request: it tells a check of the exact type from one that lets
    /// derived types through.
    /// </summary>
    sealed class BigOrder : Order;

    // The last column is the reply, or the reason why the command is refused.
    [Theory]
    [InlineData("nobody", false, null, false, "NotLoggedIn")]
    [InlineData("nobody", true, null, false, "served")]
    [InlineData("nobody", true, "knife", false, "NoPermission")]
    [InlineData("Mo", false, null, false, "served")]
    [InlineData("Mo", false, "knife", false, "NoPermission")]
    [InlineData("cook", false, "knife", false, "served")]
    [InlineData("cook", false, null, true, "NetworkGroupUserOnly")]
    [InlineData("group", false, "knife", true, "served")]
    public void RightsAreAskedFor(string guest, bool isPublic, string? right, bool isGroup, string reply) => Assert.Equal(reply,
        Order(new OrderCommand(_ => new() { Note = "served" }) { IsPublic = isPublic, Right = right, IsGroup = isGroup }, _guests[guest]));

    /// <summary>
    /// The text is the expected status code and message, joined by a space. The message of an
    /// ExecuteException reaches the reply, while "the recipe" from an unexpected exception is
    /// replaced by the status code.
    /// </summary>
    public static TheoryData<Func<OrderResult?>, string> Failures => new()
    {
        { () => null, "ServerNoResponse Result is empty." },
        { () => throw new ExecuteException("SoldOut", "No soup"), "SoldOut No soup" },
        { () => throw new CommandNotImplementedException(), "ServerNotImplemented Network command is not implemented." },
        { () => throw new InvalidOperationException("the recipe"), "ServerInternalError ServerInternalError" },
    };

    [Theory]
    [MemberData(nameof(Failures))]
    public void EveryFailureIsAReplyAndGivesNothingAway(Func<OrderResult?> cook, string reply)
    {
        var command = new OrderCommand(_ => cook()) { IsPublic = true };
        var error = Assert.IsType<ErrorResult>(command.ExecuteCommand(new Counter(), Info(new Order())));
        Assert.Equal((reply, "Test", 1), ($"{error.StatusCode} {error.Message}", error.Location, command.ErrorCounter));
    }

    [Fact]
    public void OnlyItsOwnRequestReachesACommand()
    {
        // The handler would throw if it ran, and that would raise ErrorCounter. A refused request
        // still adds to Counter, hence 3 and 0.
        var command = new OrderCommand(_ => throw new InvalidOperationException("runs")) { IsPublic = true };
        foreach (var body in new object?[] { null, new BigOrder(), new Call() })
            Assert.Equal("UnknownRequest", ((ErrorResult)command.ExecuteCommand(new Counter(), Info(body))!).StatusCode);
        Assert.Equal((3, 0), (command.Counter, command.ErrorCounter));
    }

    [Fact]
    public void WhatAnswersLaterCountsWhenItEnds()
    {
        var dish = new Future<OrderResult>();
        var command = new LateOrderCommand(dish);
        Assert.Same(dish, command.ExecuteCommand(new Counter(), Info(new Order())));
        // Handing out the future isn't the end of the command: it hears and counts the error once
        // SetError ends the dish.
        Assert.Empty(command.Heard);
        dish.SetError("Burnt", null, null);
        Assert.Equal(["Burnt"], command.Heard);
        Assert.Equal(1, command.ErrorCounter);
    }

    [Fact]
    public void AFamilyKnowsItsCommandsAndVersions()
    {
        var command = new OrderCommand(_ => null);
        var family = new NetworkCommandFamily("kitchen");
        Assert.Equal(["0"], family.Versions);
        family.RegisterCommand(command);
        // The second registration of the same command adds no second entry.
        family.RegisterCommand(command);
        family.RegisterVersion("");
        family.RegisterVersion("2");
        Assert.Equal([command], family.Commands);
        Assert.Equal(["0", "2"], family.Versions);
    }

    [Fact]
    public void ASessionKeepsOnePropertyOfAType()
    {
        var session = new Counter();
        session.SetProperty<Order>(null);
        Assert.Null(session.GetProperty<Order>());
        // The type argument is the key, not the type of the value: a BigOrder stored as Order is
        // found under Order and not under BigOrder.
        session.SetProperty<Order>(new BigOrder());
        Assert.Null(session.GetProperty<BigOrder>());
        Assert.IsType<BigOrder>(session.GetProperty<Order>());
    }

    static string? Order(NetworkCommand command, NetworkUser? user) => command.ExecuteCommand(new Counter(user), Info(new Order())) switch
    {
        ErrorResult error => error.StatusCode,
        OrderResult result => result.Note,
        _ => null,
    };

    static NetworkInfo Info(object? body) => new(null, body, NetworkDeliveryMethods.ReliableOrdered, 1);
}
