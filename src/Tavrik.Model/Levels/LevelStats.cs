/*
 * Collects plain counters for one game, which FinishLevelInfo can carry as part of the result.
 * Clear resets them in place, so whoever holds this object keeps seeing the current counts.
 */
namespace Tavrik.Model;

/// <summary>The events that the board counts during a game.</summary>
[Record("6f6a7e5c-0479-4ac3-89f3-3bbccbe0c0a3")]
public partial class LevelStats
{
    public int StickPopTimes;
    public int TargetCollected;
    public int BoardPopTimes;
    public int BoardMatchPopTimes;
    public int Combo;
    public int LineDishMade;
    public int CrossDishMade;
    public int LineDishBlast;
    public int CrossDishBlast;
    public int RainbowMade;
    public int RainbowBlast;
    public int DonutMade;
    public int SkillUseTimes;
    public int PieceDragged;
    public int StepDamaged;
    public int RoundLimitedPieceCreated;
    public int MyPetDefeated;
    public int MySkillCasted;
    public int OpponentSkillCasted;
    public int OpponentPetDefeated;
    public int TowerPopTimes;
    public int ObstaclePopTimes;
    public int BossPopTimes;
    public int FoodEnergyAdded;
    public int Floor;

    /// <summary>Resets all counters except the floors, which the level's script counts.</summary>
    public void Clear()
    {
        // Must be read before the clone, which copies the zeros of a new instance over this one.
        // With Floor 3 and Combo 8, Clear leaves 3 and 0.
        var floor = Floor;
        Formatter.Clone(new LevelStats(), this, false);
        Floor = floor;
    }
}
