namespace Tavrik;

/// <summary>
/// Opens when the player can't log in because somebody is attacking their kitchen. It shows the attack and logs the
/// player in when it is over.
/// </summary>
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
        Sender.SendGetBattleBrief(new() { PlayerId = player }).OnResult(Show).OnError(error =>
        {
            // Without a connection, there will never be a reply. The login opens a new connection.
            if (error.StatusCode == nameof(StatusCodes.ConnectionClosed)) LogIn();
            else Status = StatusCodeHelper.GetText(error.StatusCode);
        });
    }

    void Show(GetBattleBriefResult result)
    {
        if (Object.IsDestroyed || !Active) return;
        if (result.Brief is { } brief)
            ShowBattle(NameHelper.GetDisplayName(result.ChallengingPlayerName, result.ChallengingPlayerId), brief);
        if (result.CanLogin) LogIn();
    }

    void LogIn()
    {
        if (Object.IsDestroyed || !Active) return;
        Rexes.CountDownDialog.Value = null;
        Rexes.DoLoginGame.Invoke();
    }
}
