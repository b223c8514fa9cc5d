using Halvex;
using Stage;
using Tavrik.Data;
using Tavrik.Functions;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Simulation;

namespace Tavrik.Tests.Play;

/// <summary>Plays random games and compares each with its replay.</summary>
sealed class RandomGames
{
    const double LongestPause = 60;

    readonly HeadlessGame _game = Content.Game;
    readonly string[] _levels, _pets;

    public RandomGames()
    {
        QuorlBoard.RecorderExInfoEnabled = true;
        _levels = [.. LevelInfoManager.Global.ToArray().Select(level => level.Key).Order(StringComparer.Ordinal)];
        _pets = [.. DataStorage.GetObjects<PetInfo>().Select(static pet => DataStorage.GetKey(pet)!).Order(StringComparer.Ordinal)];
    }

    /// <summary>All problems, each with the level and the seed to repeat it.</summary>
    public List<string> Complaints { get; } = [];

    public int Wins { get; private set; }
    public int Casts { get; private set; }
    public int DefenderCasts { get; private set; }

    public void Play(int seed)
    {
        var level = _levels[seed % _levels.Length];
        var trial = TrialGame.Create(level);
        // Later games have more steps, which makes longer combos possible.
        trial = trial with { Steps = trial.Steps * (1 + seed / 100 % 4), Pets = DealPets(new(seed)) };
        var before = DataStorage.GetObjects<PetInfo>().Select(static pet => (Pet: pet, pet.AttackSkill, pet.DefendSkill)).ToArray();
        try
        {
            DealSkills(new(seed));
            Play(trial, seed);
        }
        finally
        {
            // All tests of the process use the same tables.
            foreach (var (pet, attack, defence) in before) (pet.AttackSkill, pet.DefendSkill) = (attack, defence);
            Rexes.ManualSkillCasting.Value = false;
        }
    }

    void Play(TrialGame trial, int seed)
    {
        var marks = new List<Mark>();
        var problem = PlayOnce(trial, seed, marks);
        if (_game.Board.GameResult == GameResults.Win) Wins++;
        Casts += _game.Board.StatsLevel.MySkillCasted;
        DefenderCasts += _game.Board.StatsLevel.OpponentSkillCasted;
        problem ??= Repeat(trial with { Recorded = _game.Board.GetRecordInfo() }, marks);
        if (problem != null) Complaints.Add($"{trial.Level} seed {seed}: {problem}");
    }

    /// <summary>Returns random cards at random levels for both sides. A quarter of the games have no defender.</summary>
    LevelPetSetupInfo DealPets(SeededRandom random)
    {
        return new() { MyCards = Deal(6), DefendCards = random.Range(0, 4) == 0 ? [] : Deal(4) };

        List<PlayerPetItem> Deal(int most)
        {
            var pets = _pets.ToArray();
            pets.Shuffle(random);
            return [.. pets.Take(random.Range(0, most) + 1).Select(pet => new PlayerPetItem { Pet = pet, Level = random.Range(1, 10) })];
        }
    }

    /// <summary>Gives the cards other skills in each game, so that all skills are used.</summary>
    static void DealSkills(SeededRandom random)
    {
        var attacks = Enum.GetValues<AttackSkillTypes>();
        var defences = Enum.GetValues<DefendSkillTypes>();
        foreach (var pet in DataStorage.GetObjects<PetInfo>())
        {
            pet.AttackSkill = attacks[random.Range(0, attacks.Length)];
            pet.DefendSkill = defences[random.Range(0, defences.Length)];
        }
    }

    string? PlayOnce(TrialGame trial, int seed, List<Mark> marks)
    {
        _game.Start(trial.CreateSetup(seed));
        // In every other game, cards with full energy cast their skills automatically.
        Rexes.ManualSkillCasting.Value = seed % 2 == 0;
        var player = new RandomPlayer(_game, seed);
        return Run(marks, () =>
        {
            player.Act();
            _game.Theatre.Step();
        });
    }

    string? Repeat(TrialGame trial, List<Mark> expected)
    {
        var marks = new List<Mark>();
        // The record is written and read again, as if another player had received it. The replay runs four steps per
        // frame, and with all effects, as if it had a window.
        _game.Theatre.IsWatched = true;
        _game.Start(TrialGame.Read(trial.Write()).CreateSetup());
        Rexes.TimeScale.Value = 4;
        var problem = Run(marks, () => _game.Theatre.Advance(Theatre.StepTime));
        Rexes.TimeScale.Value = 1;
        _game.Theatre.IsWatched = false;
        if (_game.Board.Replayer!.BreakMessage is { } message) return $"the replay broke after step {marks.Count}: {message}";
        if (problem != null) return "replay: " + problem;
        for (var i = 0; i < Math.Max(marks.Count, expected.Count); i++)
            if (marks.ElementAtOrDefault(i) != expected.ElementAtOrDefault(i))
                return $"the replay differs after step {i}: {marks.ElementAtOrDefault(i)} instead of {expected.ElementAtOrDefault(i)}";
        return null;
    }

    /// <summary>Runs a game until it is over, and records its state at each new step.</summary>
    string? Run(List<Mark> marks, Action advance)
    {
        var board = _game.Board;
        var (lastNews, last) = (_game.Theatre.Time, (0f, (ReplayStep?)null));
        using var listening = Rexes.DoControllerEvent.AddActionListener(key =>
        {
            if (key != GuiTypes.LevelNewStep) return;
            marks.Add(new(board.StepUsed, board.GetChecksum(), board.TotalScore, board.LastRandomValue));
            lastNews = _game.Theatre.Time;
        });
        while (_game.EndReason == null)
        {
            advance();
            if (_game.Errors.Count > 0) return _game.Errors[0];
            // A river can cause matches for minutes, so a rising score counts as progress. In a replay, so does each
            // action, because the player may have tapped for a minute without any effect.
            var now = (board.TotalScore, board.Replayer?.CurrentStep);
            if (now != last) (lastNews, last) = (_game.Theatre.Time, now);
            if (_game.Theatre.Time - lastNews > LongestPause && board.GameResult == GameResults.None)
                return $"nothing new for a minute in {board.ActionState}, {board.ActionPhase}";
        }
        _game.Theatre.Run(5);
        marks.Add(new(board.StepUsed, board.GetChecksum(), board.TotalScore, board.Random.NextInt()));
        var left = _game.View.EffectSpace.ChildCount;
        return left > 0 ? $"{left} effects stay behind" : null;
    }

    readonly record struct Mark(int Step, ulong Board, float Score, int Random);
}
