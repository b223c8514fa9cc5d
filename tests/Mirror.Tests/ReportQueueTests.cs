using Halvex;
using Halvex.Tests;

namespace Tavrik.Tests.Mirroring;

public class ReportQueueTests : FreshProcess
{
    readonly List<(string Items, Future<object?> Reply)> _sent = [];
    readonly ReportQueue<string> _queue;
    bool _isLoggedIn = true;

    public ReportQueueTests() => _queue = new(items =>
    {
        _sent.Add((string.Join(' ', items), new()));
        return _sent[^1].Reply;
    }, () => _isLoggedIn);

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
        _sent[0].Reply.SetResult(null);
        Assert.Equal(["a", "b"], Sent);
        Assert.Equal(1, _queue.Count);
    }

    IEnumerable<string> Sent => _sent.Select(request => request.Items);

    void Add(params string[] items) => Array.ForEach(items, _queue.Add);
    void Accept() => _sent[^1].Reply.SetResult(null);
    void Refuse(string code) => _sent[^1].Reply.SetError(new ErrorResult(code));
}
