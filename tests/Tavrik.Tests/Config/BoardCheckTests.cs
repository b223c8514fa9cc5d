/*
 * Runs BoardCheck over the real content and over small made-up levels, and compares what it
 * reports. For the made-up ones, Level wraps a goal and a map in a document, and AssertFinds
 * combines it with the shared Pieces and looks for the expected text. An empty expected text means
 * that the level must pass without any finding.
 */
using Tavrik.Data;

namespace Tavrik.Tests.Config;

public class BoardCheckTests
{
    /// <summary>
    /// The groups decide what counts for a goal. Wall1 and Wall2 share a group whose first piece
    /// stands for both, while FirstIsPrimary="False" keeps Pearl and Shell apart as two kinds. The
    /// rules name the group Garbage, which is how a garbage bomb leads to Piece_Bag.
    /// </summary>
    const string Pieces = """
        <data>
          <Config><Rules Key="default" BaseScore="1" GarbagePieces="Garbage"/></Config>
          <Piece>
            <Kind Key="Piece_Corn" Layer="Main" IsFood="True"/>
            <Kind Key="Piece_Wall1" Layer="Main" IsBattleTower="True"/>
            <Kind like="Piece_Wall1" Key="Piece_Wall2"/>
            <Kind Key="Piece_Lock" Layer="Up"/>
            <Kind Key="Piece_Leaf" Layer="Up"/>
            <Kind Key="Piece_Bag" Layer="Main"/>
            <Kind Key="Piece_Pearl" Layer="Main"/>
            <Kind Key="Piece_Shell" Layer="Main"/>
            <Kind Key="Piece_Bomb" Layer="Main" BombType="GarbageBomb"/>
            <Kind Key="Piece_Bush" Layer="Main" CloneMode="EmptyNeignbor" CloneTarget="Piece_Leaf"/>
          </Piece>
          <PieceGroup>
            <Group Key="Walls"><Pieces><P>Piece_Wall1</P><P>Piece_Wall2</P></Pieces></Group>
            <Group Key="Shells" FirstIsPrimary="False"><Pieces><P>Piece_Pearl</P><P>Piece_Shell</P></Pieces></Group>
            <Group Key="Garbage"><Pieces><P>Piece_Bag</P></Pieces></Group>
          </PieceGroup>
        </data>
        """;

    [Fact]
    public void TheGameHasNoFaults()
    {
        var content = Content.Folder("content");
        // The second argument tells the check whether a picture exists for a key, so a missing SVG
        // file can be reported too.
        var findings = BoardCheck.Run(BoardSources.ReadFolder(Path.Combine(content, "board")), key =>
            File.Exists(Path.Combine(content, "art", key + ".svg")));

        Assert.Empty(findings);
    }

    /// <summary>
    /// These goals use the default map with one Wall1 and one Wall2. Wall2 counts twice for Wall1,
    /// so 1 + 2 = 3 can be reached and 4 can't. Corn is in the level's list of foods, so 9 are
    /// possible although the map shows none.
    /// </summary>
    [Theory]
    [InlineData("""<G Piece="Piece_Corn" Count="9"/>""", "")]
    [InlineData("""<G Piece="Piece_Wall1" Count="3"/>""", "")]
    [InlineData("""<G Piece="Piece_Wall1" Count="4"/>""", "asks for 4 of Piece_Wall1 and has 3")]
    [InlineData("""<G Piece="Piece_Wall2" Count="1"/>""", "name that in the goal")]
    [InlineData("""<G Piece="Piece_Corn" Count="1"/><G Piece="Piece_Corn" Count="2"/>""", "one kind in two goals")]
    [InlineData("""<G Piece="Piece_Lock" Count="1"/>""", "asks for 1 of Piece_Lock and has 0")]
    [InlineData("""<G Piece="Piece_Pear" Count="1"/>""", "there is no piece Piece_Pear")]
    [InlineData("""<G Piece="Piece_Corn" Cuont="1"/>""", "Cuont: there is no such field")]
    [InlineData("""<G Piece="Piece_Corn" Count="1" Sizer="Big"/>""", "\"Big\" is no SizerTypes")]
    public void AGoalCanBeReached(string goals, string finding) =>
        AssertFinds(finding, Level($"""<WinCondition type="LevelWinCondition_PopPiece"><Pieces>{goals}</Pieces></WinCondition>"""));

