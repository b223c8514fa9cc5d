/*
 * Most setters compare with the current state first and return if nothing changes, so repeated
 * calls don't restart effects in the view. Logics can therefore call them in each step. Dishes go
 * through MakeCompondDish, which settles the direction, updates the view and may then let the
 * piece float.
 */
namespace Tavrik.Game;

// States that can change during a game. These methods also update the view.
partial class QuorlPiece
{
    /// <summary>
    /// Assigning this directly doesn't update the view; SetWrap does both.
    /// </summary>
    public PieceWrapType WrapType { get; set; }
    public DishTypes CompondDishType { get; private set; }
    public bool IsPowerPiece { get; set; }
    public bool IsSmall { get; private set; }
    public bool IsFloating { get; private set; }

    public void SetWrap(PieceWrapType wrap, bool withEffect)
    {
        if (wrap == WrapType) return;
        var last = WrapType;
        WrapType = wrap;
        PieceView.UpdateWrap(wrap, last, withEffect);
    }

    public void SetSmall(bool small)
    {
        if (small == IsSmall) return;
        IsSmall = small;
        PieceView.SetSmall(small);
    }

    public void StartFloating()
    {
        if (IsFloating) return;
        IsFloating = true;
        PieceView.SetFloating(0.5f, 1);
    }

    public void StopFloating()
    {
        if (!IsFloating) return;
        IsFloating = false;
        PieceView.StopFloatingEffect();
    }

    /// <summary>
    /// The piece gets the step-life logic if it doesn't have it yet. That logic ignores values
    /// below 1.
    /// </summary>
    public void SetStepLife(int value) => GetOrAddLogic<PieceLogic_StepLife>().SetStepLife(value);

    public void MakePowerPiece()
    {
        IsPowerPiece = true;
        PieceView.MakePowerPiece();
    }

    public void MakeRainbowPiece()
    {
        // If no rainbow piece is configured, the piece keeps its Info and only the power state and
        // the view change.
        Info = GameConfigInfo.Default.RainbowPiece_Object ?? Info;
        IsPowerPiece = false;
        PieceView.MakeRainbowPiece();
    }

    /// <summary>Turns the piece into a dish, which blasts when it pops. The direction of a line dish is random.</summary>
    public void MakeCompondDish(QuorlBoard board, DishTypes dishType, bool combineEffect)
    {
        // Line is never stored as the type, because it becomes Horizontal or Vertical. Asking for
        // Line on a horizontal dish therefore passes this check and draws a direction again.
        if (dishType == CompondDishType) return;
        switch (dishType)
        {
            case DishTypes.Line: MakeCompondDish_Random(board); break;
            case DishTypes.Horizontal: MakeCompondDish_Hori(); break;
            case DishTypes.Vertical: MakeCompondDish_Vert(); break;
            case DishTypes.Cross: MakeCompondDish_Cross(); break;
            case DishTypes.Around: MakeCompondDish_Around(); break;
            // None ends here without effect; UnmakeCompondDishPiece is the way to clear a dish.
            default: return;
        }
        // New dishes only start to float while the game has no result.
        if (board.GameResult == GameResults.None) LetDishFloat();
        if (combineEffect) PieceView.StartEffectActor(dishType is DishTypes.Cross or DishTypes.Around
            ? "EffectActor.CombineDishCross" : "EffectActor.CombineDishLine");
    }

    void MakeCompondDish_Random(QuorlBoard board)
    {
        // The upper bound is exclusive, so the draw gives 1 or 2: 1 makes the dish horizontal, 2
        // vertical.
        if (board.Random.Range(1, 3) == 1) MakeCompondDish_Hori();
        else MakeCompondDish_Vert();
    }

    void MakeCompondDish_Hori()
    {
        CompondDishType = DishTypes.Horizontal;
        PieceView.MakeCompondDish_Hori();
    }

    void MakeCompondDish_Vert()
    {
        CompondDishType = DishTypes.Vertical;
        PieceView.MakeCompondDish_Vert();
    }

    void MakeCompondDish_Cross()
    {
        CompondDishType = DishTypes.Cross;
        PieceView.MakeCompondDish_Cross();
    }

    void MakeCompondDish_Around()
    {
        CompondDishType = DishTypes.Around;
        PieceView.MakeCompondDish_Around();
    }

    public void UnmakeCompondDishPiece()
    {
        CompondDishType = DishTypes.None;
        PieceView.UnmakeCompondDishPiece();
    }

    void LetDishFloat()
    {
        // Either the option or the ability is enough here, but the setup must also allow floating
        // dishes. The piece must be a food with the self-floating logic, or nothing happens.
        if (!GameConfigInfo.Default.OptionDishFoodFloating && !GamePlays.Ability.Attack_DishFoodFloating) return;
        if (IsFood && GamePlays.Setup.DishFloating) GetLogic<PieceLogic_SelfFloating>()?.SetSelfFloating();
    }
}
