namespace Tavrik.Game;

/// <summary>Replaces some of the player's dishes, bombs and floating foods with ordinary foods, and shuffles the board.</summary>
public sealed class DSkill_Shuffle : BaseSkill_Shuffle
{
    protected override bool FillsFloors => false;

    protected override IEnumerable<QuorlPiece> FindPieces(QuorlBoard board) => board.FindMainPieces(SkillValue, Random, AreaMode,
        static piece => (piece.IsCompondDish || piece.IsFloating || piece.BombType == BombTypes.Bomb)
            && piece is { IsGarbage: false, IsBoss: false });

    protected override void Remove(QuorlBoard board, QuorlPiece piece) => piece.FallOff(board);
}
