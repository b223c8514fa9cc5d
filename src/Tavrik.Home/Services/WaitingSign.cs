namespace Tavrik;

/// <summary>Lets a sign show while the server keeps a screen waiting. Presses go on: a battle sends its requests meanwhile.</summary>
sealed class WaitingSign
{
    static readonly TimeSpan _patience = TimeSpan.FromSeconds(0.5);

    DateTime? _since;
    bool _isShown;

    /// <summary>Called in each step. Whoever loses the connection waits no more.</summary>
    public void Update()
    {
        if (ScreenChannel.IsBusy) _since ??= LocalTime.UtcNow;
        else _since = null;
        var isLong = _since is { } start && (LocalTime.UtcNow - start).Duration() >= _patience;
        if (_isShown != isLong) Rexes.LoadingScreenLock.Value = _isShown = isLong;
    }
}
