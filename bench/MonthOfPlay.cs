/*
 * Plays through the same number of days for three kinds of players and prints a table for each.
 * The constructor connects and logs in, then every Visit collects rewards, plays and spends by
 * sending requests, and Report prints what has changed. Ask and Connect wait by calling Step,
 * which gives the client and the servers a turn each. The servers read their time from _now, which
 * only Visit moves, so a month passes as fast as the requests are answered. The client's state is
 * global, so one player must be disposed before the next one starts.
 */
using Halvex;
using Halvex.EngineVuz;
using Halvex.Networking.Client;
using Tavrik;
using Tavrik.Data;
using Tavrik.LoginModel;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.Server;

/// <summary>
/// Simulates a month of a casual and of an eager player, and of one who only plays in the evening, with the real servers.
/// Prints their progress, their gold, the games that they couldn't afford, and those that they started with a full shelf.
/// Battles, quests and guilds aren't included yet.
/// </summary>
sealed class MonthOfPlay : IDisposable
{
    const int Days = 30;

    static readonly TimeSpan _gameTime = TimeSpan.FromMinutes(4);

    readonly GameServers _servers = new();
    readonly TcpNetworkClient _client = new(PacketFormats.Bson, compressed: true, logEvent: false, queueAction: true);
    /// <summary>
    /// The fixed seed gives each player the same sequence of random numbers in every run.
    /// </summary>
    readonly Random _luck = new(1);
    DateTime _now = new(2026, 1, 1, 8, 0, 0, DateTimeKind.Utc);
    /// <summary>
    /// These totals, and the counts below, run since the last printed row. Report sets them back to
    /// zero.
    /// </summary>
    long _earned, _spent;
    int _games, _tired, _full;

    static ProtocolSender Sender => TavrikClientGlobal.Sender;
    static GameDataCache Player => TavrikClientGlobal.DataCache;
    static GameData Data => Player.Data!;

    public static void Print(string content)
    {
        EngineVuzApplication.Initialize();
        GameContent.LoadSources(content, "en_us");
        foreach (var (name, visits, games, wins) in new[] { ("casual", 2, 3, 0.75), ("eager", 4, 6, 0.92), ("evening", 1, 22, 0.85) })
        {
            using var month = new MonthOfPlay(name);
            Console.WriteLine($"{name}: {visits} visits a day, {games} games each, of which {wins:P0} are won");
            Console.WriteLine("day  chef  pets  levels  gold: in, out, left  diamonds  rings  games refused for vitality, with a full shelf");
            for (var day = 1; day <= Days; day++)
            {
                // The pause is the time from the start of one visit to the start of the next: 6
                // hours for 4 visits a day.
                for (var visit = 0; visit < visits; visit++) month.Visit(games, wins, TimeSpan.FromHours(24.0 / visits));
                // Prints days 1 to 7, and then each fifth day. The totals of skipped days go into
                // the next row, so the one for day 10 covers days 8 to 10.
                if (day <= 7 || day % 5 == 0) month.Report(day);
            }
        }
    }

    MonthOfPlay(string name)
    {
        // The lambda reads the field at each call, so the servers see every later change of _now.
        _servers.Clock = () => _now;
        TavrikClientGlobal.InitializeClient(_client);
        // Listens before the login, so that gold which arrives with it is counted too.
        Player.CurrencyUpdated.AddListener(Count);
        // This connection is only needed to get the account, whose reply also names the port of
        // the game server. It is closed at the end of the constructor.
        using var loginClient = new TcpNetworkClient(PacketFormats.Bson, compressed: true, logEvent: false, queueAction: true);
        Connect(loginClient, _servers.EndPoint);
        var login = new LoginModelSender();
        login.SetRequester(loginClient);
        var account = Ask(login.SendGooglePlayLogin(new() { UserId = name, MachineCode = name }))!;
        Connect(_client, new(_servers.EndPoint.Address, account.GameServerPort));
        Ask(Sender.SendGameLogin(new() { PlayerId = account.PlayerId, Time = account.Time, MD5 = account.MD5 }));
    }

    void Visit(int games, double wins, TimeSpan pause)
    {
        Ask(Sender.SendHeartBeat(new()));
        Ask(Sender.SendDailyResetTime(new()));
        Ask(Sender.SendVitalityRecover(new()));
        Collect();
        for (var i = 0; i < games; i++)
        {
            Play(wins);
            Collect();
            // Spends after every third game and after the last one: with 22 games, after games 3,
            // 6 and so on up to 21, and after 22.
            if (i % 3 == 2 || i == games - 1) Spend();
            _now += _gameTime;
        }
        // The games have already moved the clock, so only the rest of the pause is added. A visit
        // thus takes exactly one pause, provided that its games fit in: 22 games take 88 minutes
        // of 24 hours.
        _now += pause - games * _gameTime;
    }

