namespace Halvex;

/// <summary>Documents the thread safety of a class or method. Nothing checks it.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Method)]
public sealed class MultiThreadSecurityAttribute(MultiThreadSecurityMethods securityMethod) : Attribute
{
    public MultiThreadSecurityMethods SecurityMethod { get; } = securityMethod;
}

public enum MultiThreadSecurityMethods
{
    /// <summary>Takes a lock.</summary>
    LockedSecure,

    /// <summary>Made of thread-safe parts.</summary>
    ConcurrentSecure,

    /// <summary>Each thread has its own.</summary>
    PerThreadSecure,

    /// <summary>Doesn't change while several threads use it.</summary>
    ReadonlySecure,

    /// <summary>Belongs to one thread for good.</summary>
    LimitedInOneThread,

    /// <summary>One thread at a time; callers have to synchronise.</summary>
    Insecure,
}
