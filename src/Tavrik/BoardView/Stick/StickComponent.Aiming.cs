namespace Tavrik.Game;

// Shows what a tap would do: a light covers the cells that the stick would pass on its way to the pointer, or a single one if
// its piece reacts to taps. A mark shows the obstacle that the stick would hit, because this ends the step.
partial class StickComponent
{
    const float HomingSpeed = 0.22f;

    (Int2 Top, int Height, bool IsHit)? _aimed;

    /// <summary>The light, which is stretched over a part of a column.</summary>
    public required SceneObject AimLight { get; init; }

    void ShowAim()
    {
        if (!Theatre.IsWatched) return;
        var aim = FindAim();
        Board.MarkAimedObstacle(aim is { IsHit: true } hit ? hit.Top : null);
        if (aim == _aimed) return;
        _aimed = aim;
        AimLight.Active = aim != null;
        if (aim is not var (top, height, _)) return;
        AimLight.Size = new Vector2(1, height) * Camera.UnitsPerCell;
        AimLight.Parent!.Position = new(Cells.GetMidX(top.U), Cells.GetY(top.V) - height / 2f, AimDepth);
    }

    // In front of the floors, but behind the pieces.
    const float AimDepth = 0;

    (Int2 Top, int Height, bool IsHit)? FindAim()
    {
        if (Theatre.Pointer.Over != null || !StickMain.StickEnabled || StickMain.IsFull
            || StickMain.IsAutomationWorking || !Model.CanUserMove()) return null;
        var place = Board.GetMousePosition();
        if (!Cells.IsInBoardXY(place.X, place.Y)) return null;
        var cell = Board.GetUV(place);
        if (Model.GetClickInteractionPiece(cell.U, cell.V) != null) return (cell, 1, false);
        if (Model.GetInteractionBlocked(cell.U, cell.V, false) || !HoldsAnything(cell)) return null;

        var (obstacle, foods) = Model.StickHints.FindTouched(cell.U, cell.V);
        var top = cell.V;
        for (var v = Board.BoardSizeV - 1; v > top; v--)
            if (v == obstacle?.V || !Model.TestBlockingStickUp(cell.U, v, false)) top = v;
        var isHit = obstacle?.V == top && foods < StickMain.RestSpace && GamePlays.Setup.StickTouch;
        return (new(cell.U, top), Board.BoardSizeV - top, isHit);
    }

    bool HoldsAnything(Int2 from)
    {
        for (var v = from.V; v < Board.BoardSizeV; v++)
            if (Model.GetUpperPiece(from.U, v) != null) return true;
        return false;
    }

    /// <summary>Moves the idle stick back to the centre, where it covers nothing.</summary>
    void MoveToCenter()
    {
        var way = RestX - Object.X;
        if (way != 0) UpdateLocalPosition(MathF.Abs(way) < 0.01f ? RestX : Object.X + way * HomingSpeed, Object.Y);
    }
}
