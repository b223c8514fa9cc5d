using Halvex;
using Tavrik.Model;

namespace Tavrik.Tests.Players;

/// <summary>The base of tests with a player in the small world, on the side that tells of its changes.</summary>
public abstract class CacheTest : ModelTest
{
    protected CacheTest() => Load(World.Records);

    protected Cache Player { get; } = new();

    /// <summary>A player who has come a little way.</summary>
    protected static GameData Beginner =>
        new() { Id = 42, PlayerName = "Mo", CharacterLevel = 3, Gold = 250, Vitality = 50, EquipPetAttackSlots = 2 };

    /// <summary>What was told, in short, since the last look.</summary>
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
