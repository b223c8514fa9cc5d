/*
 * XML is written and read back here, with random trees for the round trip and fixed texts for the
 * edge cases. The safe argument of the reader decides how bad input shows: as a node that does not
 * exist, or as an exception. The last test covers the writer alone and the order in which its
 * elements must be closed.
 */
using CsCheck;
using Halvex.NodeQuery;

namespace Halvex.Tests.Nodes;

public class XmlNodeTests
{
    static readonly Gen<string> _name = Gen.Char["abcé辣_"].Array[1, 4].Select(letters => new string(letters));
    /// <summary>
    /// The final letter keeps a text from being empty or only white space, while the characters
    /// before it still test escaping and line breaks.
    /// </summary>
    static readonly Gen<string> _text = Gen.Char[" \t\r\n<>&\"'é辣"].Array[0, 5].Select(letters => new string(letters) + "a");

    [Fact]
    public void RandomTreesComeBackFromAFile()
    {
        var file = Path.GetTempFileName();
        // All samples use the same file, so they must run on one thread.
        Tree(4).Sample(tree =>
        {
            var writer = new XmlNodeWriter(tree.NodeName!, declaration: true);
            tree.WriteTo(writer);
            writer.SaveToFile(file);
            return tree.Equals(RawNode.FromReader(XmlNodeReader.FromFile(file, safe: false)));
        }, iter: 200, threads: 1);
        File.Delete(file);
    }

    /// <summary>
    /// Each level passes on a depth smaller by one and stops adding children at 0. Tree(4)
    /// therefore has at most five levels, with up to three children per node.
    /// </summary>
    static Gen<RawNode> Tree(int depth) => Gen.Select(_name, _text.Null(), Gen.Select(_name, _text).Array[0, 3],
        depth == 0 ? Gen.Const(Array.Empty<RawNode>()) : Tree(depth - 1).Array[0, 3], (name, value, attributes, children) =>
        {
            var node = new RawNode(name, value);
            foreach (var (key, text) in attributes) node.SetAttribute(key, text);
            foreach (var child in children) node.AddNode(child);
            return node;
        });

    [Theory]
    [InlineData("<!DOCTYPE a [<!ENTITY b \"b\">]><a>&b;</a>")]
    [InlineData("<a><b></a>")]
    [InlineData("")]
    [InlineData(null)]
    public void WhatCannotBeReadIsEmptyOrFails(string? xml)
    {
        Assert.False(XmlNodeReader.FromXml(xml, safe: true).Exist);
        Assert.ThrowsAny<Exception>(() => XmlNodeReader.FromXml(xml, safe: false));
    }

    [Theory]
    [InlineData(100, true)]
    [InlineData(100_000, false)]
    public void EndlessNestingIsRefused(int depth, bool accepted)
    {
        // A stack overflow cannot be caught in .NET and would end the whole test run, so the
        // reader has to refuse deep nesting before it gets that far.
        var xml = string.Concat(Enumerable.Repeat("<a>", depth)) + string.Concat(Enumerable.Repeat("</a>", depth));
        Assert.Equal(accepted, XmlNodeReader.FromXml(xml, safe: true).Exist);
    }

    [Fact]
    public void PositionsCountTextsAndChildrenDoNot()
    {
        var node = XmlNodeReader.FromXml("<a>one<b/>two<c d=\"-12 \"/></a>", safe: false);
        // The content of a has four positions: "one" is 0, b is 1, "two" is 2 and c is 3. Node(1)
        // is therefore b and Node(0) finds no element, while ChildCount counts only the two
        // elements.
        Assert.Equal(("one", 2, "b", false), (node.NodeValue, node.ChildCount, node.Node(1).NodeName, node.Node(0).Exist));
        Assert.Equal(-12, node.Node("c").GetInt32Attribute("d"));
        Assert.Equal(7, node.Node("c").GetInt32Attribute("missing", 7));
        // A text that follows a comment is not taken as the node's value.
        Assert.Null(XmlNodeReader.FromXml("<a><!-- --> one</a>", safe: false).NodeValue);
    }

    [Fact]
    public void OnlyWholeDocumentsAreSaved()
    {
        var writer = new XmlNodeWriter("a", declaration: false);
        writer.BeginElement("b");
        Assert.Throws<InvalidOperationException>(() => writer.SaveToStream(new MemoryStream()));
        // The first call drops the unfinished b. The second finds only the root, which stays, so
        // the attribute below is set on a.
        writer.RevertElement();
        writer.RevertElement();
        writer.SetAttribute("c", null);
        // An empty element may be written in short or long form; the replacement makes both look
        // the same.
        Assert.Equal("<a c=\"\"></a>", writer.ToString().Replace(" />", "></a>"));
        Assert.Throws<InvalidOperationException>(() => writer.EndElement("b"));
    }
}
