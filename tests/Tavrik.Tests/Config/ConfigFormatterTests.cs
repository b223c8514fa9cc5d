/*
 * Checks how ConfigFormatter turns XML into records and back, with the stress on input that is
 * missing, malformed or of the wrong type. Most tests pass a small document through Read, which
 * parses it and starts the path of the record. Xml goes the other way and writes a record into an
 * element, so that two records can be compared by their content.
 */
using System.Xml.Linq;
using Tavrik.Data;

namespace Tavrik.Tests.Config;

public class ConfigFormatterTests
{
    [Fact]
    public void WhatADocumentLeavesOutKeepsItsDeclaredValue()
    {
        var piece = Read<PieceInfo>("<Piece><Key>Piece_Corn</Key></Piece>");

        Assert.Equal("Piece_Corn", piece.Key);
        Assert.Equal((PopStyles.Standard, BombTypes.None, PieceCloneModes.None, CrystalColor.None),
            (piece.PopStyle, piece.BombType, piece.CloneMode, piece.Crystal));
        // A field that the document doesn't mention keeps the value from its declaration, even if
        // that isn't zero, such as 0.3 below.
        Assert.Equal(RowLogicTypes.None, Read<LevelInfo>("<Level/>").Row8);
        Assert.Equal(0.3f, Read<GameConfigInfo>("<Config/>").InitialStepShieldMultiplier);
    }

    /// <summary>
    /// The declared value of OverflowPunish is 5. It stays when the text is empty, has a fraction
    /// or trailing letters, or exceeds 2147483647, the limit of a 32-bit integer. Spaces around a
    /// number do no harm.
    /// </summary>
    [Theory]
    [InlineData(" 42 ", 42)]
    [InlineData("4.2", 5)]
    [InlineData("42abc", 5)]
    [InlineData("", 5)]
    [InlineData("99999999999", 5)]
    public void AnUnreadableNumberIsTheDefault(string text, int value) =>
        Assert.Equal(value, Read<GameConfigInfo>($"<Config><OverflowPunish>{text}</OverflowPunish></Config>").OverflowPunish);

    /// <summary>
    /// The comma is skipped as a separator of groups, so "1,5" is 15 and not one and a half. NaN is
    /// refused, which leaves the declared 10.
    /// </summary>
    [Theory]
    [InlineData("1.5", 1.5)]
    [InlineData("1,5", 15)]
    [InlineData("1e2", 100)]
    [InlineData("NaN", 10)]
    public void AFractionHasAPointInEveryLanguage(string text, float value) =>
        Assert.Equal(value, Read<GameConfigInfo>($"<Config><ComboTimesMax>{text}</ComboTimesMax></Config>").ComboTimesMax);

    /// <summary>
    /// Case, spaces, numbers and combined names all matter here, although Enum.Parse would accept
    /// some of these texts.
    /// </summary>
    [Theory]
    [InlineData("Ice", PieceWrapType.Ice)]
    [InlineData("ice", PieceWrapType.None)]
    [InlineData(" Ice", PieceWrapType.None)]
    [InlineData("1", PieceWrapType.None)]
    [InlineData("Ice, Light", PieceWrapType.None)]
    public void AnEnumerationIsReadByItsExactName(string text, PieceWrapType value) =>
        Assert.Equal(value, Read<LevelInfo>($"<Level><WrapType>{text}</WrapType></Level>").WrapType);

    [Fact]
    public void AnEmptyItemOfAListIsNoRecord()
    {
        var level = Read<LevelInfo>("""
            <Level>
              <Pieces><Food><Piece>A</Piece></Food><e/><Food><Piece>B</Piece><Rate>7</Rate></Food></Pieces>
              <Pieces><Food/></Pieces>
            </Level>
            """, "LevelInfo.X");

        // The empty element stays in the list as null, and the second Pieces element adds nothing.
        // B therefore has index 2, which its path repeats, and A shows the declared rate of 100.
        Assert.Equal(["A", null, "B"], level.Pieces.Select(p => p?.Piece));
        Assert.Equal([100, 7], level.Pieces.OfType<PieceSetup>().Select(p => p.Rate));
        Assert.Equal("LevelInfo.X.Pieces.2", level.Pieces[2].PathName);
    }

    /// <summary>
    /// The lists contain null on purpose, since a gap must survive writing and reading for the
    /// later items to keep their index.
    /// </summary>
    [Fact]
    public void WhatIsWrittenReadsTheSame()
    {
        var level = new LevelInfo
        {
            Key = "X",
            Remark = "a < b",
            Pieces = [new() { Piece = "A", Rate = 3 }, null!],
            WinCondition = new LevelWinCondition_PopPiece { Pieces = [new() { Piece = "A", Count = 4, Sizer = SizerTypes.Small }] },
            FillRandomFood = false,
            Row3 = RowLogicTypes.WindLeft,
        };
        var config = new GameConfigInfo
        {
            BaseScore = 0.1f, MainLevels = ["X", "Y"],
            AbilityLevelUp = [new() { LevelUps = [null, new() { Silver = 5 }] }],
        };

        // XElement compares by reference by default, so the comparer for nodes is needed to
        // compare names, attributes and content.
        Assert.Equal(Xml(level), Xml(ConfigFormatter.Read<LevelInfo>(Xml(level))), XNode.EqualityComparer);
        Assert.Equal(Xml(config), Xml(ConfigFormatter.Read<GameConfigInfo>(Xml(config))), XNode.EqualityComparer);
    }

    [Fact]
    public void ACloneSharesNothingThatCanChange()
    {
        var level = Read<LevelInfo>("<Level><Pieces><Food><Piece>A</Piece></Food></Pieces></Level>", "here");

        // The change is made inside a nested record, because a shallow copy would pass a test that
        // only changed a field of the level itself. The path isn't copied either.
        var clone = ConfigFormatter.Clone(level)!;
        clone.Pieces[0].Piece = "B";

        Assert.Equal("A", level.Pieces[0].Piece);
        Assert.Null(clone.PathName);
    }

    /// <summary>
    /// PieceInfo is a record as well, but it doesn't fit the field. Such a name leaves the
    /// condition null and raises no error.
    /// </summary>
    [Theory]
    [InlineData("LevelWinCondition_Battle", typeof(LevelWinCondition_Battle))]
    [InlineData("PieceInfo", null)]
    [InlineData("System.Uri", null)]
    public void OnlyAWinConditionCanBeChosenByName(string name, Type? type) =>
        Assert.Equal(type, Read<LevelInfo>($"<Level><WinCondition type=\"{name}\"/></Level>").WinCondition?.GetType());

    static T Read<T>(string xml, string path = "") where T : ConfigRecord =>
        ConfigFormatter.Read<T>(BoardConfiguration.Parse(xml), null, path)!;

    /// <summary>
    /// The element has the same name for all records, so a comparison depends only on what Write
    /// puts into it.
    /// </summary>
    static XElement Xml(ConfigRecord? record)
    {
        var element = new XElement("Record");
        ConfigFormatter.Write(element, record);
        return element;
    }
}
