/*
 * Checks the Outbox, which holds the sender's requests for channel 1 and sends them one at a time
 * while it is open. A request stays in it until its reply comes, so one that loses its connection
 * is sent again over the next. The end of a connection closes the outbox, so the test has to open
 * it after each Connect.
 */
using Halvex.Networking;
using Halvex.Tests.Serving;

namespace Halvex.Tests.Net;

public class OutboxTests : NetTest
{
    readonly Outbox _outbox = new(1, typeof(Call));

    public OutboxTests() => Sender.Outbox = _outbox;

    [Fact]
    public void RequestsGoOutOneByOneOnceTheOutboxIsOpen()
    {
        var link = Connect(Serve().Listen());
        Order("soup");
        Hear(Sender.SendCall(new(), channel: 1), "call");
        // Two waiting requests of type Call go out as one, and its reply answers both.
        Hear(Sender.SendCall(new(), channel: 1), "again");
        Order("rice");
        Assert.False(Client.IsChannelBusy(1));
        // Requests on other channels don't wait for the outbox.
        Order("tea", channel: 2);
        Assert.Equal("tea", link.Read<Order>(Reply + 1).Dish);

        _outbox.Open();
        Assert.Equal("soup", link.Read<Order>(Reply).Dish);
        // An ErrorResult is a reply too: it ends soup and lets the next request go.
        link.Write(Reply, new ErrorResult("SoldOut"));
        UntilHeard("soup: SoldOut");
        link.Read<Call>(Reply);
        link.Write(Reply, EmptyResult.Empty);
        UntilHeard("call: EmptyResult{}", "again: EmptyResult{}");
        Assert.Equal("rice", link.Read<Order>(Reply).Dish);
    }

    [Fact]
    public void WhatWaitsOutlastsTheConnection()
    {
        var server = Serve().Listen();
        _outbox.Open();
        Order("soup");
        // Open has no lasting effect without a connection, and soup goes on waiting for one.
        Assert.False(_outbox.IsOpen);
        var link = Connect(server);
        _outbox.Open();
        Order("rice");
        Assert.Equal("soup", link.Read<Order>(Reply).Dish);
        Client.Close("bye");
        Assert.False(_outbox.IsOpen);

        link = Connect(server);
        _outbox.Open();
        Assert.Equal("soup", link.Read<Order>(Reply).Dish);
        link.Write(Reply, new OrderResult { Number = 1 });
        UntilHeard("soup: OrderResult{Number=1}");
        Assert.Equal("rice", link.Read<Order>(Reply).Dish);

        _outbox.Clear();
        // Cake has to wait for the reply to rice, which is still under way on channel 1.
        Order("cake");
        UntilHeard("rice: ConnectionClosed");
        // The outbox has forgotten the request for rice, so its reply only raises the event.
        Sender.OrderResultNotify += result => Hear($"event: {result.Number}");
        link.Write(Reply, new OrderResult { Number = 2 });
        UntilHeard("event: 2");
        Assert.Equal("cake", link.Read<Order>(Reply).Dish);
    }
}
