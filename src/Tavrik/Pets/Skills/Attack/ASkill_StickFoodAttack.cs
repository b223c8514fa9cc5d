namespace Tavrik.Game;

/// <summary>Throws the foods on the stick at the board, the top one first.</summary>
/// <param name="attackTarget">Whether foods beside a target are hit before any others.</param>
public sealed class ASkill_StickFoodAttack(bool attackTarget) : BaseSkill_ChosenCells
{
    public override bool RequireUndoStickAction => false;
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.PlaceNotFound;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) =>
        board.FindStickFoodAttackPositions(Random, attackTarget, Math.Min(SkillValue, board.StickMain.PieceCount));

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        Aim(board, cells);
        // Takes all foods off the stick now, although they are thrown one after the other. Otherwise, they could match
        // and pop on the stick before that.
        var foods = Array.ConvertAll(cells, _ => board.StickMain.TakeTop()!);
        for (var i = 0; i < cells.Length; i++)
        {
            var (food, cell) = (foods[i], cells[i]);
            After(board, DelayTimeSpan * i, () => Throw(board, food, cell));
        }
    }

    void Throw(QuorlBoard board, QuorlPiece food, Int2 cell)
    {
        var effect = EffectHelper.CreateProjectile(board, Info.AttackEffectActor, true);
        effect?.SetParent(food.PieceView.Object);
        effect?.Position = PieceComponent.ShapeOffset;
        Fly(board, food, board.LayerMain.GetPiecePosition(cell.U, cell.V), 1, Duration, () =>
        {
            effect?.SetParent(board.BoardView.Object, keepWorldPlace: true);
            EffectHelper.Impact(effect);
            food.Destroy(board);
            board.PopPositionMultiple(cell.U, cell.V, SkillPower, Intent, multipleSiblingPop: true, skipDefend: true,
                (piece, pos) => OnPopped(board, piece, pos));
            board.BoardView.PlaySound_Compo();
        });
    }
}
