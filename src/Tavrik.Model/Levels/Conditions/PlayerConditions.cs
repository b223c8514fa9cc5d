/*
 * Checks the player's unlocked systems, character level and rank through the two numbers that
 * LevelCondition compares. Yes-or-no conditions use 1 as the requirement and 0 or 1 as the
 * progress, while the others compare a stored value with their own field.
 */
namespace Tavrik.Model;

/// <summary>The player has unlocked a part of the game.</summary>
[Record("e40f9e03-3a37-4e2e-91bc-c74a1d558f21")]
public partial class LvCondition_SystemOpen : LevelCondition
{
    public GameSystemEnum System;

    public override int GetNumRequired(GameDataCache cache) => 1;
    public override int GetNumCurrent(GameDataCache cache) => cache.IsGameSystemOpened(System) ? 1 : 0;
    /// <summary>
    /// Leaves out valueRequired, so the first placeholder of the text gets the system's name
    /// instead of a number.
    /// </summary>
    protected override object[] GetTextArguments(string valueRequired) => [ClientTextInfo.GetTextByEnumValue(System)];
}

[Record("468ec70d-5f20-42aa-a256-e980ea309961")]
public partial class LvCondition_CharacterLevel : LevelCondition
{
    public int Level;

    public override int GetNumRequired(GameDataCache cache) => Level;
    /// <summary>
    /// Without loaded data the level counts as 0, so any positive requirement is unmet.
    /// </summary>
    public override int GetNumCurrent(GameDataCache cache) => cache.Data?.CharacterLevel ?? 0;
}

/// <summary>The player has a number of rank points.</summary>
[Record("48498baa-d97f-418f-aab0-ae8284d8d3ad")]
public partial class LvCondition_RankValue : LevelCondition
{
    public int Rank;

    public override int GetNumRequired(GameDataCache cache) => Rank;
    /// <summary>
    /// Compares the points themselves; LvCondition_RankLevel compares the rank from GetRankLevel
    /// instead.
    /// </summary>
    public override int GetNumCurrent(GameDataCache cache) => cache.Data?.BattleRank ?? 0;
}

/// <summary>The player has reached a rank, counted from 1.</summary>
[Record("d25438fc-7021-45e5-b54d-7da1c8a7bc74")]
public partial class LvCondition_RankLevel : LevelCondition
{
    public int Level;

    public override int GetNumRequired(GameDataCache cache) => Level;
    public override int GetNumCurrent(GameDataCache cache) => cache.GetRankLevel();
}
