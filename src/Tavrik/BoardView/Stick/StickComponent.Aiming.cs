namespace Tavrik.Game;

// Shows a light over the cells that the stick would pass on its way to the pointer.
partial class StickComponent
{
    const float HomingSpeed = 0.22f;

    Int2? _aimed;

    /// <summary>The light, which is stretched over a part of a column.</summary>
    public required SceneObject AimLight { get; init; }

    void ShowAim()
    {
        if (!Theatre.IsWatched) return;
        var cell = FindAim();
        if (cell == _aimed) return;
        _aimed = cell;
        AimLight.Active = cell != null;
        if (cell is not { } aim) return;
        var height = Board.BoardSizeV - aim.V;
        AimLight.Size = new Vector2(1, height) * Camera.UnitsPerCell;
        AimLight.Parent!.Position = new(Cells.GetMidX(aim.U), Cells.GetY(aim.V) - height / 2f, AimDepth);
    }

    // In front of the floors, but behind the pieces.
    const float AimDepth = 0;

    Int2? FindAim()
    {
        if (Theatre.Pointer.Over != null || !StickMain.StickEnabled || StickMain.IsFull
            || StickMain.IsAutomationWorking || !Model.CanUserMove()) return null;
        var place = Board.GetMousePosition();
        return Cells.IsInBoardXY(place.X, place.Y) && Board.GetUV(place) is var cell && HoldsAnything(cell) ? cell : null;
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
