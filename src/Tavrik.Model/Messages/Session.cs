namespace Tavrik.Protocol;

/// <summary>Sent every few seconds to show the server that the client is still there.</summary>
[Record("0b3a7d5e-c190-4273-a3fe-f0bc5cba0104"), Request<HeartBeatResult>(channel: 3)]
public partial class HeartBeat
{
    public float Latency; // seconds
}

[Record("f464c2ce-16ab-4270-a2df-241b3362c47f")]
public partial class HeartBeatResult
{
    public DateTime ServerTime;
    public string GameResVersion;
}

[Record("8d9745cd-ec8f-4f1b-8621-010c33e9c16a"), Notification]
public partial class ServerTimeUpdateNotify
{
    public DateTime Time;
}

[Record("99f2401b-921e-4bc0-a725-49f19fab8e0e"), Notification]
public partial class ServerHeadUpMessageNotify
{
    public string Message;
}

/// <summary>A message that scrolls across every screen.</summary>
[Record("d29fa83e-3957-4060-ae2c-c8707873f3a4"), Notification]
public partial class GameHeadlineMessageNotify
{
    public DateTime Time;
    public string Message;
}

/// <summary>Requests the daily reset. The client sends this when the server's date has changed.</summary>
[Record("9e69f00c-c610-4178-9d38-efed29c8a8ac"), Request<DailyResetTimeResult>(channel: 2)]
public partial class DailyResetTime;

[Record("64cbf2b6-4eaf-4f1f-ab5e-c48a5269a709")]
public partial class DailyResetTimeResult
{
    public bool Success;
    public DateTime Time;
}
