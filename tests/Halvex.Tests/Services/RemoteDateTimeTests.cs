using Halvex.Helpers;

namespace Halvex.Tests.Services;

public class RemoteDateTimeTests : StaticStateTest
{
    static readonly DateTime Server = new(2030, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void ServerTimeGoesOnWithTheLocalClock()
    {
        var clock = new RemoteDateTime(Server);
        Device.Now += TimeSpan.FromSeconds(61);

        Assert.Equal(Server.AddSeconds(61), clock.RemoteNow);
        Assert.Equal(TimeSpan.FromSeconds(-1), clock.GetRestTimeSpan(Server, 60));
        Assert.Equal(Device.Now, clock.GetLocalTime(clock.GetRemoteTime(Device.Now)));

        clock.UpdateRemoteNow(Server);
        Assert.Equal(Server.AddSeconds(5), clock.GetRemoteFuture(5));
    }

    [Fact]
    public void HalfTheRoundTripIsAdded()
    {
        var clock = new RemoteUtcDateTime();
        Assert.Equal(Device.Now, clock.RemoteNow);
        clock.UpdateRemoteNow(Server, 0.0031);
        Assert.Equal(Server.AddMilliseconds(2), clock.RemoteNow);
    }
}
