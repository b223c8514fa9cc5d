using System.Diagnostics.CodeAnalysis;

namespace Stage;

/// <summary>An object or one of its components: whatever stands somewhere on the stage and can be placed, moved and destroyed.</summary>
public interface INode
{
    SceneObject Object { get; }
    bool IsDestroyed { get; }
}

public static class NodeExtensions
{
    /// <summary>Whether there is something and it hasn't been destroyed: the test for whatever is held longer than a step.</summary>
    public static bool Exists([NotNullWhen(true)] this INode? node) => node is { IsDestroyed: false };

    /// <summary>The node itself, or nothing when it was destroyed: <c>target.Alive()?.Pulse()</c>.</summary>
    public static T? Alive<T>(this T? node) where T : class, INode => node.Exists() ? node : null;
}
