namespace Tavrik.Server;

/// <summary>Battles of neighbours to watch.</summary>
sealed class GetTVReplaysCommand : PlayerCommand<GetTVReplays, GetTVReplaysResult>
{
    protected override GetTVReplaysResult Execute(Player player, GetTVReplays request)
    {
        player.Saved.TVToldTime = player.Battles.Television.LastOrDefault()?.Time ?? default;
        return new() { Replays = player.Battles.Television };
    }
}

/// <summary>The next one that the client doesn't know yet, if there is any.</summary>
sealed class GetNewTVReplaysCommand : PlayerCommand<GetNewTVReplays, GetNewTVReplaysResult>
{
    protected override GetNewTVReplaysResult Execute(Player player, GetNewTVReplays request)
    {
        var next = player.Battles.Television.Find(replay => replay.Time > player.Saved.TVToldTime);
        if (next != null) player.Saved.TVToldTime = next.Time;
        return new() { Replay = next! };
    }
}
