using Tavrik.Game;
using Tavrik.Model;

namespace Tavrik.Tests.Boards;

public class RecordingTests
{
    // A replay repeats everything in the order of the record. Changes that a tap causes must therefore be recorded with the tap.
    [Fact]
    public void WhatTheStickGivesBackIsNotedWithTheTapThatTakesIt()
    {
        QuorlBoard.RecorderExInfoEnabled = true;
        _ = new TextBoard("""
            O T C
            C P T
            """);
        var board = TextBoard.Model;
        board.StickMain.DoStickPierceAction(2, 0, false, false);
        Assert.Equal(1, board.StickMain.PieceCount);
        board.DoClickInteraction(0, 0);
        Assert.Equal(0, board.StickMain.PieceCount);
        var tap = Assert.Single(board.GetRecordInfo()!.Steps, static step => step.Action == (byte)ReplayActionType.Click);
        Assert.Contains(tap.ExInfos, static info => info is { Name: "SetPiece", U: 2, V: 0 });
    }
}
