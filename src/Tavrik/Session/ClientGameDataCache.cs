namespace Tavrik;

/// <summary>The client's copy of the player's data, and what else the server tells: its time, notices, and other players.</summary>
public sealed class ClientGameDataCache : GameDataCache
{
    readonly Dictionary<long, PlayerPublicInfo> _publicInfos = [];

    public ClientGameDataCache() => DefenseUpdated.AddListener(notify =>
    {
        Defenses.RemoveAll(defense => defense.Level == notify.DefenseInfo.Level);
        Defenses.Add(notify.DefenseInfo);
    });

    /// <summary>The clock of the records too, or their cool-downs would end by the device's. None before the first login.</summary>
    public RemoteDateTime? ServerTime
    {
        get => ModelClock.Server;
        set => ModelClock.Server = value;
    }

    /// <summary>Shown once, before the game begins.</summary>
    public string? NoticeMessage { get; set; }

    /// <summary>The resources that the server's games are played with.</summary>
    public string? GameResVersion { get; set; }

    /// <summary>How the player defends his levels, the one that has changed last at the end.</summary>
    public List<PlayerDefenseInfo> Defenses { get; } = [];

    /// <summary>The battles that the television shows, the newest last.</summary>
    public List<BattleNotifyItem> TVReplays { get; } = [];

    public DateTime NextTVReplayRefreshTime { get; private set; }

    /// <summary>How long the level or battle may still go on.</summary>
    public TimeSpan PlayingRestTime => Data?.PlayingEndTime > Now ? Data.PlayingEndTime - Now : TimeSpan.Zero;

    public bool IsProtectionCatAvailable() => Data?.ProtectionCat is { } cat && Now >= cat.CoolDownFinishTime;

    public void SetServerTime(DateTime now)
    {
        if (ServerTime == null) ServerTime = new(now);
        else ServerTime.UpdateRemoteNow(now);
        ModelTree.UpdateData(Vuz_ServerTimePath);
    }

    public void AddTVReplays(BattleNotifyItem? replay)
    {
        if (replay != null) SetTVReplays([replay]);
    }

    /// <summary>Adds battles; the oldest make room for them.</summary>
    public void SetTVReplays(IEnumerable<BattleNotifyItem>? replays)
    {
        if (replays == null || QuorlGameConfig.Default is not { } config) return;
        TVReplays.AddRange(replays.Where(replay => replay != null));
        TVReplays.RemoveRange(0, Math.Max(TVReplays.Count - config.TVItemMax, 0));
        NextTVReplayRefreshTime = Now + TimeSpan.FromSeconds(config.TVRefreshTimeSpan);
    }

    /// <summary>Takes a quest off what is offered: the player has taken it on, and no message says so.</summary>
    public void RemoveQuestOffer(string questKey)
    {
        Data?.DailyQuestsOffer.RemoveAll(quest => quest == questKey);
        Data?.WeeklyQuestsOffer.RemoveAll(quest => quest == questKey);
    }

    /// <summary>Gives what is known of a player at once, and again when the server has answered.</summary>
    public void GetPlayerPublicInfo(long playerId, Action<PlayerPublicInfo>? onResult, Action<ErrorResult>? onError)
    {
        if (_publicInfos.TryGetValue(playerId, out var known)) onResult?.Invoke(known);
        TavrikClientGlobal.Sender.SendGetPlayerPublicInfo(new() { PlayerId = playerId }).OnResult(result =>
        {
            if (result?.Info is not { } info)
            {
                onError?.Invoke(new(StatusCodes.ServerInternalError));
                return;
            }
            _publicInfos[playerId] = info;
            onResult?.Invoke(info);
        }).OnError(onError);
    }
}
