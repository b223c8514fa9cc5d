/*
 * Keeps a snapshot of one side's main pieces that could attack when last collected; queries test
 * CanAttack again, so spent pieces drop out, but newly able ones need another collection.
 */
namespace Tavrik.Game;

/// <summary>The pieces of a side that can attack this turn.</summary>
public sealed class QuorlAttackablePieceList(QuorlBoard board, PlayerSides side)
{
    readonly List<QuorlPiece> _pieces = [];

    public QuorlBoard Board { get; } = board;
    public PlayerSides Side { get; } = side;

    public void CollectAttackablePieces()
    {
        var side = Side == PlayerSides.MySide ? PieceSides.Attacker : PieceSides.Defender;
        _pieces.Clear();
        _pieces.AddRange(Board.FindMainPieces(piece => piece.PieceSide == side && piece.CanAttack, AreaModes.All));
    }

    public void Clear() => _pieces.Clear();
    public bool ContainsAttackablePiece() => _pieces.Exists(static piece => piece.CanAttack);
    /// <summary>
    /// Evaluated lazily: collecting or clearing during enumeration makes it throw.
    /// </summary>
    public IEnumerable<QuorlPiece> GetAttackablePieces() => _pieces.Where(static piece => piece.CanAttack);
}
