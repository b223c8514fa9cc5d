/*
 * Shuffles the idle foods with the seeded Random and lets the first SkillValue of them fly to the
 * focus position, where they are destroyed.
 */
namespace Tavrik.Game;

/// <summary>Removes random foods from the board.</summary>
public sealed class DSkill_PickupFood : QuorlSkill
{
    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (SkillValue < 1) return SkillStatusCode.ValueNotValid;
        var foods = board.FindMainPieces(static piece => piece is { IsFood: true, IsOperating: false }, AreaModes.All).ToArray();
        foods.Shuffle(Random);
        foreach (var food in foods.Take(SkillValue)) TakeAway(board, food, FocusPosition);
        // Finding no food is a success, too, so the cast still starts.
        return SkillStatusCode.Success;
    }
}
