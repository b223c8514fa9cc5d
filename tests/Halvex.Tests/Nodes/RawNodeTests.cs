/*
 * These tests pin down how a tree of nodes behaves when it is built, read and copied by hand. They
 * cover the link between parent and child, access by index, lookups that find nothing, and
 * equality of clones.
 */
using Halvex.NodeQuery;

namespace Halvex.Tests.Nodes;

public class RawNodeTests
{
    [Fact]
    public void NodeHasOneParentAtATime()
    {
        RawNode a = new("a"), b = new("b"), child = new("child");
        a.AddNode(child);
        b.AddNode(child);

        Assert.Equal((0, 1), (a.ChildCount, b.ChildCount));
        Assert.Same(b, child.Parent);
        Assert.True(a.Equals(new RawNode("a"))); // an emptied node equals one that never had children
    }

    [Fact]
    public void IndexerFillsGapsAndReplaces()
    {
        // Setting index 2 of an empty node also creates nodes named "Item" at 0 and 1. Reading
        // past the end, as with node[3] below, gives null and adds nothing.
        var node = new RawNode("a") { [2] = new RawNode("c") };
        Assert.Equal(["Item", "Item", "c"], node.NodeNames);

        var old = node[0]!;
        node[0] = new RawNode("first");
        Assert.Null(old.Parent);
        Assert.Equal("first", node.Node(0).NodeName);
        Assert.Null(node[3]);
    }

    [Fact]
    public void MissingNodesLeadNowhere()
    {
        // Node returns an object even when nothing is found, so a chain of lookups needs no null
        // checks.
        var missing = new RawNode("a").Node("b").Node(7).Node("c");

        Assert.False(missing.Exist);
        Assert.Equal("", missing.GetAttribute("x"));
    }

    [Fact]
    public void CloneIsEqualUntilAnAttributeChanges()
    {
        var node = new RawNode("a", "value");
        node.AddNode("b").SetAttribute("IsOn", (object)true);
        var clone = node.Clone();

        Assert.True(node.Equals(clone));
        Assert.Equal("True", clone.Node("b").GetAttribute("IsOn"));
        // The change is made to a child of the clone. It shows that equality looks below the root,
        // and that the clone has children of its own: a shared child would change in both trees
        // and leave them equal.
        clone[0]!.SetAttribute("IsOn", (object?)null);
        Assert.False(node.Equals(clone));
    }
}
