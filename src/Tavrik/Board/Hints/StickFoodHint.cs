namespace Tavrik.Game;

/// <summary>A cell of a hint.</summary>
/// <param name="Click">Whether the cell is tapped. Otherwise, the stick moves up to it.</param>
public readonly record struct HintPosition(int U, int V, bool Click);

/// <summary>A plan for the stick: the cells from which it has to take pieces, in this order, so that foods on it pop.</summary>
public sealed class StickFoodHint(int stickSize, IEnumerable<string> stick)
{
    const float ScoreRate_Relieve = 5, ScoreRate_Redundent = -5, ScoreRate_EnergyForMe = 2, ScoreRate_EnergyForDefender = 1;

    public List<HintPosition> Positions { get; } = [];

    /// <summary>The kinds of the pieces on the stick, from the top, followed by those that the hint would add.</summary>
    public List<string> MockStickPieces { get; } = [.. stick];
    public int RestCount => Math.Max(0, stickSize - MockStickPieces.Count);

    /// <summary>
    /// The number of foods that would pop, the number of those that are already on the stick, and the length of the longest run.
    /// </summary>
    public int PopCount { get; set; }
    public int RelievePieceCount { get; set; }
    public int MaxMatchCount { get; set; }

    /// <summary>The number of pieces that the stick has to take although they don't belong to a run.</summary>
    public int RedundantCount { get; init; }
    public int EnergyForMe { get; set; }
    public int EnergyForDefender { get; set; }

    /// <summary>The number of pieces at the start of <see cref="MockStickPieces"/> that earlier runs of the hint have used up.</summary>
    public int PieceSkip { get; set; }
    public float Score { get; private set; }

    public string? GetPieceTypeIdFromTop() => MockStickPieces.GetListItemSafe(PieceSkip);

    /// <summary>Returns the length of the run that a food would continue.</summary>
    public int GetPieceCountInARowFromTop(string typeId) => MockStickPieces.Skip(PieceSkip)
        .TakeWhile(piece => piece == typeId || piece == GameConfigInfo.Default.RainbowPiece).Count();

    public void CalculateScoreAndShrink()
    {
        Score = ScoreRate_Relieve * RelievePieceCount + ScoreRate_Redundent * RedundantCount
            + MaxMatchCount switch { >= 6 => 20, 5 => 10, 4 => 7, _ => 0 }
            + ScoreRate_EnergyForMe * EnergyForMe + ScoreRate_EnergyForDefender * EnergyForDefender;
        // Removes lower cells of the same column, because the stick takes their pieces anyway on its way up.
        for (var i = Positions.Count - 2; i >= 0; i--)
            if (Positions[i] is { Click: false } lower && Positions[i + 1] is { Click: false } higher
                && lower.U == higher.U && lower.V > higher.V) Positions.RemoveAt(i);
    }
}
