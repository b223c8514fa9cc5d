namespace Bench.Months;

/// <summary>How often somebody plays, and how well.</summary>
/// <param name="Visits">The number of visits a day, at regular intervals.</param>
/// <param name="Games">The number of games in each visit.</param>
/// <param name="LevelsWon">The share of levels that the player wins.</param>
/// <param name="BattlesWon">The share of cook-offs, islands and adventures that the player wins.</param>
sealed record PlayHabits(string Name, int Visits, int Games, double LevelsWon, double BattlesWon);
