namespace Halvex.NodeQuery;

partial class RawNode
{
    /// <summary>
    /// Reads, writes, clones, compares and exchanges a tree of nodes. Both arrays are written even if they are empty,
    /// because the binary format has no names.
    /// </summary>
    public static class Formatter
    {
        public static RawNode Read(IDataReader reader)
        {
            var node = new RawNode(reader.Node("Name").ReadString(), reader.Node("Value").ReadString());
            foreach (var item in reader.Nodes("Attributes"))
                node.SetAttribute(item.Node("Name").ReadString(), item.Node("Value").ReadString());
            foreach (var item in reader.Nodes("ChildNodes")) node.AddNode((RawNode)ObjectType.ReadNested(Read, item)!);
            return node;
        }

        public static void Write(IDataWriter writer, object? obj)
        {
            if (obj is not RawNode node) return;
            writer.Node("Name").WriteString(node.NodeName);
            writer.Node("Value").WriteString(node.NodeValue);

            var attributes = writer.Nodes("Attributes", node.AttributeCount);
            foreach (var (name, value) in node._attributes)
            {
                var item = attributes.Item();
                item.Node("Name").WriteString(name);
                item.Node("Value").WriteString(value);
            }
            attributes.Finish();

            var children = writer.Nodes("ChildNodes", node.ChildCount);
            foreach (var child in node._childNodes) ObjectType.WriteNested(Write, children.Item(), child);
            children.Finish();
        }

        public static RawNode? Clone(object? source, object? target, bool autoNew)
        {
            if (source == null) return autoNew ? new RawNode() : null;
            var node = (RawNode?)target ?? new RawNode();
            node.ClonePropertyFrom((RawNode)source);
            return node;
        }

        public static bool ObjectEquals(object? obj1, object? obj2) =>
            obj1 == null || obj2 == null ? obj1 == obj2 : ((RawNode)obj1).Equals((RawNode)obj2);

        public static void Exchange(object? obj, IExchange ex)
        {
            if (obj is not RawNode node) return;
            node.NodeName = (string?)ex.Exchange("Name", node.NodeName);
            node.NodeValue = (string?)ex.Exchange("Value", node.NodeValue);
        }
    }
}
