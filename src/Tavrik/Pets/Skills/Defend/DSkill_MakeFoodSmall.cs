/*
 * Chooses up to SkillValue foods, sends an effect to each and shrinks a food only when its effect
 * lands.
 */
namespace Tavrik.Game;

/// <summary>Makes foods small, preferably in the attack area.</summary>
public sealed class DSkill_MakeFoodSmall : QuorlSkill
{
    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (SkillValue < 1) return SkillStatusCode.ValueNotValid;
        // The second condition is for foods in the defend area, which serve as a fallback to those
        // in the attack area.
        var foods = board.FindMainPieces(SkillValue, Random, AreaModes.All,
            piece => CanShrink(piece) && board.GetIsInAttackArea(piece.U, piece.V),
            piece => CanShrink(piece) && board.GetIsInDefendArea(piece.U, piece.V)).ToArray();
        foods.Shuffle(Random);
        foreach (var food in foods) FlyEffectTo(board, food, () => Shrink(board, food));
        return foods.Length > 0 ? SkillStatusCode.Success : SkillStatusCode.NoFood;
    }

    static bool CanShrink(QuorlPiece piece) => piece is { IsFood: true, IsEnergyPiece: false, IsSmall: false };

    /// <summary>
    /// Runs at landing, and only if the food is still on the board, because FlyEffectTo checks
    /// that.
    /// </summary>
    static void Shrink(QuorlBoard board, QuorlPiece food)
    {
        food.SetSmall(true);
        Rexes.PlaySound.Invoke(Sounds.Game_Garbage);
        QueuedAction.Do(() =>
        {
            board.LastPlacedPiece = food;
            Rexes.DoControllerEvent.Invoke(GuiTypes.SmallPlaced);
        });
    }
}