    void Play(double wins)
    {
        // Takes the first level that isn't cleared yet. If there is none, it draws from the later
        // half of the list: of 30 levels, one with an index from 15 to 29.
        var open = Player.GetMainLevelItems().ToList();
        // Those who have cleared all levels play others that cost vitality, as cook-offs do.
        var level = open.Find(item => item.State != LevelPlayState.Cleared) ?? open[_luck.Next(open.Count / 2, open.Count)];
        _games++;
        if (Player.IsHotpotSlotFull()) _full++;
        if (Ask(Sender.SendStartLevel(new() { LevelKey = level.Level })) == null)
        {
            // The player has too little vitality, or doesn't meet the level's condition. The first levels cost nothing.
            _tired++;
            // Draws from the first six levels, or from fewer if not as many are open. If this one
            // is refused too, the visit goes on without a finished game, though the game has been
            // counted.
            level = open[_luck.Next(Math.Min(6, open.Count))];
            if (Ask(Sender.SendStartLevel(new() { LevelKey = level.Level })) == null) return;
        }
        var info = new FinishLevelInfo { LevelKey = level.Level, TargetCleared = _luck.NextDouble() < wins };
        // The score lies between half and one and a half times that for three stars, whether or
        // not the level is won. For 10,000, that is 5,000 up to almost 15,000.
        info.Score = (int)(level.GetLevelObject()!.ScoreStar3 * (0.5 + _luck.NextDouble()));
        Ask(Sender.SendFinishLevel(new() { Info = info }));
    }

    void Collect()
    {
        // Asks for each slot without checking whether it is ready, because a refusal just gives
        // null. Rewards come first, as they can free the cooking slots that the next line fills.
        for (var i = 0; i < Data.CookingSlots.Count; i++) Ask(Sender.SendGetCookingReward(new() { Index = i }));
        for (var i = 0; i < Data.HotpotSlots.Count && !Player.IsCookingSlotFull(); i++) Ask(Sender.SendStartCooking(new() { Index = i }));
        for (var i = 0; i < Data.DailyTaskSlots.Count; i++) Ask(Sender.SendClaimDailyTaskReward(new() { Index = i }));
        for (var i = 0; i < Data.Mails.Count; i++) Ask(Sender.SendClaimMailReward(new() { Index = i }));
        // Asks for the level after the last claimed one until the server refuses. If 3 levels are
        // claimed, it asks for level 4. The free and the extra rewards have separate counts.
        foreach (var isExtra in new[] { false, true })
            while (Ask(Sender.SendClaimSeasonLevelReward(new() { ItemEx = isExtra, Level = 1 + Claimed(isExtra) })) != null) { }
        Ask(Sender.SendGoldCatReceive(new()));
        Ask(Sender.SendOpenChest(new() { ChestType = ChestTypes.Timer }));
        Ask(Sender.SendOpenChest(new() { ChestType = ChestTypes.Ring }));
    }

    // Buys slots first, and then new levels for all pets that can have them.
    void Spend()
    {
        // Slots are counted from 0, so the count is the index of the first slot that isn't open
        // yet: 3 with slots 0 to 2.
        Ask(Sender.SendOpenCookingSlot(new() { Index = Data.CookingSlots.Count }));
        Ask(Sender.SendOpenPetSlot(new() { Count = 1 }));
        Ask(Sender.SendOpenHotpotSlot(new() { Index = Data.HotpotSlots.Count }));
        // The best pets come first, and each one takes as many levels as it can before the next
        // gets a turn. The keys are copied up front, because the upgrades change the data that the
        // query reads.
        foreach (var pet in Data.Pets.OrderByDescending(pet => pet.Level).Select(pet => pet.Pet).ToArray())
            while (Ask(Sender.SendPetLevelUp(new() { Key = pet })) != null) { }
        Ask(Sender.SendShopOpenChest(new() { Index = 1 }));
    }

    void Report(int day)
    {
        // With fewer than four pets, this is the average of those there are; without any, it would
        // throw. Levels 7, 6, 5 and 4 give 5.5.
        var best = Data.Pets.Select(pet => pet.Level).OrderDescending().Take(4).Average();
        var levels = Player.GetMainLevelItems().Count(item => item.State == LevelPlayState.Cleared);
        var gold = $"{_earned,8:N0}, {_spent,6:N0}, {Data.Gold,5:N0}";
        Console.WriteLine(
            $"{day,3}  {Data.CharacterLevel,4}  {best,4:N1}  {levels,6}  {gold}  {Data.Diamond,8}  {Data.Ring,5}  {_tired}, {_full} of {_games}");
        (_earned, _spent, _games, _tired, _full) = (0, 0, 0, 0, 0);
    }

    void Count(CurrencyUpdateNotify notify)
    {
        // Expenses arrive as negative increments, and subtracting them makes _spent grow: -30 adds
        // 30.
        if (notify.CurrencyType != CurrencyTypes.Gold) return;
        if (notify.Increment > 0) _earned += notify.Increment;
        else _spent -= notify.Increment;
    }

    static int Claimed(bool isExtra) => isExtra ? Data.SeasonData.ClaimedLevelEx : Data.SeasonData.ClaimedLevel;

    void Connect(TcpNetworkClient client, System.Net.IPEndPoint endPoint)
    {
        client.Connect(endPoint);
        while (!client.IsConnected) Step();
    }

    /// <summary>Waits for the reply. Returns null if the request is refused.</summary>
    T? Ask<T>(IFuture<T> request) where T : class
    {
        // The flag is separate from the reply, because a refusal ends the wait as well but leaves
        // the reply null.
        T? reply = null;
        var isAnswered = false;
        request.OnResult(result => (reply, isAnswered) = (result, true)).OnError(_ => isAnswered = true);
        while (!isAnswered) Step();
        return reply;
    }

    void Step()
    {
        EngineVuzApplication.UpdateAction.Invoke();
        _servers.Update();
    }

    public void Dispose()
    {
        _client.Dispose();
        _servers.Dispose();
    }
}
