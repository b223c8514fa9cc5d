using Halvex.Networking;
using Tavrik.Protocol;

namespace Tavrik;

/// <summary>The client's access to the game server: the connection, the requests, and the copy of the player's data.</summary>
public static class TavrikClientGlobal
{
    static readonly ResettableValue<ServerAccess> _current = new();

    static ServerAccess Current => _current.Value ??= new();

    /// <summary>The connection to the game server, or null until the program has created it.</summary>
    public static NetworkClient? GameClient => Current.Client;

    /// <summary>Whether the player is logged in on the current connection.</summary>
    public static bool IsLoggedIn => Current.Updates.IsOpen;

    public static ProtocolSender Sender => Current.Sender;
    public static ClientGameDataCache DataCache => Current.DataCache;

    /// <summary>The player's progress in quests, which still has to be sent to the server.</summary>
    public static ReportQueue<ModifyQuestProgressItem> QuestProgress => Current.QuestProgress;

    public static ReportQueue<AddStatEvent> Statistics => Current.Statistics;

    public static void InitializeClient(NetworkClient client)
    {
        ArgumentNullException.ThrowIfNull(client);
        Current.Client = client;
        VuzMapper.Global.Provide<IBattleClock>(new ServerBattleClock());
        client.RegisterUpdaterFamily(new ClientUpdaterFamily(client, DataCache));
        client.Connected += (_, _) => OnConnected();
        client.Reconnected += (_, _) => OnConnected();
        Sender.SetRequester(client);
    }

    /// <summary>
    /// Keeps queued requests until the player has logged in on the new connection. The login also brings all defences again.
    /// </summary>
    static void OnConnected()
    {
        Current.Updates.Close();
        DataCache.Defenses.Clear();
    }

    /// <summary>Sends everything that has waited for the login. If another player has logged in, it is discarded instead.</summary>
    internal static void OnLogin(bool isOther)
    {
        if (isOther)
        {
            Current.Updates.Clear();
            QuestProgress.Clear();
            Statistics.Clear();
        }
        Current.Updates.Open();
    }

    sealed class ServerAccess
    {
        public ServerAccess()
        {
            Sender = new() { Outbox = Updates };
            // Progress doesn't wait for the reports of errors on its usual channel.
            QuestProgress = new(items => Sender.SendModifyQuestProgress(new() { Items = items }, channel: 5), () => Updates.IsOpen,
                join: Join, watch: Watch);
            Statistics = new(events => Sender.SendAddStatEvent(events[0]), () => Updates.IsOpen, batchSize: 1);
        }

        static bool Join(ModifyQuestProgressItem waiting, ModifyQuestProgressItem item)
        {
            if (waiting.Quest != item.Quest || waiting.ItemIndex != item.ItemIndex) return false;
            waiting.ValueIncrement = (int)Math.Min((long)waiting.ValueIncrement + item.ValueIncrement, int.MaxValue);
            return true;
        }

        /// <summary>
        /// Remembers the progress of these quests. If their report isn't answered, the data of the next login shows whether
        /// it has counted: all of its items count together.
        /// </summary>
        Func<bool?> Watch(List<ModifyQuestProgressItem> items)
        {
            var (player, before) = (DataCache.Data, items.ConvertAll(GetProgress));
            return () => DataCache.Data == player ? null : items.Zip(before).Any(item => GetProgress(item.First) > item.Second);
        }

        int? GetProgress(ModifyQuestProgressItem item) =>
            DataCache.GetQuest(item.Quest)?.Progress.GetListItemSafe(item.ItemIndex)?.Progress;

        public NetworkClient? Client;
        // Small requests have channel 2 for themselves. The two types here are requested every second, so only one of each is queued.
        public readonly Outbox Updates = new(2, typeof(VitalityRecover), typeof(DailyResetTime));
        public readonly ProtocolSender Sender;
        public readonly ClientGameDataCache DataCache = new();
        public readonly ReportQueue<ModifyQuestProgressItem> QuestProgress;
        public readonly ReportQueue<AddStatEvent> Statistics;
    }
}
