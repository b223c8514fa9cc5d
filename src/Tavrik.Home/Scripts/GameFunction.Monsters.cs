namespace TavrikScripts.Functions;

// Monsters take the places of other pieces. The levels' tables say which ones come, in grades: 1 ordinary, 2 elite, 3 boss.
public static partial class GameFunction
{
    // A bomb hits as often as it is strong: a stronger one would take minutes.
    const int Strongest = 999;

    /// <summary>Turns random pieces into monsters, but no dishes, rainbows, wrapped or busy ones.</summary>
    /// <param name="hp">0 leaves it to the piece's kind, as for the attack.</param>
    public static void CreateMonster(FunctionContext? ctx, [Key<PieceInfo>] string? pieceId, int count, PieceFindOptions findOption,
        int hp, int attack, string? wrapType)
    {
        if (Board is not { } board || FindKind(pieceId) is not { Layer: LayerId.Main } kind) return;
        foreach (var piece in PickForMonsters(board, count, findOption))
        {
            // A monster before may have taken this one along.
            if (!piece.IsInBoard) continue;
            var (u, v) = (piece.U, piece.V);
            board.DestroyPiece(piece);
            if (board.LayerMain.CreatePiece(u, v, kind.Key) is not { } monster) continue;
            if (hp > 0) monster.SetHp(Math.Min(hp, Strongest));
            if (attack > 0) monster.Attack = Math.Min(attack, Strongest);
            monster.PieceView.ScaleEnterEffect(0.3f, 0);
            monster.SetWrap(GetWrap(wrapType), true);
        }
        board.BoardView.CheckShowStickHint(true);
    }

    /// <summary>The same with a monster of the level's table, as strong as the player's rank asks for.</summary>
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
