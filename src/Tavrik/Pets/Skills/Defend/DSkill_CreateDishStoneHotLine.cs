/*
 * Creates dishes with hot stones; above power 1 they are crosses.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateDishStoneHotLine : DSkill_BaseDishSkill
{
    protected override string ContentKey => GameConfigInfo.Default.StoneHotPiece;
}
