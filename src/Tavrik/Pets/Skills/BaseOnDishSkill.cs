namespace Tavrik.Game;

/// <summary>
/// Replaces the food in dishes. With power 1 this only affects line dishes, with power 2 only cross dishes, and with
/// more power all of them.
/// </summary>
public abstract class BaseOnDishSkill : QuorlSkill
{
    /// <summary>The kind of piece that replaces the food.</summary>
    protected abstract string? PieceKey { get; }
    protected virtual string SoundKey => Sounds.Game_Garbage;

    protected sealed override SkillStatusCode OnCheckSkill(QuorlBoard board)
    {
        if (SkillValue < 1) return SkillStatusCode.ValueNotValid;
        return board.CheckDishReplacer(FocusPosition, Side, AreaModes.All, IsRight)
            ? SkillStatusCode.Success : SkillStatusCode.PlaceNotFound;
    }

    protected sealed override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (SkillValue < 1) return SkillStatusCode.ValueNotValid;
        var dishes = board.CreatePopperDishContentChange(FocusPosition, Side, AreaModes.All, IsRight, SkillValue, PieceKey, SoundKey);
        if (dishes < 1) return SkillStatusCode.NoDish;
        DelayFinishSkill(board, 1.1f);
        return SkillStatusCode.Success;
    }

    bool IsRight(QuorlPiece dish) => dish.IsFood && dish.TypeId != PieceKey && SkillPower switch
    {
        1 => dish.CompondDishType is DishTypes.Horizontal or DishTypes.Vertical,
        2 => dish.CompondDishType == DishTypes.Cross,
        _ => true,
    };
}
