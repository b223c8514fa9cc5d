/*
 * Chooses the cells that the foods on the stick will strike, without using a cell twice. For each
 * food, FindStruckFood looks for a suitable piece of its kind, and FindAnyFood steps in when there
 * is none.
 */
namespace Tavrik.Game.PieceActions;

partial class PieceFinderExtensions
{
    /// <summary>
    /// Limits the draws for each food. The search can return a taken cell again and again, and
    /// without a limit the loop might never end.
    /// </summary>
    const int Tries = 10;

    /// <summary>
    /// Finds a target cell for each food on the stick, from the top. It prefers foods of the same kind that are beside
    /// an obstacle or a target to any others.
    /// </summary>
    public static Int2[] FindStickFoodAttackPositions(this QuorlBoard board, SeededRandom random, bool attackTarget, int count)
    {
        var found = new List<Int2>();
        for (var i = 0; i < count; i++)
        {
            var type = board.StickMain.GetPieceTypeIdAt(i);
            for (var tries = Tries; tries > 0; tries--)
            {
                if ((board.FindStruckFood(random, type, attackTarget) ?? board.FindAnyFood(random)) is not { } piece) break;
                var cell = new Int2(piece.U, piece.V);
                // A repeated cell uses up one try. A food whose tries run out gets no cell, so the
                // result can be shorter than count and its indexes need not match those of the
                // stick.
                if (found.Contains(cell)) continue;
                found.Add(cell);
                break;
            }
        }
        return [.. found];
    }

    static QuorlPiece? FindStruckFood(this QuorlBoard board, SeededRandom random, string? type, bool attackTarget)
    {
        // If attackTarget is false, the last condition accepts a right food anywhere.
        return board.FindMainPieces(1, random, AreaModes.All,
            piece => IsRight(piece) && board.GetIsBesideBoss(piece.U, piece.V),
            piece => IsRight(piece) && (board.GetIsBesideObstacle(piece.U, piece.V) || board.GetIsBesideLockPoppable(piece.U, piece.V)),
            piece => IsRight(piece) && (!attackTarget || board.GetIsBesideTarget(piece.U, piece.V))).FirstOrDefault();

        // A stick place without a type matches every kind.
        bool IsRight(QuorlPiece piece) =>
            piece.IsAttackableFood && (string.IsNullOrEmpty(type) || piece.TypeId == type) && !board.GetIsInvincible(piece.U, piece.V);
    }

    static QuorlPiece? FindAnyFood(this QuorlBoard board, SeededRandom random) => board.FindMainPieces(1, random, AreaModes.All,
        static piece => piece is { IsFood: true, IsCompondDish: true },
        static piece => piece.IsPureFood,
        static piece => piece.IsFood).FirstOrDefault();
}
