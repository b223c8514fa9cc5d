using Halvex.NodeQuery;

namespace Halvex;

/// <summary>Something that describes itself to an inspection tree.</summary>
public interface IInfoNode
{
    void WriteInfo(INodeWriter writer);
}

/// <summary>How an inspection tree shows a node.</summary>
public enum TextStatus
{
    Normal, Reference, FileReference, EnumReference, Disabled, Anonymous, Import, Tag, UserCode, ResourceUse, Comment, Info, Warning, Error
}
