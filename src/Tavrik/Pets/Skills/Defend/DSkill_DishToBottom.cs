namespace Tavrik.Game;

/// <summary>Swaps dishes with the lowest ordinary food below them.</summary>
public sealed class DSkill_DishToBottom : QuorlSkill
{
    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (SkillValue < 1) return SkillStatusCode.ValueNotValid;
        var dishes = board.FindMainPieces(static piece => piece.IsCompondDish, AreaModes.All).ToArray();
        dishes.Shuffle(Random);
        // Count moves all of these dishes, while Any would stop after the first.
        return dishes.Take(SkillValue).Count(dish => Sink(board, dish)) > 0 ? SkillStatusCode.Success : SkillStatusCode.NoDish;
    }

    bool Sink(QuorlBoard board, QuorlPiece dish)
    {
        var (layer, u, v) = (board.LayerMain, dish.U, dish.V);
        for (var below = layer.SizeV - 1; below > v; below--)
        {
            if (layer.GetPiece(u, below) is not { IsFood: true, IsEnergyPiece: false } food) continue;
            dish.Pickup(board);
            food.Pickup(board);
            layer.SetPiece(u, v, food, true, Ease.OutQuad, 0.6f);
            MoveTo(board, dish, new(u, below));
            return true;
        }
        return false;
    }
}
