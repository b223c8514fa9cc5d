using System.Globalization;

namespace Tavrik;

/// <summary>Begins the boot with each visit of its scene, and names the login server if it isn't the usual one.</summary>
public sealed class QuorlLoading : VuzBehaviour, ILoginServer
{
    public bool OverrideLoginAddress { get; init; }
    public string? LoginAddress { get; init; }
    public int LoginPort { get; init; }
    public bool ShowConsole { get; init; }

    /// <summary>Who is logged in, for whoever looks at the objects of a running game.</summary>
    public string PlayerIdDisplay { get; private set; } = "";

    string? ILoginServer.LoginAddress => OverrideLoginAddress ? LoginAddress : null;
    int ILoginServer.LoginPort => OverrideLoginAddress ? LoginPort : 0;

    protected override void OnStart()
    {
        base.OnStart();
        Provide<ILoginServer>(this);
        Rexes.ConsoleVisible.Value = ShowConsole;
        Listeners += Rexes.GameLoggedIn.AddActionListener(() =>
        {
            var cache = TavrikClientGlobal.DataCache;
            Rexes.ConsoleVisible.Value = ShowConsole || cache.HasAuthority(DevAuthority.ModifyCurrency);
            PlayerIdDisplay = cache.PlayerId.ToString(CultureInfo.InvariantCulture);
        });
        QueuedAction.Do(() =>
        {
            Logs.LogInfo("QuorlLoading : StartLoading");
            Rexes.StartLoading.Invoke();
        });
    }
}
