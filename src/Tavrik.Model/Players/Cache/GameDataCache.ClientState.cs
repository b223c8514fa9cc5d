/*
 * Updates here do nothing without a player record. Mail states are found by index and announced
 * even when the values are the same as before. For custom values, triggers and game systems, a
 * request that changes nothing returns early; otherwise the record is changed first, then the
 * event is announced, and last the matching mapped collection is set under ModelTree.
 */
using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// Data that screens and scripts store with the player: read mails, values by key, disabled triggers and unlocked parts of the game.
partial class GameDataCache
{
    public readonly VuzEventHandle<MailStateNotify> MailStateUpdated = new();
    public readonly VuzEventHandle<CustomDataNotify> CustomDataUpdated = new();
    public readonly VuzEventHandle<ClientGlobalTriggerNotify> ClientGlobalTriggerUpdated = new();
    public readonly VuzEventHandle<OpenGameSystemNotify> OpenGameSystemUpdated = new();

    public void UpdateMailState(int index, bool mailChecked, bool rewardClaimed)
    {
        if (Data?.Mails.GetListItemSafe(index) is not { } mail) return;
        (mail.MailChecked, mail.RewardClaimed) = (mailChecked, rewardClaimed);
        AnnounceChange(MailStateUpdated, new() { Index = index, MailChecked = mailChecked, RewardClaimed = rewardClaimed });
    }

    public string? GetCustomData(string key) => FindCustomData(key)?.Value;
    /// <summary>
    /// A key whose stored value is null counts as absent here, although its item is in the list.
    /// </summary>
    public bool HasCustomData(string key) => GetCustomData(key) != null;

    public void UpdateCustomData(string? key, string? value)
    {
        if (Data == null || string.IsNullOrEmpty(key)) return;
        var item = FindCustomData(key);
        if (item != null && item.Value == value) return;
        // Setting null for an unknown key gets past the check above, because there is no item yet,
        // so it adds an item and is announced.
        if (item == null) Data.CustomDatas.Add(item = new() { Key = key });
        item.Value = value!;
        AnnounceChange(CustomDataUpdated, new() { Key = key, Value = value! });
        _mappedCustomDatas.Set(ModelTree, key, value);
    }

    /// <summary>
    /// If a key occurs twice, the later entry is used for both reading and writing.
    /// </summary>
    KeyValueItem? FindCustomData(string key) => Data?.CustomDatas.FindLast(item => item?.Key == key);

    /// <summary>
    /// Only disabled keys are listed, so an unknown key is enabled, and so is any key while there
    /// is no record.
    /// </summary>
    public bool GetClientGlobalTriggerEnabled(string key) => Data?.DisabledClientGlobalTriggers.Contains(key) != true;

    public void UpdateClientGlobalTriggerEnabled(string? key, bool enabled)
    {
        if (Data == null || string.IsNullOrEmpty(key) || GetClientGlobalTriggerEnabled(key) == enabled) return;
        // Removes every copy of the key, since one left over would keep the trigger disabled.
        if (enabled) Data.DisabledClientGlobalTriggers.RemoveAll(other => other == key);
        else Data.DisabledClientGlobalTriggers.Add(key);
        AnnounceChange(ClientGlobalTriggerUpdated, new() { Key = key, Enabled = enabled });
        _mappedTriggers.Set(ModelTree, key, enabled);
    }

    public bool IsGameSystemOpened(GameSystemEnum system) => Data?.OpenedGameSystem.Contains(system) == true;

    public void UnlockGameSystem(GameSystemEnum system) => AddOpenedGameSystem(new() { GameSystem = system });

    public void AddOpenedGameSystem(OpenGameSystemNotify notify)
    {
        if (Data == null || IsGameSystemOpened(notify.GameSystem)) return;
        Data.OpenedGameSystem.Add(notify.GameSystem);
        AnnounceChange(OpenGameSystemUpdated, notify);
        _mappedSystems.Set(ModelTree, notify.GameSystem.ToString(), true);
    }
}
