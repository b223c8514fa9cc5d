/*
 * Checks which documents BoardConfiguration.Parse refuses and how the managers keep the records
 * they read. A manager is filled by ReadXml and then asked by key, or through Default for the rule
 * book.
 */
using System.Xml;
using Tavrik.Data;

namespace Tavrik.Tests.Config;

public class InfoManagerTests
{
    [Fact]
    public void ADocumentDefinesNoEntities() =>
        Assert.Throws<XmlException>(() =>
            BoardConfiguration.Parse("""<!DOCTYPE data [<!ENTITY a SYSTEM "file:///etc/hostname">]><data>&a;</data>"""));

    /// <summary>Otherwise, a server could freeze the game with such a document.</summary>
    [Fact]
    public void ADocumentIsNotTooDeep() => Assert.Throws<XmlException>(() =>
        BoardConfiguration.Parse(string.Concat(Enumerable.Repeat("<a>", 1000).Concat(Enumerable.Repeat("</a>", 1000)))));

    [Fact]
    public void TheRuleBookInUseIsTheOneReadLast()
    {
        var configs = new GameConfigInfoManager();
        configs.ReadXml(BoardConfiguration.Parse("<Config><A><Key>default</Key><MaxShield>1</MaxShield></A></Config>"));
        Assert.Equal(1, configs.Default.MaxShield);

        // A key that is known from an earlier document is no duplicate here, because reading
        // replaces the former records unless append is set.
        configs.ReadXml(BoardConfiguration.Parse("<Config><A><Key>default</Key><MaxShield>2</MaxShield></A></Config>"));
        Assert.Equal(2, configs.Default.MaxShield);

        // An empty section also replaces them, so the old rule book must not stay in use.
        configs.ReadXml(BoardConfiguration.Parse("<Config/>"));
        Assert.Equal("Default game config is not defined.", Assert.Throws<InvalidOperationException>(() => configs.Default).Message);
    }

    /// <summary>
    /// Keys are case-sensitive, so a and A are two records, and the error comes from the third one,
    /// which has no key. In the second row, the third record repeats a.
    /// </summary>
    [Theory]
    [InlineData("<Level><A><Key>a</Key></A><A><Key>A</Key></A><A/></Level>", "Key = null.")]
    [InlineData("<Level><A><Key>a</Key></A><A><Key>b</Key></A><A><Key>a</Key></A></Level>", "LevelInfo.a")]
    public void ARecordWithoutAKeyOfItsOwnIsAnError(string section, string message)
    {
        var levels = new LevelInfoManager();

        Assert.Contains(message, Assert.ThrowsAny<Exception>(() => levels.ReadXml(BoardConfiguration.Parse(section))).Message);
        // The records before the faulty one stay in the manager, as reading isn't undone by the
        // exception.
        Assert.Equal(2, levels.Count);
    }

    [Fact]
    public void AnUnknownKeyIsNothingOrAnError()
    {
        // A missing key gives null by default. Passing true makes it an error that names the type
        // and the key.
        Assert.Null(new LevelInfoManager().GetInfo("b"));
        Assert.Equal("There is no LevelInfo \"b\".",
            Assert.Throws<InvalidOperationException>(() => new LevelInfoManager().GetInfo("b", true)).Message);
    }
}
