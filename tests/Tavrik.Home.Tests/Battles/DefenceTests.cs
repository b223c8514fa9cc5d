/*
 * Arranges towers in the defence editor with simulated drags and checks what is saved, what counts
 * as a change and what an attacker then finds on the board. Enter and OpenOn set the game up first
 * and then close the door to the game scene, after which Open and OpenOn wait until the editor can
 * be used. Layouts are compared as text from Write, whether they come from the editor, the board
 * or the saved data. PlanAttack works on the server's side and supplies an attack on the wanted
 * level.
 */
using System.Numerics;
using Halvex;
using Stage;
using Tavrik.Functions;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Tests.Results;

namespace Tavrik.Tests.Battles;

/// <summary>Tests that attackers meet a defence as the player has built it.</summary>
public class DefenceTests : PlayedGameTest
{
    /// <summary>
    /// Searched for at each use, because every visit to the board may bring another editor. It is
    /// null until Open or OpenOn has finished waiting.
    /// </summary>
    DefenseSetupComponent Editor => Theatre.Find<DefenseSetupComponent>()!;

    string Layout => Write(Editor.GetTowers());

    [Fact]
    public void AttackersMeetEveryPieceWhereItWasSaved()
    {
        LogIn();
        Change(static player => player.UnlockGameSystem(GameSystemEnum.ChallengeMode));
        for (var seed = 1; seed <= 4; seed++)
        {
            Open();
            // From the second round on, this also shows that a layout saved earlier isn't taken
            // for a change.
            Assert.False(Editor.IsDirty);
            MoveAtRandom(new(seed));
            // Remembered now, because the editor is gone by the time the attacker's board is
            // compared.
            var layout = Layout;
            Press("DefenseSetup_Save");
            Press("OkDialog_Ok");
            Assert.False(Editor.IsDirty);
            Press("DefenseSetup_Exit");
            Until(() => IsLoggedIn);

            // The attack has to be on the level just saved, otherwise the board would show another
            // layout.
            var attack = PlanAttack(Client.Defenses[^1].Level);
            Begin(() => Enter(() => GamePlays.SetupLevel(new GameSetupNeighbour(attack, seed))));
            // Towers stand on two layers. Food is left out of the main one, and the lower one is
            // taken whole. Turning the pieces into tower items lets Write treat them like those of
            // the editor.
            Assert.Equal(layout, Write(Board.LayerMain.FindPieces(static piece => !piece.IsFood).Concat(Board.LayerDown.FindPieces())
                .Select(static piece => new PlayerDefenseTowerItem { TowerKey = piece.TypeId, U = (byte)piece.U, V = (byte)piece.V })));
            Rexes.CloseDoorToMainScene.Invoke(PageId.Home);
            Until(() => IsLoggedIn);
        }
        // After a restart the layout can only come from what was saved, not from the editor's
        // memory.
        QuitGame();
        StartGame();
        LogIn();
        var saved = Client.Defenses[^1];
        OpenOn(saved.Level);
        Assert.Equal(Write(saved.Towers), Layout);
        // The player can also arrange the towers of the other boards.
        OpenOn(BattleConfig.Default!.GetRankConfig(Client.Data!.BattleRank)!.GetLevels().First(level => level != saved.Level));
    }

    [Fact]
    public void OnlyWhatDiffersIsKept()
    {
        LogIn();
        Change(static player => player.UnlockGameSystem(GameSystemEnum.ChallengeMode));
        Open();
        var piece = Editor.GetEditablePieces().First();
        var (from, free) = (new Int2(piece.U, piece.V), new Int2(0, 7));
        Click(from);
        // Pressing and releasing on the same cell moves nothing, so it isn't a change.
        Assert.False(Editor.IsDirty);
        Drag(from, free);
        Assert.Equal((free, true), (new(piece.U, piece.V), Editor.IsDirty));
        // Back in its old cell, the piece matches the saved layout again. The editor compares
        // places and doesn't count moves.
        Drag(free, from);
        Assert.False(Editor.IsDirty);

        Drag(from, free);
        // The board doesn't react while a question is open.
        Press("DefenseSetup_Apply");
        Until(() => CanPress("YesNoDialog_Yes"));
        Click(from);
        Assert.Equal(free, new(piece.U, piece.V));
        // If the server doesn't answer, the player stays in the editor and can try again.
        StopServers();
        Press("YesNoDialog_Yes");
        Until(() => CanPress("OkDialog_Ok") || CanPress("Reconnect_Reconnect"));
        // The change must still be marked as unsaved, because no server has confirmed it.
        Assert.True(Editor.IsDirty);
    }

