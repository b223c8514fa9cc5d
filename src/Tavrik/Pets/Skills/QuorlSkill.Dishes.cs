namespace Tavrik.Game;

// Dishes that a skill makes, fills or takes away.
partial class QuorlSkill
{
    /// <summary>The kind of a new dish: a cross with that ability; a line lies in a random direction.</summary>
    protected DishTypes ChooseDishType(DishTypes dishType) =>
        GamePlays.Ability.Attack_CreateCrossDish ? DishTypes.Cross
        : dishType != DishTypes.Line ? dishType
        : Random.NextFloat() < 0.5f ? DishTypes.Horizontal : DishTypes.Vertical;

    /// <summary>Shows a new dish while the player aims.</summary>
    protected static void AimAsDish(QuorlBoard board, Int2 cell, DishTypes dishType)
    {
        if (CreateDishShape(board, dishType) is { } shape)
            board.BoardView.ShowSkillAiming(cell.U, cell.V, shape, true, BoardComponent.PieceOffsetX, BoardComponent.PieceOffsetY);
        else board.BoardView.ShowSkillAiming(cell.U, cell.V, true);
    }

    /// <summary>What a dish of that kind looks like under a food.</summary>
    protected static SceneObject? CreateDishShape(QuorlBoard board, DishTypes dishType)
    {
        var types = board.BoardView.EffectTypes;
        var template = dishType switch
        {
            DishTypes.Horizontal => types.DishHorizontalType,
            DishTypes.Vertical => types.DishVerticalType,
            DishTypes.Cross => types.DishCrossType,
            DishTypes.Around => types.DishAroundType,
            _ => null,
        };
        return template == null ? null : EffectHelper.CreateImageEffect(board, template, 2, -1);
    }

    /// <summary>Takes a food off the board. A dish blasts where it lay.</summary>
    protected static void PickUp(QuorlBoard board, QuorlPiece food)
    {
        var (u, v) = (food.U, food.V);
        food.Pickup(board);
        if (food.IsCompondDish) board.QueueDish(food.TypeId, u, v, food.CompondDishType, BlastOptions.None, 1);
    }

    /// <summary>Flies a food onto another one. If that lay in a dish, the new one does.</summary>
    protected void MoveOnto(QuorlBoard board, QuorlPiece food, Int2 cell, Action? land = null, float duration = MoveTime)
    {
        var dishType = board.LayerMain.GetPiece(cell.U, cell.V)?.CompondDishType ?? DishTypes.None;
        MoveTo(board, food, cell, () =>
        {
            food.MakeCompondDish(board, dishType, false);
            land?.Invoke();
        }, duration);
    }
}
