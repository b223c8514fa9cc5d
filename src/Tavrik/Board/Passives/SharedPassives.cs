namespace Tavrik.Game;

/// <summary>Automatic actions that the pets of both sides can have.</summary>
static class SharedPassives
{
    public static void AddEnergyBalls(QuorlBoard board, PlayerSides side, OriginPositionTypes origin, int count)
    {
        if (!board.Config.DisableEnergyBall) board.GetPetList(side).AniFillEnergyBall(origin, count, 0.6f);
    }

    public static void FeedHighest(QuorlBoard board, PlayerSides side, OriginPositionTypes origin, int energy) =>
        board.GetPetList(side).AniFillEnergyForHigherOne(board.BoardView.GetOriginPosition(origin, side, true), energy, 0.6f);

    /// <summary>Turns foods into a favourite food of one of the side's pets that needs energy.</summary>
    public static void FillEnergyFoods(QuorlBoard board, PlayerSides side, OriginPositionTypes origin, int count)
    {
        var foods = board.GetPetList(side).FindFavorateFoods().ToArray();
        if (foods.Length > 0)
            board.CreateFoodPlacers(foods[board.Random.Range(0, foods.Length)], count, board.Random, origin, side, 0.8f);
    }
}
