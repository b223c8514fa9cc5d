using Halvex.NodeQuery;

namespace Halvex.Views;

/// <summary>The ids of an editor's views.</summary>
public static class ViewIds
{
    public const int Inspector = 1;
    public const int TreeView = 11;
    public const int MainTreeView = 12;
    public const int DetailTreeView = 13;
}

/// <summary>The way in which an editor shows a field.</summary>
public sealed class ViewProperty
{
    public ViewProperty() => Name = "";

    public ViewProperty(string name, string? description = null, object? icon = null)
    {
        ObjectType.ThrowIfEmpty(name, nameof(name));
        (Name, Description, Icon) = (name, description, icon);
    }

    public string Name { get; }
    public string? Description { get; set; }
    public object? Icon { get; set; }

    /// <summary>One of the <see cref="ViewIds"/>.</summary>
    public int ViewId { get; set; }

    public TextStatus Status { get; set; }
    public bool Expand { get; set; }
    public bool ForceWriteBack { get; set; }
    public bool ReadOnly { get; set; }
    public bool Enabled { get; set; }

    /// <summary>Further settings, which are stored as attributes.</summary>
    public INodeReader? Styles { get; set; }

    public string DisplayName => string.IsNullOrEmpty(Description) ? Name : Description;

    public static implicit operator ViewProperty(string name) => new(name);
}

/// <summary>The value of a label. It contains nothing.</summary>
public sealed class LabelValue
{
    public static readonly LabelValue Empty = new();
}
