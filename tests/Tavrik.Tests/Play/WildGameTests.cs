/*
 * Plays random games on generated levels and collects the complaints about them. WriteLevels
 * builds the levels as XML, which replaces the global level data, and DrawRules then changes the
 * shared default config before each game. While a game runs, a listener lets one of the placers
 * from PlacerTests act on the board at each new step. The levels and the config are global state,
 * so the test ends by reading both from the content folder again.
 */
using System.Text;
using Tavrik.Data;
using Tavrik.Functions;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.Play;

/// <summary>Tests random boards with random rules. New pieces are added in each step.</summary>
public class WildGameTests
{
    const int Games = 16;

    /// <summary>
    /// The fixed seed makes every run draw the same maps and rules. WriteLevels and DrawRules share
    /// this sequence, so one more draw anywhere changes everything drawn after it.
    /// </summary>
    readonly Random _random = new(1);

    [Fact]
    public void WhateverPiecesAndActionsDoItReplays()
    {
        var game = Content.Game;
        Words.Load();
        LevelInfoManager.Global.ReadXml(BoardSources.Combine(WriteLevels()).Element("Level"));
        try
        {
            var placers = PlacerTests.Makers.Values.ToArray();
            using var listening = Rexes.DoControllerEvent.AddActionListener(key =>
            {
                // The choice rests only on the step and the board's seed, so a replay gets the
                // same placer. Step 2 with seed 3 takes entry 17 modulo the number of placers.
                if (key == GuiTypes.LevelNewStep)
                    placers[(game.Board.StepUsed * 7 + game.Board.Seed) % placers.Length](game.Board);
            });
            var marathon = new RandomGames();
            for (var seed = 0; seed < Games; seed++)
            {
                DrawRules();
                marathon.Play(seed);
            }
            Assert.True(marathon.Complaints.Count == 0, string.Join("\n\n", marathon.Complaints));
        }
        finally
        {
            // This has to happen even if the assertion fails, because other tests read the same
            // global managers.
            var content = BoardSources.ReadFolder(Content.Folder("content/board"));
            LevelInfoManager.Global.ReadXml(content.Element("Level"));
            GameConfigInfoManager.Global.ReadXml(content.Element("Config"));
        }
    }

    void DrawRules()
    {
        // Each public bool field is true in one of three draws. Fields of other types keep their
        // values.
        foreach (var rule in typeof(GameConfigInfo).GetFields())
            if (rule.FieldType == typeof(bool)) rule.SetValue(GameConfigInfo.Default, _random.Next(3) == 0);
    }

    string WriteLevels()
    {
        // The remainders combine the options differently from level to level. For i = 5, the key
        // is Wild05, DoDirection is False, FillOption is number 3, Row6 gets logic type 3, there
        // is no rotation, and the shares for direction and area are 20 and 60.
        var text = new StringBuilder("<data><Level>");
        for (var i = 0; i < Games; i++)
            text.Append($"""
                <Wild Key="Wild{i:00}" UserStepLimit="12" WinStarThree="20000" DoDirection="{i % 2 == 0}" FillOption="{(BoardFillOption)(i % 3 + 1)}"
                    Row{i % 8 + 1}="{(RowLogicTypes)(i % 4 + 2)}" BoardRotationMode="{(i % 4 == 0 ? (RotationModes)i : RotationModes.None)}">
                  <Pieces><Food Piece="Piece_Tomato"/><Food Piece="Piece_Corn"/><Food Piece="Piece_Pepper"/><Food Piece="Piece_Shrimp"/><Food Piece="Piece_Fish"/></Pieces>
                  <WinCondition type="LevelWinCondition_PopPiece"><Pieces><Goal Piece="Piece_Tomato" Count="40"/></Pieces></WinCondition>
                  <LayerMain>{DrawMap(LayerId.Main, 25)}</LayerMain>
                  <LayerDown>{DrawMap(LayerId.Down, 15)}</LayerDown>
                  <LayerUP>{DrawMap(LayerId.Up, 6)}</LayerUP>
                  <LayerDirection>{DrawMap(LayerId.Direction, i % 2 * 20)}</LayerDirection>
                  <LayerArea>{DrawMap(LayerId.Area, i % 3 * 30)}</LayerArea>
                </Wild>
                """);
        return text.Append("</Level></data>").ToString();
    }

    /// <summary>
    /// Puts random pieces of a layer on a percentage of its cells. Pieces that clone themselves are left out, because
    /// they would soon leave no room for a move.
    /// </summary>
    string DrawMap(LayerId layer, int share)
    {
        var kinds = PieceInfoManager.Global.ToArray().Where(kind => kind.Layer == layer && kind.CloneMode == PieceCloneModes.None
            && kind.SpecialType is not (SpecialPieceType.Void or SpecialPieceType.Dish)).ToArray();
        // A share of 0 gives 64 dots, since no draw is below 0. The map leaves out the prefix of a
        // key, so Piece_Tomato is written as Tomato.
        return string.Join(' ', Enumerable.Range(0, 64).Select(_ => _random.Next(100) < share
            ? kinds[_random.Next(kinds.Length)].Key["Piece_".Length..] : "."));
    }
}
