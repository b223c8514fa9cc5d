namespace TavrikScripts.Functions;

// Monsters, which replace other pieces. The levels' tables define them in three grades: 1 is ordinary, 2 is elite, 3 is a boss.
partial class GameFunction
{
    // A bomb hits once for each point of its attack, so more would take minutes.
    const int StrongestAttack = 999;

    /// <summary>Replaces random pieces by monsters. Dishes, rainbows, wrapped pieces and busy pieces always stay.</summary>
    /// <param name="hp">The hit points, or 0 for the usual number of this kind. The same applies to <paramref name="attack"/>.</param>
    public static void CreateMonster(FunctionContext? ctx, [Key<PieceInfo>] string? pieceId, int count, PieceFindOptions findOption,
        int hp, int attack, string? wrapType)
    {
        if (Board is not { } board || FindKind(pieceId) is not { Layer: LayerId.Main } kind) return;
        foreach (var piece in PickForMonsters(board, count, findOption))
        {
            // The previous monster may have removed this piece, too.
            if (!piece.IsInBoard) continue;
            var (u, v) = (piece.U, piece.V);
            board.DestroyPiece(piece);
            if (board.LayerMain.CreatePiece(u, v, kind.Key) is not { } monster) continue;
            if (hp > 0) monster.SetHp(hp);
            if (attack > 0) monster.Attack = Math.Min(attack, StrongestAttack);
            monster.PieceView.ScaleEnterEffect(0.3f, 0);
            monster.SetWrap(GetWrap(wrapType), true);
        }
        board.BoardView.CheckShowStickHint(true);
    }

    /// <summary>Creates monsters from the level's table. Their strength depends on the game, for example on the player's rank.</summary>
    public static void CreateMonsterByConfig(
        FunctionContext? ctx, int monsterGrade, int index, PieceFindOptions findOption, string? wrapType)
    {
        if (Board == null || FindMonster(monsterGrade, index) is not { } monster) return;
        var level = GamePlays.Setup.MonsterLevelIndex;
        CreateMonster(ctx, monster.PieceKey, monster.Count, findOption, monster.GetHp(level), monster.GetAttack(level), wrapType);
    }

    public static string? GetMonsterPieceId(FunctionContext? ctx, int monsterGrade, int index) =>
        Board == null ? null : FindMonster(monsterGrade, index)?.PieceKey;

    public static int GetMonsterPieceCount(FunctionContext? ctx, int monsterGrade, int index) =>
        Board == null ? 0 : FindMonster(monsterGrade, index)?.Count ?? 0;

    static MonsterConfigItem? FindMonster(int grade, int index) => GamePlays.Setup?.MonsterConfig?.GetConfigItem(grade, index);

    static List<QuorlPiece> PickForMonsters(QuorlBoard board, int count, PieceFindOptions option)
    {
        var picked = new List<QuorlPiece>();
        while (picked.Count < count && board.FindMainPieceRandom(CanChange, AreaModes.All) is { } piece)
        {
            piece.IsOperating = true;
            picked.Add(piece);
        }
        return picked;

        bool CanChange(QuorlPiece piece) => piece is { IsOperating: false, WrapType: PieceWrapType.None }
            && PieceActionHelper.PieceFindFilter(board, new(piece.U, piece.V), option, PieceFindAdditonalFlags.NotEnergy);
    }
}
