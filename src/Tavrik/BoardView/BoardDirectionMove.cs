/*
 * Counts a rest down in each update and, when it runs out, lights the next cell of the current
 * belt, remembering its place in two indices.
 */
namespace Tavrik.Game;

/// <summary>A light that runs along the board's belts, one after the other, to show where they lead.</summary>
public sealed class BoardDirectionMove : Component
{
    const float MoveDuration = 0.03f, WaitDuration = 3;

    BoardComponent _board = null!;
    int _lineIndex, _posIndex;
    float _rest = WaitDuration;

    protected override void OnStart() => _board = Object.Get<BoardComponent>()!;

    protected override void OnUpdate()
    {
        _rest -= Theatre.StepTime;
        if (_rest > 0) return;
        // Set before LightNext, which replaces it with the long rest after the last belt's last
        // cell: 0.03 between cells, 3 between rounds.
        _rest = MoveDuration;
        LightNext(_board.BoardMain);
    }

    void LightNext(QuorlBoard board)
    {
        var belts = board.DirectionLines;
        if (_lineIndex >= belts.ChainCount || belts.GetChain(_lineIndex) is not { } belt || _posIndex >= belt.Count) return;
        var cell = belt[_posIndex++];
        board.LayerDirection.GetPiece(cell.U, cell.V)?.Send_DirectionIndicate();
        if (_posIndex < belt.Count) return;
        _posIndex = 0;
        if (++_lineIndex < belts.ChainCount) return;
        _lineIndex = 0;
        _rest = WaitDuration;
    }
}
