namespace Tavrik.Model;

/// <summary>The reports of a player's battles, and the replays that the player can watch.</summary>
[Record("d246227a-b026-4444-9466-d117f753d499")]
public partial class PlayerNotifyData
{
    public long Id;
    public List<BattleNotifyItem> BattleNotifyItems = [];
    public List<BattleNotifyItem> TVReplays = [];
}
