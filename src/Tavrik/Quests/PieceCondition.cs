namespace Tavrik.Model;

/// <summary>Base class of conditions that count pieces, for example those that pop.</summary>
public abstract class PieceCondition : ClientQuestCondition
{
    public sealed override int CheckCondition(FunctionContext context) => context.Value is QuorlPiece piece && Counts(piece) ? 1 : 0;

    protected abstract bool Counts(QuorlPiece piece);

    protected static bool IsFood(QuorlPiece piece, PetFoodType food) =>
        piece.Info.FavorateFoodIndex >= 1 && (food == PetFoodType.Any || piece.Info.FavorateFoodIndex == (int)food);

    /// <summary>
    /// Returns the events for pops with an intent. The list is empty if the board has no event for the intent, and
    /// reports such pops as normal ones.
    /// </summary>
    protected static IEnumerable<string> GetPopEventKeys(PopIntent intent) => intent switch
    {
        PopIntent.Attack or PopIntent.MatchInStick or PopIntent.Replace => [],
        PopIntent.Sibling => [GuiTypes.PiecePopSibling],
        PopIntent.MatchInBoard => [GuiTypes.PiecePopMatch],
        PopIntent.Blast => [GuiTypes.PiecePopBlast],
        PopIntent.StickTouch => [GuiTypes.PiecePopStickTouch],
        PopIntent.Bomb => [GuiTypes.PiecePopBomb],
        PopIntent.Skill => [GuiTypes.PiecePopSkill],
        _ =>
        [
            GuiTypes.PiecePopNormal, GuiTypes.PiecePopSibling, GuiTypes.PiecePopMatch, GuiTypes.PiecePopBlast,
            GuiTypes.PiecePopStickTouch, GuiTypes.PiecePopSkill, GuiTypes.PiecePopBomb,
        ],
    };
}
