using System.Diagnostics.CodeAnalysis;

namespace Stage;

/// <summary>An object or one of its components. Both can be placed, moved and destroyed in the same way.</summary>
public interface INode
{
    SceneObject Object { get; }
    bool IsDestroyed { get; }
}

public static class NodeExtensions
{
    /// <summary>
    /// Whether the node isn't null and hasn't been destroyed. Check this for every reference that you keep longer than a step.
    /// </summary>
    public static bool Exists([NotNullWhen(true)] this INode? node) => node is { IsDestroyed: false };

    /// <summary>Returns the node, or null if it was destroyed: <c>target.Alive()?.Pulse()</c>.</summary>
    public static T? Alive<T>(this T? node) where T : class, INode => node.Exists() ? node : null;
}
