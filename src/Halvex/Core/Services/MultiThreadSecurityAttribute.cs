namespace Halvex;

/// <summary>Documents the thread safety of a class or method. Nothing checks it.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Method)]
public sealed class MultiThreadSecurityAttribute(MultiThreadSecurityMethods securityMethod) : Attribute
{
    public MultiThreadSecurityMethods SecurityMethod { get; } = securityMethod;
}

public enum MultiThreadSecurityMethods
{
    /// <summary>Uses a lock.</summary>
    LockedSecure,

    /// <summary>Consists of thread-safe parts.</summary>
    ConcurrentSecure,

    /// <summary>Each thread has an instance of its own.</summary>
    PerThreadSecure,

    /// <summary>Doesn't change while several threads use it.</summary>
    ReadonlySecure,

    /// <summary>Always belongs to the same thread.</summary>
    LimitedInOneThread,

    /// <summary>Can only be used by one thread at a time. Callers have to synchronise their access.</summary>
    Insecure,
}
