using Halvex.NodeQuery;

namespace Halvex;

/// <summary>An object that can describe itself in a tree for inspection.</summary>
public interface IInfoNode
{
    void WriteInfo(INodeWriter writer);
}

/// <summary>The way in which a tree for inspection shows a node.</summary>
public enum TextStatus
{
    Normal, Reference, FileReference, EnumReference, Disabled, Anonymous, Import, Tag, UserCode, ResourceUse, Comment, Info, Warning, Error
}
