namespace Tavrik;

/// <summary>Shows who attacks the player's kitchen while he wants to come in, and lets him in once that is over.</summary>
public sealed partial class CountDownComponent : VuzBehaviour
{
    static readonly TimeSpan _pause = TimeSpan.FromSeconds(3);

    DateTime _lastPoll;

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.CountDownDialog.AsVuzListener().Subscribe(shown => Active = shown != null).Push();
    }

    protected override void OnUpdate()
    {
        var now = LocalTime.UtcNow;
        if ((now - _lastPoll).Duration() < _pause) return;
        _lastPoll = now;
        if (Rexes.TargetGameServerConfig.Value is not { PlayerId: > 0 and var player }) return;
        TavrikClientGlobal.Sender.SendGetBattleBrief(new() { PlayerId = player }).OnResult(Show).OnError(error =>
        {
            // Without a connection nobody would ever answer: the login makes a new one.
            if (error.StatusCode == nameof(StatusCodes.ConnectionClosed)) LogIn();
            else Status = StatusCodeHelper.GetText(error.StatusCode);
        });
    }

    void Show(GetBattleBriefResult result)
    {
        if (Object.IsDestroyed || !Active) return;
        if (result.Brief is { } brief) ShowBattle(result.ChallengingPlayerName, brief);
        if (result.CanLogin) LogIn();
    }

    void LogIn()
    {
        if (Object.IsDestroyed || !Active) return;
        Rexes.CountDownDialog.Value = null;
        Rexes.DoLoginGame.Invoke();
    }
}
