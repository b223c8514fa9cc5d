namespace Tavrik.Game;

/// <summary>Turns some obstacles into foods, fills the board and shuffles it.</summary>
public sealed class ASkill_Shuffle : QuorlSkill
{
    const float ShuffleTime = 0.8f;

    protected override void OnShowSkillAiming(QuorlBoard board)
    {
        foreach (var piece in FindObstacles(board)) board.BoardView.ShowSkillAiming(piece.U, piece.V, true);
    }

    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        foreach (var piece in FindObstacles(board))
        {
            var (u, v) = (piece.U, piece.V);
            board.PopOff(piece);
            board.LayerMain.CreateRandomPiece(u, v, false, true, SpawnLibraryType.Default);
        }
        board.FillFoods();
        board.LayerMain.Shuffle(Ease.InOutQuad, ShuffleTime, 0, false);
        DelayFinishSkill(board, ShuffleTime + 0.05f);
        return SkillStatusCode.Success;
    }

    IEnumerable<QuorlPiece> FindObstacles(QuorlBoard board) => board.FindMainPieces(SkillValue, Random, AreaMode,
        static piece => piece.IsObstacle || piece.BombType == BombTypes.GarbageBomb);
}
