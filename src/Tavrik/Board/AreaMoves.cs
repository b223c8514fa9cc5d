namespace Tavrik.Game;

/// <summary>Two cells whose pieces are about to be swapped.</summary>
readonly record struct AreaSwapInfo(int UFrom, int VFrom, int UTo, int VTo);

/// <summary>The run of cells that a line move rotates, starting at its left or upper end.</summary>
readonly record struct AreaLineSpan(int UFrom, int VFrom, int UTo, int VTo, UVMode Direction)
{
    public int Count => UTo - UFrom + VTo - VFrom + 1;

    public Int2 GetCell(int index) => Direction == UVMode.U ? new(UFrom + index, VFrom) : new(UFrom, VFrom + index);
}

/// <summary>A line move in progress, with the number of cells by which it has rotated its run.</summary>
sealed class AreaLineInfo(AreaLineSpan span)
{
    public AreaLineSpan Span { get; } = span;
    public int Offset { get; set; }
}
