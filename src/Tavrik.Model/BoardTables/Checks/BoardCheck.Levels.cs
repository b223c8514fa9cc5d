/*
 * Checks a level's maps, piece keys and win condition against the rest of the configuration.
 * CheckLevel turns the five layer maps into a list of placed pieces, gathers the kinds that can
 * keep arriving during play, and hands both to CheckGoal, which compares them with what the level
 * asks for. The lookup tables come from the constructor, and CheckRules must run earlier, because
 * it fills _garbage.
 */
namespace Tavrik.Data;

partial class BoardCheck
{
    const int Cells = 64, GoalsShown = 4;

    void CheckLevel(LevelInfo level)
    {
        // ReadMap is an iterator, so nothing is read or reported until ToList runs it here. Later
        // steps go through the list repeatedly without reporting the same mistakes again.
        var placed = new[]
        {
            ReadMap(level, LayerId.Main, level.LayerMain),
            ReadMap(level, LayerId.Down, level.LayerDown),
            ReadMap(level, LayerId.Up, level.LayerUP),
            ReadMap(level, LayerId.Direction, level.LayerDirection),
            ReadMap(level, LayerId.Area, level.LayerArea),
        }.SelectMany(piece => piece).ToList();

        PieceSetup[] spawned = [.. level.Pieces, .. level.PiecesA, .. level.PiecesB, .. level.PiecesC, .. level.PiecesD];
        foreach (var entry in spawned) CheckPieceKey(level, entry.Piece);
        foreach (var upgrade in level.PieceUpgrades) CheckPieceKey(level, upgrade.Piece);
        CheckPieceKey(level, level.LimitedPiece);
        // Only Pieces counts here, not the lists A to D. An entry with a rate of 0 or an unknown
        // key doesn't supply food.
        if (!level.Pieces.Any(entry => entry.Rate > 0 && _pieces.GetValueOrDefault(entry.Piece) is { IsFood: true }))
            Report(level, "no food comes from its Pieces");
        if (level.UserStepLimit < 1) Report(level, "has no steps");

        // These kinds have no fixed number, so a goal that one of them can serve isn't compared
        // with the number on the maps.
        HashSet<string> endless = [.. spawned.Select(entry => entry.Piece), level.LimitedPiece,
            .. placed.Where(IsCloning).Select(GetClone)];
        var kinds = spawned.Select(entry => _pieces.GetValueOrDefault(entry.Piece)).Concat(placed);
        if (kinds.Any(static piece => piece is { BombType: BombTypes.GarbageBomb })) endless.UnionWith(_garbage);
        CheckGoal(level, placed, endless);
    }

    static bool IsCloning(PieceInfo piece) => piece.CloneMode != PieceCloneModes.None;
    static string GetClone(PieceInfo piece) => piece.CloneTarget == "" ? piece.Key : piece.CloneTarget;

    void CheckGoal(LevelInfo level, List<PieceInfo> placed, HashSet<string> endless)
    {
        switch (level.WinCondition)
        {
            case null:
                Report(level, "has no WinCondition");
                break;
            case LevelWinCondition_Battle when !placed.Any(piece => piece.IsBattleTower):
                Report(level, "has no tower to tear down");
                break;
            case LevelWinCondition_DefeatBoss boss:
                foreach (var key in boss.Pieces) CheckPieceKey(level, key);
                // Bosses count only if they lie on a map; spawned ones don't.
                var bosses = placed.Count(piece => piece.IsBoss && boss.Pieces.Contains(piece.Key));
                if (boss.Count < 1 || bosses < boss.Count) Report(level, $"asks for {boss.Count} bosses and has {bosses}");
                break;
            case LevelWinCondition_PopPiece pop:
                if (pop.Pieces.Length is 0 or > GoalsShown)
                    Report(level, $"has {pop.Pieces.Length} goals; 1 to {GoalsShown} can be shown");
                if (pop.Pieces.DistinctBy(goal => goal.Piece).Count() < pop.Pieces.Length)
                    Report(level, "names one kind in two goals");
                foreach (var goal in pop.Pieces) CheckGoal(level, goal, placed, endless);
                break;
        }
    }

    void CheckGoal(LevelInfo level, PopPieceCondition goal, List<PieceInfo> placed, HashSet<string> endless)
    {
        CheckPieceKey(level, goal.Piece);
        if (goal.Count < 1) Report(level, $"asks for {goal.Count} of {goal.Piece}");
        if (Primary(goal.Piece) is var first && first != goal.Piece)
            Report(level, $"{goal.Piece} counts as {first}: name that in the goal");

        // If a group lists thin, middle and thick, a placed thick piece stands for all three
        // layers. With FirstIsPrimary it adds 3 to a goal for thin; otherwise it adds 1 to a goal
        // for any one of the three.
        var there = placed.Sum(piece => CountLayers(piece.Key, goal.Piece));
        if (there < goal.Count && !endless.Any(key => CountLayers(key, goal.Piece) > 0))
            Report(level, $"asks for {goal.Count} of {goal.Piece} and has {there}");
    }

    string Primary(string key) => _groupOfPiece.GetValueOrDefault(key) is { FirstIsPrimary: true } group ? group.Pieces[0] : key;

    /// <summary>
    /// Returns how often a piece counts for a goal until nothing is left of it. Each hit turns a thick piece into the next thinner one
    /// of its group, and in some groups these count as different kinds.
    /// </summary>
    int CountLayers(string key, string goal) => _groupOfPiece.GetValueOrDefault(key) is { } group
        ? group.Pieces[..(Array.IndexOf(group.Pieces, key) + 1)].Count(layer => Primary(layer) == goal)
        : key == goal ? 1 : 0;

    /// <summary>
    /// Yields the pieces that a map names. Unknown pieces and those on the wrong layer are reported
    /// and left out, so they can't help to meet a goal.
    /// </summary>
    IEnumerable<PieceInfo> ReadMap(LevelInfo level, LayerId layer, string map)
    {
        if (map == "") yield break;
        var codes = map.Split(',');
        if (codes.Length != Cells) Report(level, $"the map of the {layer} layer has {codes.Length} codes, not {Cells}");
        foreach (var code in codes)
        {
            if (code is "E" or "Void") continue;
            var isFood = code.StartsWith("Num") && int.TryParse(code[3..], out var number) && number is >= 1 and <= 8;
            // Num1 to Num8 choose an entry of the level's Pieces by position, so Num3 takes index
            // 2. If the list is too short, the key is null and is looked up as "", which Read
            // never adds to _pieces, so the code gets reported.
            var key = isFood ? level.Pieces.ElementAtOrDefault(code[3] - '1')?.Piece : "Piece_" + code;
            if (_pieces.GetValueOrDefault(key ?? "") is not { } piece)
                Report(level, $"the map of the {layer} layer names {code}, which doesn't exist");
            else if (piece.Layer != layer) Report(level, $"{code} lies on the {piece.Layer} layer, not on {layer}");
            else yield return piece;
        }
    }
}
