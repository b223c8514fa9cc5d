/*
 * Finds its targets on start and sends a flying dummy to each; the board only changes when a dummy
 * arrives and Land runs. Land drops the dish if the target has left the board, otherwise MakeDish
 * chooses what the cell will hold and places it. Score and statistics follow from the result.
 * Since the flights take time, nothing learned about a target at the start may be relied on in
 * Land without a new check.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>
/// Turns pieces into dishes. Anything but food is replaced by a food first. If <paramref name="changeType"/> is set,
/// that kind replaces all pieces.
/// </summary>
public sealed class DishPlacer(QuorlBoard board, PieceActionRequest request, string? changeType) : PieceAction(board, request)
{
    protected override void OnStart()
    {
        var isDefender = Request.Side == PlayerSides.DefenderSide;
        var targets = isDefender ? FindPiecesToReplaceEnergyDefend() : FindPiecesToReplaceEnergy();
        for (var i = 0; i < targets.Length; i++)
        {
            // A list in MultipleRequest overrides the single type: target 0 takes entry 0, target
            // 1 takes entry 1.
            var dishType = MultipleRequest?.DishTypes is { } types ? types.GetArrayItemSafe(i) : Request.DishType;
            var dummy = CreateDummy(dishType == DishTypes.Cross ? 1 : 0);
            PlaySound(isDefender ? Sounds.Game_Garbage : Sounds.Game_PieceFly);
            var effect =
                AddEffect(dummy, EffectActorKeys.GetDishBonusKey(dishType, Request.Side, PieceInfoManager.Global.GetInfo(changeType)));
            // Declared inside the loop, so each landing callback keeps its own target.
            var target = targets[i];
            FlyOnto(target, dummy, DefaultDishPlaceDuration, () => Land(target, dishType, dummy, effect));
        }
    }

    void Land(QuorlPiece target, DishTypes dishType, QuorlPiece dummy, SceneObject? effect)
    {
        // The target may have been popped or replaced during the flight. The dummy must still be
        // destroyed, or its picture would remain.
        if (!target.IsInBoard)
        {
            dummy.PieceView.Destroy();
            Board.RecordExInfo("DishCancel", 0, 0, 0, null);
            return;
        }
        // The effect is attached to the flying picture and still has to fade, so only the picture's shape is removed now.
        Impact(effect);
        dummy.PieceView.DestroyShape();
        dummy.PieceView.DestroyAfter(2);

        // Read before MakeDish can pop the target. The score below needs the cell even if no dish
        // results.
        var (u, v) = (target.U, target.V);
        target.SetWrap(Request.WrapType, true);
        if (Request.Side == PlayerSides.MySide) PlaySound(Sounds.Game_PieceReplace);
        var dish = MakeDish(target, u, v, dishType);
        if (Request.ScoreAdd > 0) Board.HandleDefenderPopScore(Request.ScoreAdd, u, v);
        // Only food counts as a dish made, and only while the game has no result yet.
        if (dish is { IsFood: true } && Board.GameResult == GameResults.None) Count(dish);
    }

    /// <summary>
    /// The first matching case wins: the stone ability, then changeType, then a food target, which
    /// stays and becomes the dish itself, and last a successor for anything else. Returns the piece
    /// now in the cell, or null if there is no successor.
    /// </summary>
    QuorlPiece? MakeDish(QuorlPiece target, int u, int v, DishTypes dishType)
    {
        var oldType = target.TypeId;
        if (GamePlays.Ability.Defend_DishFoodToStone)
        {
            var stone = Create(Rules.GetStoneKey(Request.Power));
            // The whole stack has to go before the new piece settles in the same cell.
            Board.PopWholeStack(target);
            SettleDish(stone, u, v, dishType);
            Board.RemoveAttackArea(u, v, Request.OpenAreaMode);
            Record("DishFoodToStone", u, v, dishType, null);
            return stone;
        }
        if (!string.IsNullOrEmpty(changeType))
        {
            var content = Create(changeType);
            Board.PopWholeStack(target);
            SettleDish(content, u, v, dishType);
            ChangeArea(content, u, v);
            Record("DishChangeType", u, v, dishType, oldType);
            return content;
        }
        if (target.IsFood)
        {
            target.MakeCompondDish(Board, dishType, false);
            OpenArea(u, v);
            Record("DishFood", u, v, dishType, oldType);
            return target;
        }
        Board.PopWholeStack(target);
        if (CreateSuccessor(target) is not { } successor) return null;
        // Only food can carry the dish here. Another successor is still placed, but with
        // DishTypes.None.
        SettleDish(successor, u, v, successor.IsFood ? dishType : DishTypes.None);
        ChangeArea(successor, u, v);
        // Records the new kind, whereas the two cases above record the old one.
        Record("DishOther", u, v, dishType, successor.TypeId);
        return successor;
    }

    void SettleDish(QuorlPiece piece, int u, int v, DishTypes dishType)
    {
        Settle(piece, Board.LayerMain, u, v);
        piece.MakeCompondDish(Board, dishType, false);
    }

    /// <summary>
    /// An obstacle or boss as new content removes the attack area around the cell; other content
    /// opens it.
    /// </summary>
    void ChangeArea(QuorlPiece piece, int u, int v)
    {
        if (piece.IsObstacle || piece.IsBoss) Board.RemoveAttackArea(u, v, Request.OpenAreaMode);
        else OpenArea(u, v);
    }

    void Count(QuorlPiece dish)
    {
        if (dish.CompondDishType == DishTypes.Cross) Board.Count(static stats => stats.CrossDishMade++);
        else Board.Count(static stats => stats.LineDishMade++);
        AnnounceMade(dish, GuiTypes.DishMadeInStick, GuiTypes.DishMadeInBoard, GuiTypes.DishMadeInSkill);
    }

    void Record(string name, int u, int v, DishTypes dishType, string? typeId) => Board.RecordExInfo(name, u, v, (int)dishType, typeId);
}
