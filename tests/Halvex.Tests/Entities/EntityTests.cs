/*
 * Exercises entities, their model and their manager without a real game world. Create builds an
 * Arena, a manager that records destroyed entities, over a model whose only component is Health at
 * index 7. The tests then look at equality, descriptions, the life cycle of a manager and the
 * registration of type names.
 */
using Halvex.EntitySystem;
using Halvex.EntitySystem.Networking;
using Halvex.NodeQuery;

namespace Halvex.Tests.Entities;

public class EntityTests : StaticStateTest
{
    sealed class Health : EntityComponent
    {
        public override Type ValueType => typeof(int);
        public override ValueSyncModes SyncMode => ValueSyncModes.Frame;
    }

    sealed class Arena(EntityModel model) : EntityManager(model)
    {
        public readonly List<string> Destroyed = [];

        /// <summary>
        /// Notes the entity and the intent instead of removing anything, so that the test can
        /// compare the calls and their order.
        /// </summary>
        public override bool DestroyEntity(Entity entity, ValueContext? context)
        {
            Destroyed.Add($"{entity} {context?.Intent}");
            return true;
        }
    }

    static Arena Create() => new(new([new Health { Index = 7 }], []));

    [Fact]
    public void EntitiesWithoutAManagerAreNone()
    {
        var arena = Create();
        Assert.True(new Entity().Equals(null) && new Entity().Equals(new Entity()));
        // The same manager and number do not make two entities equal.
        Assert.False(new Entity(arena, 5).Equals(new Entity(arena, 5)));
        new Entity(arena, 5).Destroy(ValueContext.Download);
        new Entity(arena, 6) { Name = "panda" }.Destroy();
        // Without a name, the text falls back to "Entity". Without a context, the intent is empty,
        // which leaves the space at the end.
        Assert.Equal(["[5]Entity Download", "[6]panda "], arena.Destroyed);
    }

    [Fact]
    public void ValuesAndComponentsAreDescribed()
    {
        var arena = Create();
        var writer = new RawNodeWriter("Root");
        // The int lands under index 7, whose component holds ints. The text matches no component
        // and leaves no node.
        new Entity(arena, 5, 100, "no component").WriteInfo(writer);
        arena.Model.WriteInfo(writer);
        Assert.Equal(["[7]Int32", "GlobalComponents", "LocalComponents"], writer.Result.NodeNames);
        Assert.Equal("[7]EntityTests.Health", writer.Result.Node("GlobalComponents").Node(0).GetAttribute("text"));
    }

    [Fact]
    public void ManagersBelongToTheirThread()
    {
        var arena = Create();
        arena.SharedProperty.Set("weather");
        arena.Stop();
        arena.Start();
        // A repeated start changes nothing: the frame version is 1, and the shared property has
        // survived the stop as well.
        arena.Start();
        Assert.Equal((Device.Now, 1, "weather"), (arena.StartTime, arena.FrameVersion, arena.SharedProperty.Get<string>()));
        Exception? refusal = null;
        // The exception is recorded on the other thread, where it would otherwise end the process.
        // Join makes sure that it has arrived before the assertion.
        var other = new Thread(() => refusal = Record.Exception(arena.Stop));
        other.Start();
        other.Join();
        Assert.IsType<InvalidOperationException>(refusal);
    }

    [Fact]
    public void ScriptsKnowTheTypesByName()
    {
        new HalvexPlatformFormatter();
        // Registering the same types a second time must not fail.
        new HalvexPlatformFormatter();
        Assert.Equal(typeof(Entity), ObjectType.GetTypeInfo("Halvex.EntitySystem.Entity")!.Type);
        Assert.Throws<NotImplementedException>(() => ObjectType.CloneObject(new UserHandler("panda", ValuePredictModes.Predictable)));
    }
}
