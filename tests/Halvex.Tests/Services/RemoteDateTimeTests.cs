/*
 * Checks that a remote clock runs on with the device's clock from the last server time it was
 * given. The tests move time by changing Device.Now.
 */
using Halvex.Helpers;

namespace Halvex.Tests.Services;

public class RemoteDateTimeTests : StaticStateTest
{
    static readonly DateTime _server = new(2030, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void ServerTimeGoesOnWithTheLocalClock()
    {
        var clock = new RemoteDateTime(_server);
        Device.Now += TimeSpan.FromSeconds(61);

        Assert.Equal(_server.AddSeconds(61), clock.RemoteNow);
        // The period ended at second 60 and the clock stands at 61, so the rest is negative and
        // not cut off at zero.
        Assert.Equal(TimeSpan.FromSeconds(-1), clock.GetRestTimeSpan(_server, 60));
        Assert.Equal(Device.Now, clock.GetLocalTime(clock.GetRemoteTime(Device.Now)));

        clock.UpdateRemoteNow(_server);
        Assert.Equal(_server.AddSeconds(5), clock.GetRemoteFuture(5));
    }

    [Fact]
    public void HalfTheRoundTripIsAdded()
    {
        var clock = new RemoteUtcDateTime();
        Assert.Equal(Device.Now, clock.RemoteNow);
        // Half of 3.1 ms is 1.55 ms, which is rounded to the 2 ms expected below.
        clock.UpdateRemoteNow(_server, 0.0031);
        Assert.Equal(_server.AddMilliseconds(2), clock.RemoteNow);
    }
}
