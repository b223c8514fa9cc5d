/*
 * Lists the ways a game can end, with None as the zero value.
 */
namespace Tavrik.Game;

public enum GameResults
{
    None, LevelClear, Win, Lose, GiveUp,
}
