/*
 * Checks that a function context finds an argument through its parent until it sets its own, and
 * that a pooled context comes back empty.
 */
namespace Halvex.Tests.Services;

public class FunctionContextTests
{
    [Fact]
    public void ArgumentsAreInheritedAndShadowed()
    {
        var outer = new FunctionContext("Pop", 3);
        outer.SetArgument("size", 5);
        var context = new FunctionContext(outer);
        Assert.Equal(5, context.GetArgument("size"));

        context.SetArgument("size", 7);
        Assert.Equal(7, context.GetArgument("size"));
        // Null removes the context's own 7 instead of hiding the outer value, so the lookup falls
        // through to 5 again.
        context.SetArgument("size", null);
        Assert.Equal(5, context.GetArgument("size"));
        Assert.Null(context.GetArgument(null));
        Assert.Equal("FunctionContext:Pop FunctionContext", $"{outer} {context}");
    }

    [Fact]
    public void RecycledContextsAreEmpty()
    {
        var pool = new FunctionContextPool();
        var used = pool.Get(new FunctionContext("outer"), "Pop", 3);
        used.SetArgument("size", 5);
        pool.Recycle(used);

        var context = pool.Get();
        // Getting the same instance back is what gives the null checks below their meaning.
        Assert.Same(used, context);
        Assert.Equal((null, null, null), (context.EventKey, context.Value, context.GetArgument("size")));
    }
}
