namespace Tavrik.Game;

// Shows a light over the cells that a tap would reach: those that the stick passes on its way to the pointer, or a
// single one if its piece reacts to taps.
partial class StickComponent
{
    const float HomingSpeed = 0.22f;

    (Int2 Top, int Height)? _aimed;

    /// <summary>The light, which is stretched over a part of a column.</summary>
    public required SceneObject AimLight { get; init; }

    void ShowAim()
    {
        if (!Theatre.IsWatched) return;
        var aim = FindAim();
        if (aim == _aimed) return;
        _aimed = aim;
        AimLight.Active = aim != null;
        if (aim is not var (top, height)) return;
        AimLight.Size = new Vector2(1, height) * Camera.UnitsPerCell;
        AimLight.Parent!.Position = new(Cells.GetMidX(top.U), Cells.GetY(top.V) - height / 2f, AimDepth);
    }

    // In front of the floors, but behind the pieces.
    const float AimDepth = 0;

    (Int2 Top, int Height)? FindAim()
    {
        if (Theatre.Pointer.Over != null || !StickMain.StickEnabled || StickMain.IsFull
            || StickMain.IsAutomationWorking || !Model.CanUserMove()) return null;
        var place = Board.GetMousePosition();
        if (!Cells.IsInBoardXY(place.X, place.Y)) return null;
        var cell = Board.GetUV(place);
        if (Model.GetClickInteractionPiece(cell.U, cell.V) != null) return (cell, 1);
        return HoldsAnything(cell) ? (cell, Board.BoardSizeV - cell.V) : null;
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
