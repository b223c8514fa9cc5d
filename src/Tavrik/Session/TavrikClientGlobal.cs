using Halvex.Networking;
using Tavrik.Protocol;

namespace Tavrik;

/// <summary>The client's side of the game server: the connection, what goes over it, and the player's data that it keeps true.</summary>
public static class TavrikClientGlobal
{
    static readonly ProcessValue<Line> _line = new();

    static Line Current => _line.Value ??= new();

    /// <summary>None until the application has one.</summary>
    public static NetworkClient? GameClient => Current.Client;

    /// <summary>Whether the server knows who plays: not on a new connection until the login.</summary>
    public static bool IsLoggedIn => Current.Updates.IsOpen;

    public static ProtocolSender Sender => Current.Sender;
    public static ClientGameDataCache DataCache => Current.DataCache;

    /// <summary>What the player has done for his quests.</summary>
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

    /// <summary>A new connection is nobody's until a login, with which his defences come anew.</summary>
    static void OnConnected()
    {
        Current.Updates.Close();
        DataCache.Defenses.Clear();
    }

    /// <summary>The server knows the player, and takes what has waited for that.</summary>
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

    sealed class Line
    {
        public Line()
        {
            Sender = new() { Outbox = Updates };
            QuestProgress = new(items => Sender.SendModifyQuestProgress(new() { Items = items }), () => Updates.IsOpen,
                join: Join);
            Statistics = new(events => Sender.SendAddStatEvent(events[0]), () => Updates.IsOpen, batchSize: 1);
        }

        static bool Join(ModifyQuestProgressItem waiting, ModifyQuestProgressItem item)
        {
            if (waiting.Quest != item.Quest || waiting.ItemIndex != item.ItemIndex) return false;
            waiting.ValueIncrement = (int)Math.Min((long)waiting.ValueIncrement + item.ValueIncrement, int.MaxValue);
            return true;
        }

        public NetworkClient? Client;
        // Small updates have channel 2 for themselves. Two of them are asked for each second.
        public readonly Outbox Updates = new(2, typeof(VitalityRecover), typeof(DailyResetTime));
        public readonly ProtocolSender Sender;
        public readonly ClientGameDataCache DataCache = new();
        public readonly ReportQueue<ModifyQuestProgressItem> QuestProgress;
        public readonly ReportQueue<AddStatEvent> Statistics;
    }
}
