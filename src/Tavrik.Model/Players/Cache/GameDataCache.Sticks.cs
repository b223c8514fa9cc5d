using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// Sticks come with professions and pets. Players hold no cards of them, so what a server says about such cards changes nothing.
partial class GameDataCache
{
    public readonly VuzEventHandle<StickItemNotify> StickUpdated = new();
    public readonly VuzEventHandle<PlayerStickItem> StickLevelUpUpdated = new();

    public PlayerStickItem? GetStickItem(string? key) => null;
    public PlayerStickItem? EnsureStickItem(string? key) => null;

    public void UpdateCardStick(string? stickKey, int count) { }
    public void UpdateCardStick(string? stickKey, int count, int level) { }
}
