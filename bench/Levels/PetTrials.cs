using Halvex;
using Tavrik;
using Tavrik.Data;
using Tavrik.Model;
using Tavrik.Simulation;

namespace Bench.Levels;

/// <summary>
/// Measures how much each pet helps a casual player as the third card, and how much it harms one as the only defender.
/// In the second case the player has no cards, because they would win most levels anyway.
/// </summary>
static class PetTrials
{
    public const string All = "pets";
    const string Nobody = "Pet_None";

    // The player also has two of these pets. They never like the same food as the measured pet.
    static readonly string[] _company = ["Pet_Rabbit", "Pet_Duck", "Pet_Pig"];

    public static bool IsSubject(string name) => name.StartsWith("Pet_", StringComparison.Ordinal);

    public static void Print(int games)
    {
        Console.WriteLine("pet           as the player's card: won  score  casts   as the defender's: won  score  casts");
        string[] pets = [Nobody, .. DataStorage.GetObjects<PetInfo>().Select(static pet => DataStorage.GetKey(pet)!)];
        var parts = pets.AsParallel().AsOrdered().WithDegreeOfParallelism(System.Environment.ProcessorCount)
            .WithMergeOptions(ParallelMergeOptions.NotBuffered);
        foreach (var line in parts.Select(pet => LevelTrials.RunAlone(pet, games))) Console.Write(line);
    }

    public static void Print(HeadlessGame game, string pet, int games)
    {
        List<PlayerPetItem> card = pet == Nobody ? [] : [new() { Pet = pet, Level = 1 }];
        var company = _company.Where(other => GetFood(other) != GetFood(pet)).Take(2)
            .Select(static other => new PlayerPetItem { Pet = other, Level = 1 });
        // Players with three cards win most levels, so they only have half the steps.
        var helping = Play(game, games, new() { MyCards = [.. card, .. company] }, 0.5);
        var harming = Play(game, games, new() { DefendCards = card }, 1);
        Console.WriteLine($"{pet,-12}  {helping,37}  {harming,37}");
    }

    static PetFoodType? GetFood(string pet) => DataStorage.GetObject<PetInfo>(pet)?.FavorateFood;

    /// <summary>Plays the same games for each pet, on all levels of the first two series.</summary>
    static string Play(HeadlessGame game, int games, LevelPetSetupInfo pets, double steps)
    {
        var trials = LevelInfoManager.Global.ToArray().Select(static level => level.Key)
            .Where(static level => level.StartsWith("Level_1_", StringComparison.Ordinal)
                || level.StartsWith("Level_2_", StringComparison.Ordinal))
            .SelectMany(level => Enumerable.Range(0, games).Select(seed =>
                LevelTrials.Play(game, Shorten(TrialGame.Create(level), steps) with { Pets = pets }, seed, PlayStyle.Casual))).ToArray();
        return $"{100 * trials.Average(static trial => trial.IsWon ? 1.0 : 0):0} %  "
            + $"{trials.Average(static trial => trial.Score),5:0}  {trials.Average(static trial => trial.Casts),5:0.0}";
    }

    static TrialGame Shorten(TrialGame trial, double steps) => trial with { Steps = (int)(trial.Steps * steps) };
}
