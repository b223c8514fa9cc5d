namespace Tavrik.Game;

/// <summary>Turns some pieces into foods, fills the board and shuffles it.</summary>
public abstract class BaseSkill_Shuffle : QuorlSkill
{
    const float ShuffleTime = 0.8f;

    /// <summary>Whether foods also fill free cells with a floor piece.</summary>
    protected virtual bool FillsFloors => true;

    protected abstract IEnumerable<QuorlPiece> FindPieces(QuorlBoard board);
    protected abstract void Remove(QuorlBoard board, QuorlPiece piece);

    protected sealed override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        foreach (var piece in FindPieces(board))
        {
            var (u, v) = (piece.U, piece.V);
            Remove(board, piece);
            board.LayerMain.CreateRandomPiece(u, v, false, true, SpawnLibraryType.Default);
        }
        board.FillFoods(FillsFloors);
        board.LayerMain.Shuffle(Ease.InOutQuad, ShuffleTime, 0, false);
        DelayFinishSkill(board, ShuffleTime + 0.05f);
        return SkillStatusCode.Success;
    }
}
