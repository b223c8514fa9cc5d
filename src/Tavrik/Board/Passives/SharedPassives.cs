namespace Tavrik.Game;

/// <summary>What the pets of both sides can do by themselves.</summary>
static class SharedPassives
{
    public static void AddEnergyBalls(QuorlBoard board, PlayerSides side, OriginPositionTypes origin, int count)
    {
        if (!board.Config.DisableEnergyBall) board.GetPetList(side).AniFillEnergyBall(origin, count, 0.6f);
    }

    public static void FeedHighest(QuorlBoard board, PlayerSides side, OriginPositionTypes origin, int energy) =>
        board.GetPetList(side).AniFillEnergyForHigherOne(board.BoardView.GetOriginPosition(origin, side, true), energy, 0.6f);

    /// <summary>Turns foods into one that a pet of the side is hungry for.</summary>
    public static void FillEnergyFoods(QuorlBoard board, PlayerSides side, OriginPositionTypes origin, int count)
    {
        var foods = board.GetPetList(side).FindFavorateFoods().ToArray();
        if (foods.Length > 0) board.CreateFoodPlacers(foods[board.Random.Range(0, foods.Length)], count, board.Random, origin, side, 0.8f);
    }
}
