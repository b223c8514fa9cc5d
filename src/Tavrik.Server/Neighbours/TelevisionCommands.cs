namespace Tavrik.Server;

/// <summary>Returns all battles of neighbours that the player can watch.</summary>
sealed class GetTVReplaysCommand : PlayerCommand<GetTVReplays, GetTVReplaysResult>
{
    protected override GetTVReplaysResult Execute(Player player, GetTVReplays request)
    {
        player.Saved.TVToldTime = player.Battles.Television.LastOrDefault()?.Time ?? default;
        return new() { Replays = player.Battles.Television };
    }
}

/// <summary>Returns the next battle that the client hasn't received yet, if there is one.</summary>
sealed class GetNewTVReplaysCommand : PlayerCommand<GetNewTVReplays, GetNewTVReplaysResult>
{
    protected override GetNewTVReplaysResult Execute(Player player, GetNewTVReplays request)
    {
        var next = player.Battles.Television.Find(replay => replay.Time > player.Saved.TVToldTime);
        if (next != null) player.Saved.TVToldTime = next.Time;
        return new() { Replay = next! };
    }
}
