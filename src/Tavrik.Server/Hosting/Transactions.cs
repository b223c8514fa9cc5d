namespace Tavrik.Server;

/// <summary>
/// Handles each request as a transaction: first its changes are stored, then the notifications are sent, then the
/// reply. If it fails, all its changes are undone. The changes of a step are written to disk together on another
/// thread; requests that arrive in the meantime have to wait.
/// </summary>
sealed class Transactions(Database database, ServerContext context)
{
    sealed record Answer(TcpNetworkSession Session, int Channel, byte[] Reply,
        List<(TcpNetworkSession Session, byte[] Frame)> Notifications, bool IsLogin = false);

    List<Answer> _answers = [];
    Task _writing = Task.CompletedTask;

    /// <summary>Whether changes are being written to disk.</summary>
    public bool IsWriting => !_writing.IsCompleted;

    public void Execute(NetworkCommand? command, TcpNetworkSession session, INetworkInfo info)
    {
        var reply = command?.ExecuteCommand(session, info)
            ?? new ErrorResult(info.Body is null or ErrorResult ? StatusCodes.BadRequest : StatusCodes.ServerNotImplemented);
        if (reply is IFuture future)
            future.OnResult(result => End(session, info.Channel, result!)).OnError(error => End(session, info.Channel, error));
        else End(session, info.Channel, reply);
    }

    /// <summary>Ends a step: writes all changes to disk, then sends the replies.</summary>
    public void Commit()
    {
        if (_answers.Count == 0) return;
        var answers = _answers;
        _answers = [];
        if (database.HasChanges) _writing = Task.Run(() => Write(answers));
        else Send(answers);
    }

    /// <summary>Waits until all changes are on disk.</summary>
    public void WaitForDisk() => _writing.Wait();

    void End(TcpNetworkSession session, int channel, object reply)
    {
        try
        {
            if (reply is not ErrorResult)
            {
                context.Players.Store();
                context.Guilds.Store();
                var answer = new Answer(session, channel, session.Encode(reply, channel), context.Connections.TakeNotifications(),
                    reply is GameLoginResult);
                database.ReleaseSavepoint();
                _answers.Add(answer);
                return;
            }
        }
        catch (Exception e)
        {
            e.LogError();
            reply = new ErrorResult(StatusCodes.ServerInternalError);
        }
        context.Connections.TakeNotifications();
        context.Players.Undo();
        context.Guilds.Undo();
        if (!database.Undo()) _answers = Refuse(_answers);
        _answers.Add(new(session, channel, session.Encode(reply, channel), []));
    }

    void Write(List<Answer> answers)
    {
        try
        {
            database.Commit();
            Send(answers);
        }
        catch (Exception e)
        {
            e.LogError("The changes can't be stored.");
            Send(Refuse(answers));
        }
    }

    /// <summary>
    /// Replaces the answers to requests whose changes couldn't be stored. Players and guilds are loaded again as they
    /// were last stored.
    /// </summary>
    List<Answer> Refuse(List<Answer> answers)
    {
        context.Players.Forget();
        context.Guilds.Forget();
        return [.. answers.Select(static answer => new Answer(answer.Session, answer.Channel,
            answer.Session.Encode(new ErrorResult(StatusCodes.ServerInternalError), answer.Channel), []))];
    }

    static void Send(List<Answer> answers)
    {
        foreach (var answer in answers)
        {
            // The reply to a login comes first: until then, the client has no data to which it could apply notifications.
            if (answer.IsLogin) answer.Session.Send(answer.Reply);
            foreach (var (session, frame) in answer.Notifications) session.Send(frame);
            if (!answer.IsLogin) answer.Session.Send(answer.Reply);
        }
    }
}
