/*
 * Feeds the stage with random pointer input and a few direct calls to the board. Each call of Act
 * either runs the planned inputs that are due or, if none are left, chooses a new action. Tap,
 * Drag and Wait only add entries to the plan, which later calls carry out. All choices draw from
 * one generator, so another order of draws changes the rest of a game with the same seed.
 */
namespace Tavrik.Simulation;

/// <summary>
/// Plays at random: mostly sensible taps, sometimes a double tap, a drag or a tap at the wrong moment.
/// Uses the pointer like a real player.
/// </summary>
public sealed class RandomPlayer(IPlayedGame game, int seed)
{
    readonly Random _random = RandomHelper.Seeded(seed);
    /// <summary>
    /// Steps are absolute and never decrease, because each delay counts from the last entry. So it
    /// is enough to look at the front.
    /// </summary>
    readonly Queue<(int Step, Action Act)> _plan = new();
    int _step;

    QuorlBoard Board => game.Board;

    /// <summary>Call it before each step.</summary>
    public void Act()
    {
        _step++;
        if (_plan.Count > 0)
        {
            while (_plan.TryPeek(out var next) && next.Step <= _step) _plan.Dequeue().Act();
            // Nothing new is chosen in this step, even if the plan has just become empty.
            return;
        }
        // Comes before the check below, so about one step in 200 without a plan gets a tap even
        // while the board accepts no move.
        if (_random.Next(200) == 0) Tap(_random.Next(2) == 0 ? RandomCell() : StickPlace());
        if (!Board.CanUserMove()) return;
        switch (_random.Next(100))
        {
            case < 6: Board.MyPetList.GetQuorlPet(_random.Next(3))?.PetView.Click(); break;
            case < 10: Board.CastMyPetSkill(_random.Next(3), false); break;
            case < 22: Tap(StickPlace()); break;
            case < 24: Board.PerformUndo(); break;
            case < 34: Drag(); break;
            case < 50:
                Tap(ChooseCell());
                Tap(ChooseCell());
                break;
            // With an empty stick, these two percent fall through to the single tap.
            case < 52 when Board.StickMain.PieceCountStep > 0:
                Tap(ChooseCell());
                Tap(StickPlace());
                break;
            default: Tap(ChooseCell()); break;
        }
        // Also keeps the plan filled after the actions that call the board directly, so that they
        // are followed by a pause too.
        Wait(_random.Next(30));
    }

    void Tap(Vector2 place)
    {
        // The position is fixed now, not when the input happens. Planned at step 10 with an empty
        // plan, the press comes at step 11 and the release at 12 to 14.
        var screen = game.Theatre.Camera.ToScreen(place);
        Plan(1, () => game.Theatre.Input.PointerMoved(screen.X, screen.Y));
        Plan(0, () => game.Theatre.Input.PointerPressed(screen.X, screen.Y));
        Plan(_random.Next(1, 4), () => game.Theatre.Input.PointerReleased(screen.X, screen.Y));
    }

    void Drag()
    {
        var (u, v) = (_random.Next(8), _random.Next(8));
        // From column or row 7, the drag can end at 8, outside the cells that are drawn here.
        var (from, to) = (Cell(u, v), _random.Next(2) == 0 ? Cell(u + 1, v) : Cell(u, v + 1));
        var (a, b) = (game.Theatre.Camera.ToScreen(from), game.Theatre.Camera.ToScreen(to));
        Plan(1, () => game.Theatre.Input.PointerPressed(a.X, a.Y));
        Plan(3, () => game.Theatre.Input.PointerMoved(b.X, b.Y));
        Plan(3, () => game.Theatre.Input.PointerReleased(b.X, b.Y));
    }

    void Wait(int steps) => Plan(steps, static () => { });

    void Plan(int delay, Action act) => _plan.Enqueue((_plan.Count > 0 ? _plan.Last().Step + delay : _step + delay, act));

    /// <summary>Prefers pieces that match the top of the stick, so that games don't take too long.</summary>
    Vector2 ChooseCell()
    {
        var top = Board.StickMain.GetPieceTypeIdAt(0);
        // In three of four cases, up to 20 random cells are tested for a match. If none fits, any
        // cell will do.
        if (top != null && _random.Next(4) > 0)
            for (var tries = 0; tries < 20; tries++)
            {
                var (u, v) = (_random.Next(8), _random.Next(8));
                if (Board.LayerMain.GetPieceTypeId(u, v) == top) return Cell(u, v);
            }
        return RandomCell();
    }

    Vector2 RandomCell() => Cell(_random.Next(8), _random.Next(8));

    Vector2 Cell(int u, int v)
    {
        var place = Board.BoardView.GetPiecePositionCenter(u, v, true);
        return new(place.X, place.Y);
    }

    /// <summary>
    /// Row 9 lies below the rows 0 to 7 that RandomCell chooses from.
    /// </summary>
    Vector2 StickPlace() => Cell(3, 9);
}
