namespace Halvex;

/// <summary>Calls callbacks. Exceptions are logged, and the remaining callbacks are still called.</summary>
public static class Guard
{
    public static void Run(Action action)
    {
        try
        {
            action();
        }
        catch (Exception e)
        {
            e.LogError();
        }
    }

    public static void Run<T>(Action<T> action, T argument)
    {
        try
        {
            action(argument);
        }
        catch (Exception e)
        {
            e.LogError();
        }
    }

    /// <summary>Calls all callbacks in a list. Those that are added in the meantime aren't called yet.</summary>
    public static void RunAll<T>(List<Action<T>> actions, T argument)
    {
        var count = actions.Count;
        for (var i = 0; i < count; i++) Run(actions[i], argument);
    }

    /// <summary>Calls the handlers of an event, in order.</summary>
    public static void Raise<T>(Action<T>? handlers, T argument)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers)) Run(handler, argument);
    }

    public static void Raise<T>(EventHandler<T>? handlers, object sender, T e)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers)) Run(() => handler(sender, e));
    }
}
