/*
 * Starts one placer per dish: as many as the skill value, plus the additional ones from the
 * abilities. Derived classes choose the content and can fix the shape.
 */
namespace Tavrik.Game;

/// <summary>Creates dishes that contain obstacles.</summary>
public abstract class DSkill_BaseDishSkill : QuorlSkill
{
    /// <summary>The kind of piece that the dishes contain.</summary>
    protected abstract string? ContentKey { get; }

    /// <summary>
    /// The ability makes crosses even at power 1.
    /// </summary>
    protected virtual DishTypes DishType =>
        GamePlays.Ability.Defend_CreateCrossDish || SkillPower > 1 ? DishTypes.Cross : DishTypes.Line;

    protected sealed override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (SkillValue < 1) return SkillStatusCode.ValueNotValid;
        var further = GamePlays.Ability.Defend_CreateAdditionalDish;
        if (further > 0) board.FindOriginPosition(DefendAbilities.CreateDoubleDishAndBomb, true);
        // With a skill value of 2 and 1 additional dish, three placers start.
        for (var i = SkillValue + further; i > 0; i--)
            Start(board.CreatePlacerDish(FocusPosition, Side, AreaModes.All, SkillAreaMode, DishType, null, ContentKey, 0));
        DelayFinishSkill(board, 0.7f);
        return SkillStatusCode.Success;
    }
}
