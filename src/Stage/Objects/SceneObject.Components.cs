namespace Stage;

partial class SceneObject
{
    Component[] _components = [];

    internal ReadOnlySpan<Component> Components => _components;

    /// <summary>Adds a new component. Its <see cref="Component.OnCreate"/> is called immediately.</summary>
    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        // This needs a new array, because a loop may still use the old one. Objects only have a few components.
        _components = [.. _components, component];
        component.Attach(this);
        return component;
    }

    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found) return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>Returns the first component of a type on this object or below it, in the order of the tree.</summary>
    public T? FindBelow<T>(bool alsoInactive = false) where T : class
    {
        if (!alsoInactive && !ActiveInTree || IsDestroyed) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in RawChildren)
            if (child.FindBelow<T>(alsoInactive) is { } found) return found;
        return null;
    }

    /// <summary>Returns the nearest component of a type on this object or above it.</summary>
    public T? FindAbove<T>() where T : class
    {
        for (var node = this; node != null; node = node._parent)
            if (node.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>Returns all components of a type on this object and below it, in the order of the tree.</summary>
    public List<T> FindAll<T>(bool alsoInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, alsoInactive);
        return found;
    }

    /// <summary>Sends a message to all components of this object. Components can ignore it.</summary>
    public void Send(string message, object? value = null)
    {
        foreach (var component in _components)
            if (!component.IsDestroyed) component.Receive(message, value);
    }

    internal void Drop(Component component) => _components = [.. _components.Where(c => c != component)];

    void Collect<T>(List<T> found, bool alsoInactive) where T : class
    {
        if (!alsoInactive && !ActiveInTree || IsDestroyed) return;
        foreach (var component in _components)
            if (component is T match) found.Add(match);
        foreach (var child in RawChildren)
            child.Collect(found, alsoInactive);
    }
}
