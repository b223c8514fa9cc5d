namespace Tavrik.Game;

// Methods for skills that create, fill or remove dishes.
partial class QuorlSkill
{
    /// <summary>
    /// Returns the type of a new dish. A line gets a random direction, unless an ability of the player turns all new
    /// dishes into crosses.
    /// </summary>
    protected DishTypes ChooseDishType(DishTypes dishType) =>
        GamePlays.Ability.Attack_CreateCrossDish ? DishTypes.Cross
        : dishType != DishTypes.Line ? dishType
        : Random.NextFloat() < 0.5f ? DishTypes.Horizontal : DishTypes.Vertical;

    /// <summary>Shows a new dish in a cell while the player aims.</summary>
    protected static void AimAsDish(QuorlBoard board, Int2 cell, DishTypes dishType)
    {
        if (CreateDishShape(board, dishType) is { } shape)
            board.BoardView.ShowSkillAiming(cell.U, cell.V, shape, true, BoardComponent.PieceOffsetX, BoardComponent.PieceOffsetY);
        else board.BoardView.ShowSkillAiming(cell.U, cell.V, true);
    }

    /// <summary>Creates the picture of a dish, which is shown under a food.</summary>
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

    /// <summary>Removes a food from the board. If it is in a dish, the dish blasts.</summary>
    protected static void PickUp(QuorlBoard board, QuorlPiece food)
    {
        var (u, v) = (food.U, food.V);
        food.Pickup(board);
        if (food.IsCompondDish) board.QueueDish(food.TypeId, u, v, food.CompondDishType, BlastOptions.None, 1);
    }

    /// <summary>
    /// Lets a food fly to a cell, where it replaces another food. If that one is in a dish, the new food is in a dish, too.
    /// </summary>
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
