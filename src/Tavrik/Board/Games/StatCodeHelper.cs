/*
 * Maps game results and rarities to fixed strings, with an empty string for values that aren't
 * listed.
 */
namespace Tavrik.Game;

/// <summary>Short codes for the publisher's statistics.</summary>
public static class StatCodeHelper
{
    /// <summary>
    /// LevelClear and Win share a code, so the output can't tell them apart.
    /// </summary>
    public static string GetCode(GameResults result) => result switch
    {
        GameResults.LevelClear or GameResults.Win => "clear",
        GameResults.Lose => "failed",
        GameResults.GiveUp => "giveUp",
        _ => "",
    };

    public static string GetCode(RareValue rare) => rare switch
    {
        RareValue.Normal => "normal",
        RareValue.Rare => "rare",
        RareValue.Epic => "epic",
        RareValue.Legend => "legend",
        _ => "",
    };
}
