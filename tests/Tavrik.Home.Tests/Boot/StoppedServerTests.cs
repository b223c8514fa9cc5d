namespace Tavrik.Tests.Boot;

/// <summary>Stops the servers after each of the game's first requests, and starts them again a moment later.</summary>
public class StoppedServerTests : GameTest
{
    const int HeartBeats = 3;

    static readonly string[] _waysOn = ["CommonDialog_Ok", "SimpleLogin_Login", "Reconnect_Relogin"];

    public static TheoryData<int, bool> Moments
    {
        get
        {
            var moments = new TheoryData<int, bool>();
            for (var requests = 0; requests <= 8; requests++)
            {
                moments.Add(requests, false);
                moments.Add(requests, true);
            }
            return moments;
        }
    }

    [Theory, MemberData(nameof(Moments))]
    public void ThePlayerGetsBackInWithWhatTheServersKnow(int requests, bool isAnswered)
    {
        Until(() =>
        {
            SayName();
            // A player who does nothing only sends heartbeats, so time has to pass.
            if (IsLoggedIn && !TavrikClientGlobal.GameClient!.IsChannelBusy(HeartBeats)) AdvanceClock(TimeSpan.FromSeconds(10));
            return Servers.Requests >= requests;
        });
        if (isAnswered) Theatre.Step(30);
        StopServers();
        Theatre.Step(60);
        StartServers();
        Until(() =>
        {
            if (IsLoggedIn) AdvanceClock(TimeSpan.FromSeconds(1));
            SayName();
            if (_waysOn.FirstOrDefault(CanPress) is { } way) Press(way);
            return IsLoggedIn && TavrikClientGlobal.GameClient!.IsConnected;
        });
        AssertSameData();
    }
}
