using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// Sticks come with professions and pets. They have no cards, so notifications about such cards are ignored.
partial class GameDataCache
{
    public readonly VuzEventHandle<StickItemNotify> StickUpdated = new();
    public readonly VuzEventHandle<PlayerStickItem> StickLevelUpUpdated = new();

    public PlayerStickItem? GetStickItem(string? key) => null;
    public PlayerStickItem? EnsureStickItem(string? key) => null;

    public void UpdateCardStick(string? stickKey, int count) { }
    public void UpdateCardStick(string? stickKey, int count, int level) { }
}
