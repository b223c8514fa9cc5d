using System.Text.Json;

namespace Tavrik;

/// <summary>
/// The publisher's services on a desktop. Each installation has its own user, and the publisher's statistics are only
/// written to the log.
/// </summary>
public sealed class QuorlGr : VuzBehaviour, IGooglePlay
{
    public const string Channel = "gr";

    public void GooglePlayLogin(Action<GooglePlayLoginResult> callBack) => QueuedAction.Do(() => callBack(new()
    {
        Code = GooglePlayResultCode.Ok,
        Id = Theatre.InstallationId,
        Name = Theatre.Preferences.GetText("UserName"),
    }));

    protected override void OnCreate()
    {
        base.OnCreate();
        Provide<IGooglePlay>(this);
        Listeners += Rexes.AddCustomStat.AddActionListener((channel, name, properties) =>
        {
            if (channel == Channel) Logs.LogDebug($"Gr log event : {name} {JsonSerializer.Serialize(properties)}");
        });
    }
}
