namespace Tavrik.Simulation;

// Bombs explode when they are tapped. This ends the step, so it is best as the last tap.
partial class MoveForecast
{
    // A bomb beside fewer than two targets is kept for a later step.
    const double Patience = 2 * Obstacle;

    /// <summary>Predicts a tap on a bomb. Returns null if there is none in the cell, or if it should wait.</summary>
    TapSequence? TapBomb(TapSequence sequence, int u, int v)
    {
        if (_board.LayerMain.GetPiece(u, v) is not { BombType: BombTypes.Bomb } bomb || _board.GetClickInteractionPiece(u, v) != bomb)
            return null;
        var worth = bomb.Attack * SiblingHelper.GetSibling8(u, v).Sum(cell => GetWorthAt(cell.U, cell.V));
        return worth < Patience ? null
            : sequence with { Taps = [.. sequence.Taps, new(u, v)], Gain = sequence.Gain + worth, EndsStep = true };
    }
}
