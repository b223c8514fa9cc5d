namespace Halvex.Networking;

/// <summary>
/// Lines up the requests of a channel, so that none is refused while another waits for its reply. They also outlast a lost
/// connection: the outbox closes with it, and opens when the server knows the player again.
/// </summary>
/// <param name="once">Requests that are asked all the time: of each of them one waits at most.</param>
public sealed class Outbox(int channel, params Type[] once)
{
    const int Capacity = 300;

    // The first may be under way.
    readonly List<Letter> _letters = [];
    Letter? _sent;

    public int Channel => channel;
    public bool IsOpen { get; private set; }

    public void Open()
    {
        IsOpen = true;
        SendNext();
    }

    /// <summary>What comes now waits, too.</summary>
    public void Close() => IsOpen = false;

    /// <summary>Forgets what waits; its futures fail.</summary>
    public void Clear()
    {
        var letters = _letters.ToArray();
        _letters.Clear();
        foreach (var letter in letters) letter.Fail(new(StatusCodes.ConnectionClosed));
    }

    internal IFuture<TResult> Send<TResult>(Type request, Func<IFuture<TResult>> send)
    {
        if (once.Contains(request) && _letters.Find(letter => letter.Request == request) is Letter<TResult> same) return same.Reply;
        if (_letters.Count == Capacity) return new ErrorFuture<TResult>(new(StatusCodes.ChannelNotIdle));
        var letter = new Letter<TResult>(this, request, send);
        _letters.Add(letter);
        SendNext();
        return letter.Reply;
    }

    void SendNext()
    {
        if (!IsOpen || _sent != null || _letters.Count == 0) return;
        _sent = _letters[0];
        _sent.Send();
    }

    void OnAnswered(Letter letter, Action complete)
    {
        _sent = null;
        _letters.Remove(letter);
        complete();
        SendNext();
    }

    void OnFailed(Letter letter, ErrorResult error)
    {
        if (error.StatusCode == nameof(StatusCodes.ConnectionClosed)) Close();
        else if (error.StatusCode != nameof(StatusCodes.ChannelNotIdle))
        {
            OnAnswered(letter, () => letter.Fail(error));
            return;
        }
        // It stays the first.
        _sent = null;
    }

    abstract class Letter(Type request)
    {
        public Type Request => request;
        public abstract void Send();
        public abstract void Fail(ErrorResult error);
    }

    sealed class Letter<TResult>(Outbox outbox, Type request, Func<IFuture<TResult>> send) : Letter(request)
    {
        public Future<TResult> Reply { get; } = new();

        public override void Send() => send()
            .OnResult(result => outbox.OnAnswered(this, () => Reply.SetResult(result)))
            .OnError(error => outbox.OnFailed(this, error));

        public override void Fail(ErrorResult error) => Reply.SetError(error);
    }
}
