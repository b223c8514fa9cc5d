/*
 * Tests how ReportQueue groups, repeats, splits and joins reports. The queue gets a send function
 * that notes the items in _sent and returns an open Future, so nothing is answered until a test
 * calls Accept or Refuse, which complete the newest request. _isLoggedIn and Device.Now stand for
 * the two conditions that hold a report back.
 */
using Halvex;
using Halvex.Tests;

namespace Tavrik.Tests.Mirroring;

public class ReportQueueTests : StaticStateTest
{
    readonly List<(string Items, Future<object?> Reply)> _sent = [];
    readonly ReportQueue<string> _queue;
    bool _isLoggedIn = true;

    public ReportQueueTests() => _queue = new(items =>
    {
        _sent.Add((string.Join(' ', items), new()));
        return _sent[^1].Reply;
    }, () => _isLoggedIn);

    /// <summary>
    /// "a" leaves at once and "b c" gather behind it. After the lost connection they stay queued,
    /// and an Update at the same moment doesn't repeat them. The case of -3600 sets the clock back,
    /// which must not block the next attempt.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-3600)]
    public void ReportsAreSentTogetherUntilTheyArrive(int secondsLater)
    {
        Add("a", "b", "c");
        Accept();
        Refuse("ConnectionClosed");
        Add("d");
        _queue.Update();
        Assert.Equal(["a", "b c"], Sent);

        Device.Now = Device.Now.AddSeconds(secondsLater);
        // Without a login, even a due Update sends nothing.
        _isLoggedIn = false;
        _queue.Update();
        _isLoggedIn = true;
        _queue.Update();
        Accept();
        Assert.Equal(["a", "b c", "b c d"], Sent);
        Assert.Equal(0, _queue.Count);
    }

    [Fact]
    public void RefusedReportTakesNoOtherAlong()
    {
        // The refused "b c d" is repeated one by one, so only "c" is dropped and logged. "e" and
        // "f" arrive while "d" is on its way and travel together again.
        Add("a", "b", "c", "d");
        Accept();
        Refuse("BadRequest");
        Accept();
        Refuse("BadRequest");
        Add("e", "f");
        Accept();
        Accept();
        Assert.Equal(["a", "b c d", "b", "c", "d", "e f"], Sent);
        Assert.Equal("The server refuses \"c\": BadRequest", Assert.Single(Device.Entries).Message);
    }

    [Fact]
    public void QueueHasAnEndAndForgetsTheLastPlayer()
    {
        for (var i = 0; i < 400; i++) Add("a");
        Assert.Equal(300, _queue.Count);
        _queue.Clear();
        Add("b");
        // This late reply belongs to the request from before Clear, so it must not remove "b".
        _sent[0].Reply.SetResult(null);
        Assert.Equal(["a", "b"], Sent);
        Assert.Equal(1, _queue.Count);
    }

    [Fact]
    public void WhatCanBeJoinedIsNeverLost()
    {
        var sum = 0;
        var queue = new ReportQueue<int[]>(items =>
        {
            sum += items.Sum(item => item[1]);
            return new Future<object?>();
        }, () => _isLoggedIn, join: static (waiting, item) =>
        {
            // Reports with the same first number are joined by adding up the second, so the sum
            // stays complete although only 300 places exist.
            if (waiting[0] != item[0]) return false;
            waiting[1] += item[1];
            return true;
        });
        _isLoggedIn = false;
        for (var i = 0; i < 1000; i++) queue.Add([i % 7, 1]);
        Assert.Equal(300, queue.Count);
        // The queue is full and contains no report that could be joined with this one, but it must be sent as well.
        queue.Add([7, 1]);
        _isLoggedIn = true;
        queue.Update();
        Assert.Equal(1001, sum);
    }

    IEnumerable<string> Sent => _sent.Select(request => request.Items);

    void Add(params string[] items) => Array.ForEach(items, _queue.Add);
    void Accept() => _sent[^1].Reply.SetResult(null);
    void Refuse(string code) => _sent[^1].Reply.SetError(new ErrorResult(code));
}