    /// <summary>
    /// A bush clones leaves and a garbage bomb brings bags, so one such piece is enough for a goal
    /// of 9. With Num1 in place of the bush, or with a goal that the bush doesn't produce, the
    /// count stays 0.
    /// </summary>
    [Theory]
    [InlineData("Bush", "Leaf", "")]
    [InlineData("Bomb", "Bag", "")]
    [InlineData("Num1", "Leaf", "asks for 9 of Piece_Leaf and has 0")]
    [InlineData("Bush", "Bag", "asks for 9 of Piece_Bag and has 0")]
    public void AGoalCanGrowOnTheBoard(string code, string goal, string finding) => AssertFinds(finding, Level(
        $"""<WinCondition type="LevelWinCondition_PopPiece"><Pieces><G Piece="Piece_{goal}" Count="9"/></Pieces></WinCondition>""",
        code + string.Concat(Enumerable.Repeat(" .", 63))));

    /// <summary>A hit opens a shell, and the pearl in it is another kind.</summary>
    [Theory]
    [InlineData("Pearl", 1, "")]
    [InlineData("Pearl", 2, "asks for 2 of Piece_Pearl and has 1")]
    [InlineData("Shell", 2, "asks for 2 of Piece_Shell and has 1")]
    public void AGoalCanBeInsideAnotherPiece(string goal, int count, string finding) => AssertFinds(finding, Level(
        $"""<WinCondition type="LevelWinCondition_PopPiece"><Pieces><G Piece="Piece_{goal}" Count="{count}"/></Pieces></WinCondition>""",
        "Shell" + string.Concat(Enumerable.Repeat(" .", 63))));

    /// <summary>
    /// A map needs 64 codes: two names and 62 dots fit, while 63 dots make 65. Num1 is accepted and
    /// Num2 is not, because the level lists a single food. The last row has valid codes but no
    /// piece with IsBattleTower, which a battle needs.
    /// </summary>
    [Theory]
    [InlineData("Wall1 Wall2", 63, "has 65 codes")]
    [InlineData("Wall1 Wall3", 62, "Wall3, which doesn't exist")]
    [InlineData("Wall1 Num2", 62, "Num2, which doesn't exist")]
    [InlineData("Wall1 Lock", 62, "lies on the Up layer, not on Main")]
    [InlineData("Num1 Void", 62, "no tower to tear down")]
    public void AMapNamesWhatIsThere(string codes, int free, string finding) =>
        AssertFinds(finding, Level("""<WinCondition type="LevelWinCondition_Battle"/>""",
            codes + string.Concat(Enumerable.Repeat(" .", free))));

    /// <summary>
    /// Without a map, the level gets Wall1, Wall2 and 62 dots, which makes the 64 codes of a full
    /// board. The counts expected for goals on walls depend on these two pieces.
    /// </summary>
    static string Level(string goal, string map = "") => $"""
        <data><Level><L Key="A"><Pieces><Food Piece="Piece_Corn"/></Pieces>{goal}
        <LayerMain>{(map == "" ? "Wall1 Wall2" + string.Concat(Enumerable.Repeat(" .", 62)) : map)}</LayerMain></L></Level></data>
        """;

    static void AssertFinds(string finding, string level)
    {
        var findings = BoardCheck.Run(BoardSources.Combine(Pieces, level));
        // An expected text needs to appear in just one of the findings, so further findings don't
        // make the test fail.
        if (finding == "") Assert.Empty(findings);
        else Assert.Contains(findings, text => text.Contains(finding));
    }
}
