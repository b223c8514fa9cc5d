using System.Xml;

namespace Halvex.NodeQuery;

/// <summary>
/// Reads an XML element as a node. Its value is the text at the beginning of the element, unless that is only white space.
/// </summary>
public sealed class XmlNodeReader : INodeReader
{
    readonly XmlElement _element;

    public XmlNodeReader(XmlElement element)
    {
        ArgumentNullException.ThrowIfNull(element);
        _element = element;
    }

    public bool Exist => true;
    public string NodeName => _element.Name;
    public string? NodeValue => (_element.FirstChild as XmlText)?.Value;
    public int ChildCount => Elements.Count();
    public IEnumerable<string> NodeNames => Elements.Select(element => element.Name);

    public IEnumerable<KeyValuePair<string, string?>> Attributes =>
        _element.Attributes.Cast<XmlAttribute>().Select(attribute => KeyValuePair.Create(attribute.Name, (string?)attribute.Value));

    IEnumerable<XmlElement> Elements => _element.ChildNodes.OfType<XmlElement>();

    /// <summary>Returns the element at a position. Texts and comments also count as positions, but return an empty reader.</summary>
    public INodeReader Node(int index) => Read(_element.ChildNodes[index] as XmlElement);

    public INodeReader Node(string name) => Read(_element[name]);
    public IEnumerable<INodeReader> Nodes(string name) => Elements.Where(element => element.Name == name).Select(Read);
    public IEnumerable<INodeReader> Nodes() => Elements.Select(Read);
    public string? GetAttribute(string name) => _element.GetAttributeNode(name)?.Value;
    public override string ToString() => _element.OuterXml;

    public static XmlNodeReader FromDocument(XmlDocument document) => new(document.DocumentElement!);

    /// <param name="safe">Whether to return an empty reader instead of throwing an exception if the XML can't be read.</param>
    public static INodeReader FromFile(string fileName, bool safe) => Load(safe, () =>
    {
        using var stream = File.OpenRead(fileName);
        return Read(new GuardedReader(stream));
    });

    /// <inheritdoc cref="FromFile"/>
    public static INodeReader FromStream(Stream stream, bool safe) => Load(safe, () => Read(new GuardedReader(stream)));

    /// <inheritdoc cref="FromFile"/>
    public static INodeReader FromXml(string? xml, bool safe) => Load(safe, () =>
    {
        if (string.IsNullOrEmpty(xml)) throw new ArgumentNullException(nameof(xml));
        return Read(new GuardedReader(xml));
    });

    static INodeReader Load(bool safe, Func<INodeReader> load)
    {
        try
        {
            return load();
        }
        catch (Exception) when (safe)
        {
            return EmptyNodeReader.Empty;
        }
    }

    static INodeReader Read(XmlElement? element) => element == null ? EmptyNodeReader.Empty : new XmlNodeReader(element);

    static XmlNodeReader Read(GuardedReader reader)
    {
        var document = new XmlDocument { XmlResolver = null };
        document.Load(reader);
        return FromDocument(document);
    }

    /// <summary>
    /// The XML can come from any source. So document types aren't allowed, and elements can't be nested more deeply than records.
    /// </summary>
    sealed class GuardedReader : XmlTextReader
    {
        public GuardedReader(Stream stream) : base(stream) => Guard();
        public GuardedReader(string xml) : base(new StringReader(xml)) => Guard();

        public override bool Read()
        {
            if (!base.Read()) return false;
            if (Depth > Nesting.MaxRecords) throw new DataException($"Elements nest deeper than {Nesting.MaxRecords} levels.");
            return true;
        }

        void Guard()
        {
            DtdProcessing = DtdProcessing.Prohibit;
            XmlResolver = null;
            Normalization = true;
        }
    }
}
