namespace Tavrik;

/// <summary>The client's copy of the player's data, and other data from the server: its time, notices and other players.</summary>
public sealed class ClientGameDataCache : GameDataCache
{
    readonly Dictionary<long, PlayerPublicInfo> _publicInfos = [];

    public ClientGameDataCache() => DefenseUpdated.AddListener(notify =>
    {
        Defenses.RemoveAll(defense => defense.Level == notify.DefenseInfo.Level);
        Defenses.Add(notify.DefenseInfo);
    });

    /// <summary>
    /// The server's clock, or null before the first login. The records use it, too. Otherwise, their cool-downs would
    /// depend on the clock of this machine.
    /// </summary>
    public RemoteDateTime? ServerTime
    {
        get => ModelClock.ServerClock;
        set => ModelClock.ServerClock = value;
    }

    /// <summary>A message from the server, which the main screen shows once.</summary>
    public string? NoticeMessage { get; set; }

    /// <summary>The version of the resources that the server uses.</summary>
    public string? GameResVersion { get; set; }

    /// <summary>The player's defences. The one that has changed last is at the end.</summary>
    public List<PlayerDefenseInfo> Defenses { get; } = [];

    /// <summary>The battles that the television shows, the newest last.</summary>
    public List<BattleNotifyItem> TVReplays { get; } = [];

    public DateTime NextTVReplayRefreshTime { get; private set; }

    /// <summary>The time that is left for the current level or battle.</summary>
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

    /// <summary>Adds battles, and removes the oldest ones if there are too many.</summary>
    public void SetTVReplays(IEnumerable<BattleNotifyItem>? replays)
    {
        if (replays == null || QuorlGameConfig.Default is not { } config) return;
        TVReplays.AddRange(replays.Where(replay => replay != null));
        TVReplays.RemoveRange(0, Math.Max(TVReplays.Count - config.TVItemMax, 0));
        NextTVReplayRefreshTime = Now + TimeSpan.FromSeconds(config.TVRefreshTimeSpan);
    }

    /// <summary>
    /// Removes a quest from the offers. Call this when the player has accepted it, because the server sends no message for that.
    /// </summary>
    public void RemoveQuestOffer(string questKey)
    {
        Data?.DailyQuestsOffer.RemoveAll(quest => quest == questKey);
        Data?.WeeklyQuestsOffer.RemoveAll(quest => quest == questKey);
    }

    /// <summary>
    /// Requests the public data of a player. If some is already known, <paramref name="onResult"/> receives it
    /// immediately, and again when the server has replied.
    /// </summary>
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
