namespace Tavrik;

/// <summary>
/// Shows a sign if a screen has to wait for the server. The player can still press everything, because battles also send requests.
/// </summary>
sealed class WaitingSign
{
    static readonly TimeSpan _delay = TimeSpan.FromSeconds(0.5);

    DateTime? _since;
    bool _isShown;

    /// <summary>Called in each step. If the connection is lost, the sign disappears.</summary>
    public void Update()
    {
        if (ScreenChannel.IsBusy) _since ??= LocalTime.UtcNow;
        else _since = null;
        var isLong = _since is { } start && (LocalTime.UtcNow - start).Duration() >= _delay;
        if (_isShown != isLong) Rexes.LoadingScreenLock.Value = _isShown = isLong;
    }
}
