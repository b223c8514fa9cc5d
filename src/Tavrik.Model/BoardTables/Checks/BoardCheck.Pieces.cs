/*
 * Checks pieces, groups and the default rule book, mainly for keys that lead nowhere. Run calls
 * CheckPiece for each piece, then CheckGroup for each group, then CheckRules, and only afterwards
 * checks the levels. That order matters, because CheckRules also stores the garbage kinds that
 * CheckLevel reads.
 */
namespace Tavrik.Data;

partial class BoardCheck
{
    void CheckPiece(PieceInfo piece, Func<string, bool>? hasDrawing, IReadOnlyCollection<string>? sounds)
    {
        if (!piece.Key.StartsWith("Piece_")) Report(piece, "maps name only kinds whose keys begin with \"Piece_\"");
        if (piece.Layer == LayerId.None) Report(piece, "lies on no layer");
        if (piece.IsBattleTower && !_groupOfPiece.ContainsKey(piece.Key))
            Report(piece, "a tower counts by its place in a group, and this one has none");
        foreach (var key in new[] { piece.PopByHeatReplacement, piece.CloneSource, piece.CloneTarget, piece.ClonePop })
            CheckPieceKey(piece, key);

        var drawing = "Pieces/" + (piece.ResourceKey == "" ? piece.Key : piece.ResourceKey);
        // Without a callback the result is null rather than false, so nothing is reported. The
        // sounds below work the same way.
        if (hasDrawing?.Invoke(drawing) == false) Report(piece, $"there is no drawing {drawing}");
        foreach (var sound in new[] { piece.CreationSound, piece.PopSound })
            if (sound != "" && sounds?.Contains(sound) == false) Report(piece, $"there is no sound {sound}{Choices.Of(sounds)}");
    }

    void CheckGroup(PieceGroup group)
    {
        if (group.Pieces.Length == 0) Report(group, "is empty");
        foreach (var key in group.Pieces)
        {
            CheckPieceKey(group, key);
            // The constructor overwrites earlier entries, so _groupOfPiece holds the last group
            // that lists a key. The finding therefore appears at the earlier groups and names the
            // last one.
            if (_groupOfPiece[key] != group) Report(group, $"{key} is in {_groupOfPiece[key].Key} too");
        }
        if (group.Pieces.Select(key => _pieces.GetValueOrDefault(key)?.Layer).Distinct().Count() > 1)
            Report(group, "its pieces lie on different layers");
    }

    void CheckRules(Dictionary<string, GameConfigInfo> configs)
    {
        if (configs.GetValueOrDefault("default") is not { } rules)
        {
            _findings.Add("Config: there is no rule book with the key \"default\"");
            return;
        }
        _garbage = _groups.GetValueOrDefault(rules.GarbagePieces)?.Pieces ?? [];
        if (rules.BaseScore <= 0) Report(rules, "BaseScore must be above 0");
        // A field whose name ends in "Pieces" must name a group. Other text is checked as a piece
        // key only if a property with the same name plus "_Object" returns a PieceInfo.
        foreach (var field in typeof(GameConfigInfo).GetFields())
        {
            if (field.GetValue(rules) is not string { Length: > 0 } key) continue;
            if (field.Name.EndsWith("Pieces") && !_groups.ContainsKey(key))
                Report(rules, $"{field.Name}: there is no group {key}");
            if (!field.Name.EndsWith("Pieces")
                && typeof(GameConfigInfo).GetProperty(field.Name + "_Object")?.PropertyType == typeof(PieceInfo)) CheckPieceKey(rules, key);
        }
        // The position in the list must equal the piece's own FavorateFoodIndex. The loop leaves
        // out position 0, and an unknown piece gives null, which is reported.
        for (var i = 1; i < rules.FavorateFoods.Length; i++)
            if (_pieces.GetValueOrDefault(rules.FavorateFoods[i])?.FavorateFoodIndex != i)
                Report(rules, $"pets know {rules.FavorateFoods[i]} by another number than {i}");
    }

    void CheckPieceKey(ConfigRecord record, string key)
    {
        if (key != "" && !_pieces.ContainsKey(key)) Report(record, $"there is no piece {key}{Choices.Of(_pieces.Keys)}");
    }
}
