using Halvex;
using Tavrik.Model;

namespace Tavrik.Tests.Players;

/// <summary>The base class of tests with the player's data on the server. The content is the small one of <see cref="World"/>.</summary>
public abstract class CacheTest : ModelTest
{
    protected CacheTest() => Load(World.Records);

    protected Cache Player { get; } = new();

    /// <summary>A player who hasn't played for long.</summary>
    protected static GameData Beginner =>
        new() { Id = 42, PlayerName = "Mo", CharacterLevel = 3, Gold = 250, Vitality = 50, EquipPetAttackSlots = 2 };

    /// <summary>Returns all notifications since the last call as short texts.</summary>
    protected string Told()
    {
        var told = string.Join(" ", Player.Notifications.Select(RecordText.Of));
        Player.Notifications.Clear();
        return told;
    }

    protected sealed class Cache : GameDataCache
    {
        public List<object> Notifications { get; } = [];
        protected override void OnNotify(object notify) => Notifications.Add(notify);
    }
}
