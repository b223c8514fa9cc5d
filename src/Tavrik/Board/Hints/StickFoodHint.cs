namespace Tavrik.Game;

/// <summary>A cell of a hint.</summary>
/// <param name="Click">The cell is tapped; otherwise the stick rises to it.</param>
public readonly record struct HintPosition(int U, int V, bool Click);

/// <summary>Cells to skewer in this order, so that foods on the stick pop.</summary>
public sealed class StickFoodHint(int stickSize, IEnumerable<string> stick)
{
    const float ScoreRate_Relieve = 5, ScoreRate_Redundent = -5, ScoreRate_EnergyForMe = 2, ScoreRate_EnergyForDefender = 1;

    public List<HintPosition> Positions { get; } = [];

    /// <summary>The stick as it would be: what is on it, from the top, then what the hint adds.</summary>
    public List<string> MockStickPieces { get; } = [.. stick];
    public int RestCount => Math.Max(0, stickSize - MockStickPieces.Count);

    /// <summary>The foods that pop, how many of them are on the stick already, and the longest run.</summary>
    public int PopCount { get; set; }
    public int RelievePieceCount { get; set; }
    public int MaxMatchCount { get; set; }

    /// <summary>Pieces that have to be skewered without belonging to a run.</summary>
    public int RedundantCount { get; init; }
    public int EnergyForMe { get; set; }
    public int EnergyForDefender { get; set; }

    /// <summary>How much of the stick earlier runs have used up.</summary>
    public int PieceSkip { get; set; }
    public float Score { get; private set; }

    public string? GetPieceTypeIdFromTop() => MockStickPieces.GetListItemSafe(PieceSkip);

    /// <summary>The length of the run that a food would continue.</summary>
    public int GetPieceCountInARowFromTop(string typeId) => MockStickPieces.Skip(PieceSkip)
        .TakeWhile(piece => piece == typeId || piece == GameConfigInfo.Default.RainbowPiece).Count();

    public void CalculateScoreAndShrink()
    {
        Score = ScoreRate_Relieve * RelievePieceCount + ScoreRate_Redundent * RedundantCount
            + MaxMatchCount switch { >= 6 => 20, 5 => 10, 4 => 7, _ => 0 }
            + ScoreRate_EnergyForMe * EnergyForMe + ScoreRate_EnergyForDefender * EnergyForDefender;
        // On its way to a higher cell of a column the stick takes the lower ones.
        for (var i = Positions.Count - 2; i >= 0; i--)
            if (Positions[i] is { Click: false } lower && Positions[i + 1] is { Click: false } higher
                && lower.U == higher.U && lower.V > higher.V) Positions.RemoveAt(i);
    }
}
