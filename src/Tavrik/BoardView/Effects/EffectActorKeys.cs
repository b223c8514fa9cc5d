/*
 * Declares three key methods for the Tavrik.Game namespace, each of which throws
 * NotImplementedException whatever its arguments are.
 */
namespace Tavrik.Game;

public static partial class EffectActorKeys
{
    public static string GetConfettiBlast(int star) => throw new NotImplementedException();
    public static string GetStickTouch(int power) => throw new NotImplementedException();
    public static string GetDishBonusKey(DishTypes dishType, PlayerSides side, PieceInfo? changeInfo) => throw new NotImplementedException();
}
