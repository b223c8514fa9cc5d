using System.Globalization;
using System.Text;
using System.Xml;

namespace Halvex.NodeQuery;

/// <summary>Builds an XML document from nodes. All elements have to be ended before the document is saved.</summary>
public sealed class XmlNodeWriter : INodeWriter
{
    readonly XmlDocument _doc = new();
    XmlElement? _currentElement;

    public XmlNodeWriter(string rootName, bool declaration)
    {
        if (declaration) _doc.AppendChild(_doc.CreateXmlDeclaration("1.0", "utf-8", null));
        _doc.AppendChild(_currentElement = _doc.CreateElement(rootName));
    }

    public int ChildNodeCount => Current.ChildNodes.Count;
    public int AttributeCount => Current.Attributes.Count;
    public string InnerText => Current.InnerText;
    public bool IsEmptyElement => ChildNodeCount == 0 && AttributeCount == 0;

    XmlElement Current => _currentElement ?? throw new InvalidOperationException("The document has ended.");

    public void BeginElement(string name)
    {
        ObjectType.ThrowIfEmpty(name, nameof(name));
        _currentElement = (XmlElement)Current.AppendChild(_doc.CreateElement(name))!;
    }

    public void AddElement(string name, string? text)
    {
        BeginElement(name);
        SetValue(text);
        EndElement();
    }

    public void AddElement(string name, Action<INodeWriter> action)
    {
        BeginElement(name);
        try
        {
            action(this);
        }
        finally
        {
            EndElement(name);
        }
    }

    public void EndElement(string name)
    {
        if (Current.Name != name) throw new InvalidOperationException($"{Current.Name} has to end before {name}.");
        EndElement();
    }

    public void EndElement() => _currentElement = Current.ParentNode as XmlElement;

    /// <summary>Removes the current element and continues with its parent. The root can't be removed.</summary>
    public void RevertElement()
    {
        if (Current.ParentNode is not XmlElement parent) return;
        parent.RemoveChild(Current);
        _currentElement = parent;
    }

    public void SetAttribute(string name, object? valueToString) =>
        Current.SetAttribute(name, Convert.ToString(valueToString, CultureInfo.InvariantCulture) ?? "");

    /// <summary>Replaces the whole content of the current element by a text.</summary>
    public void SetValue(string? innerText) => Current.InnerText = innerText ?? "";

    public void SaveToFile(string path)
    {
        ThrowUnlessComplete();
        using var stream = File.Create(path);
        SaveToStream(stream);
    }

    public void SaveToStream(Stream stream)
    {
        ThrowUnlessComplete();
        // Writes carriage returns as entities. Otherwise, they would become line feeds when the document is read.
        using var writer = XmlWriter.Create(stream, new()
        {
            Encoding = new UTF8Encoding(false),
            Indent = true,
            NewLineHandling = NewLineHandling.Entitize,
            OmitXmlDeclaration = _doc.FirstChild is not XmlDeclaration,
        });
        _doc.Save(writer);
    }

    public XmlDocument GetDocument() => _doc;
    public override string ToString() => _doc.OuterXml;

    void ThrowUnlessComplete()
    {
        if (_currentElement == null || _currentElement != _doc.DocumentElement)
            throw new InvalidOperationException("Document not end");
    }
}