    [Fact]
    public void ADraggedPieceSwapsPlacesWithEachPieceOnItsWay()
    {
        LogIn();
        Change(static player => player.UnlockGameSystem(GameSystemEnum.ChallengeMode));
        Open();
        // Keeps pieces that the main layer itself returns for their cell, so those of the lower
        // layer are left out.
        var pieces = Editor.GetEditablePieces().Where(piece => Board.LayerMain.GetPiece(piece.U, piece.V) == piece).Take(3).ToArray();
        // The lowest row is empty.
        for (var u = 0; u < 3; u++) Drag(new(pieces[u].U, pieces[u].V), new(u, 7));
        // The first piece passes two others. It swaps with the second, which goes to column 0, and
        // then with the third, which goes to column 1.
        Drag(new(0, 7), new(2, 7));
        Assert.Equal([new(2, 7), new(0, 7), new(1, 7)], pieces.Select(static piece => new Int2(piece.U, piece.V)));
    }

    void Open()
    {
        Enter(GamePlays.SetupDefenseSetup);
        Until(() => IsAtBoard && Theatre.Find<DefenseSetupComponent>() != null && CanPress("DefenseSetup_Exit"));
    }

    /// <summary>Opens the editor until it shows this level, which is random.</summary>
    void OpenOn(string level)
    {
        // Each setup picks a level anew, so it is repeated up to 100 times before the door closes.
        // Failing to meet the level ends in the assertion below.
        for (var tries = 0; tries < 100; tries++)
        {
            GamePlays.SetupDefenseSetup();
            if (GamePlays.Setup.PlayingLevelKey == level) break;
        }
        Assert.Equal(level, GamePlays.Setup.PlayingLevelKey);
        Rexes.CloseDoorToGameScene.Invoke();
        Until(() => IsAtBoard && Theatre.Find<DefenseSetupComponent>() != null && CanPress("DefenseSetup_Exit"));
    }

    static void Enter(Action setUp)
    {
        setUp();
        Rexes.CloseDoorToGameScene.Invoke();
    }

    /// <summary>
    /// Returns the next attack on a level. Battles for the television come first and are finished without playing.
    /// </summary>
    BattleNotifyItem PlanAttack(string level)
    {
        // The first attacks were planned before there was a defence, so they may concern other levels.
        Change(static player => player.Battles.Coming.Clear());
        // Each round asks the server for its next battle and either returns it or gets it out of
        // the way. It ends only with a defence battle on the wanted level.
        while (true)
        {
            Ask(static () => TavrikClientGlobal.Sender.SendHeartBeat(new()));
            var next = Servers.NeighbourBattles.Next!;
            if (next.BattleType != BattleNotifyTypes.Defend) Servers.NeighbourBattles.Finish(next, new());
            else if (next.Level == level) return next;
            else Change(static player => player.Battles.Coming.Clear());
        }
    }

    /// <summary>
    /// The pieces are read again before each drag, because the previous one may have moved several.
    /// The upper bounds are exclusive, so columns and rows run from 0 to 7. A fixed seed repeats
    /// the same moves.
    /// </summary>
    void MoveAtRandom(SeededRandom random)
    {
        for (var i = 0; i < 12; i++)
        {
            var pieces = Editor.GetEditablePieces().ToArray();
            var piece = pieces[random.Range(0, pieces.Length)];
            Drag(new(piece.U, piece.V), new(random.Range(0, 8), random.Range(0, 8)));
        }
    }

    void Click(Int2 cell) => Drag(cell, cell);

    /// <summary>
    /// Moves the pointer in ten parts with a step of the theatre after each, so that the board
    /// notices the cells in between. A single jump would skip the swaps on the way. The steps after
    /// pressing and releasing let the board react to both.
    /// </summary>
    void Drag(Int2 from, Int2 to)
    {
        var (start, end) = (Place(from), Place(to));
        Theatre.Input.PointerMoved(start.X, start.Y);
        Theatre.Input.PointerPressed(start.X, start.Y);
        Theatre.Step(2);
        for (var i = 1; i <= 10; i++)
        {
            var way = Vector2.Lerp(start, end, i / 10f);
            Theatre.Input.PointerMoved(way.X, way.Y);
            Theatre.Step();
        }
        Theatre.Input.PointerReleased(end.X, end.Y);
        Theatre.Step(2);
    }

    /// <summary>
    /// Goes from a cell to its centre on the board, and through the camera to the screen, where the
    /// pointer lives.
    /// </summary>
    Vector2 Place(Int2 cell)
    {
        var place = Board.BoardView.GetPiecePositionCenter(cell.U, cell.V, true);
        return Theatre.Camera.ToScreen(new(place.X, place.Y));
    }

    /// <summary>
    /// Sorted, so that the order in which towers are listed doesn't matter. A tower "A" in column 2
    /// of row 7 is written as "72A".
    /// </summary>
    static string Write(IEnumerable<PlayerDefenseTowerItem> towers) =>
        string.Join(' ', towers.Select(static tower => $"{tower.V}{tower.U}{tower.TowerKey}").Order(StringComparer.Ordinal));
}
