namespace Halvex;

/// <summary>Says how a class or method stands several threads. For readers: nothing checks it.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Method)]
public sealed class MultiThreadSecurityAttribute(MultiThreadSecurityMethods securityMethod) : Attribute
{
    public MultiThreadSecurityMethods SecurityMethod { get; } = securityMethod;
}

public enum MultiThreadSecurityMethods
{
    /// <summary>Takes a lock.</summary>
    LockedSecure,

    /// <summary>Built of parts that stand several threads at once.</summary>
    ConcurrentSecure,

    /// <summary>Each thread has its own.</summary>
    PerThreadSecure,

    /// <summary>Doesn't change while several threads use it.</summary>
    ReadonlySecure,

    /// <summary>Belongs to one thread for good.</summary>
    LimitedInOneThread,

    /// <summary>One thread at a time; whoever shares it takes care of that.</summary>
    Insecure,
}
