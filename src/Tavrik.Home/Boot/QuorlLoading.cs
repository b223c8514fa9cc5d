namespace Tavrik;

/// <summary>Starts the boot each time its scene opens, and can replace the address of the login server.</summary>
public sealed class QuorlLoading : VuzBehaviour, ILoginServer
{
    public bool OverrideLoginAddress { get; init; }
    public string? LoginAddress { get; init; }
    public int LoginPort { get; init; }
    public bool ShowConsole { get; init; }

    /// <summary>The id of the player who is logged in. It is only meant for debugging.</summary>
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
            Rexes.ConsoleVisible.Value = ShowConsole || DataCache.HasAuthority(DevAuthority.ModifyCurrency);
            PlayerIdDisplay = DataCache.PlayerId.ToString();
        });
        QueuedAction.Do(() =>
        {
            Logs.LogInfo("QuorlLoading : StartLoading");
            Rexes.StartLoading.Invoke();
        });
    }
}
