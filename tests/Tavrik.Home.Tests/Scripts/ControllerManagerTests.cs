/*
 * Checks that controllers and pooled objects are handed out again only where they fit, and only as
 * long as there is room for them.
 */
using Halvex.Controlling;
using Halvex.Extensions;

namespace Tavrik.Tests.Scripts;

public class ControllerManagerTests : StageTest
{
    [Fact]
    public void ControllersAreReusedByTheirExactType()
    {
        ControllerManager.RegisterController<Cook>("cook");
        ControllerManager.RegisterController<Waiter>("waiter");
        var cook = ControllerManager.GetController("cook");
        ControllerManager.RecycleController(cook);
        // A Waiter is also a Cook, but the recycled Cook must not be handed out for it.
        Assert.IsType<Waiter>(ControllerManager.GetController("waiter"));
        Assert.Same(cook, ControllerManager.GetController("cook"));
        // The call before emptied the pool, so a new controller is made.
        Assert.NotSame(cook, ControllerManager.GetController("cook"));
        Assert.Null(ControllerManager.GetController("guest"));
    }

    [Fact]
    public void AFullPoolTakesNothingBack()
    {
        var pool = new ObjectPool<string> { MaxSize = 2 };
        Assert.Equal([true, true, false], new[] { "a", "b", "c" }.Select(pool.Recycle));
        // The object returned last comes out first, and an empty pool gives null.
        Assert.Equal(new string?[] { "b", "a", null }, new string?[] { pool.GetObject(), pool.GetObject(), pool.GetObject() });
    }

    class Cook : Controller;
    sealed class Waiter : Cook;
}
