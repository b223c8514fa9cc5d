/*
 * Maps keys to actions on the board through one static table. OnUpdate compares the keyboard with
 * the set of keys held before, and when a key has been let go, Act marks the board as being
 * debugged and runs the table's action. Put and MakeDish are helpers for entries that place pieces
 * or dishes.
 */
namespace Tavrik.Game;

/// <summary>
/// Keys with which developers change the board, often in the cell below the pointer. A key works when it is released.
/// This component only exists with <c>--developer</c>.
/// </summary>
public sealed class GameDebugComponent : Component
{
    /// <summary>
    /// The D0 key turns a time scale of 1 into this value and any other value back into 1.
    /// </summary>
    const float SlowMotion = 0.2f;

    /// <summary>
    /// The actions take the board as a parameter and capture nothing, so one table can serve
    /// whichever board the component holds.
    /// </summary>
    static readonly (Key Key, Action<QuorlBoard> Act)[] _keys =
    [
        (Key.D1, static board => board.DebugSetPieceOnMouseLocation(0)),
        (Key.D2, static board => board.DebugSetPieceOnMouseLocation(1)),
        (Key.D3, static board => board.DebugSetPieceOnMouseLocation(2)),
        (Key.D4, static board => board.DebugSetPieceOnMouseLocation(3)),
        (Key.D5, static board => board.DebugSetPieceOnMouseLocation(4)),
        (Key.D6, static board => board.DebugSetPieceOnMouseLocation(5)),
        (Key.D0, static _ => Rexes.TimeScale.Value = Rexes.TimeScale.Value == 1 ? SlowMotion : 1),
        (Key.M, static board => board.DebugSetAreaOnMouseLocation()),
        (Key.D7, static board => Put(board, Rules.PrimaryStoneKey)),
        (Key.G, static board => Put(board, Rules.PrimaryGarbageKey)),
        (Key.D, static board => Put(board, Rules.DonutPiece)),
        (Key.H, static board => Put(board, Rules.StoneHotPiece)?.Upgrade(board, 12)),
        (Key.I, static board => board.DebugSetWrapOnMouseLocation(PieceWrapType.Ice)),
        (Key.T, static board => Put(board, Rules.TianGouPiece)),
        (Key.Z, static board => MakeDish(board, DishTypes.Line)),
        (Key.X, static board => MakeDish(board, DishTypes.Cross)),
        (Key.C, static board => board.CreatePlacerRainbow(OriginPositionTypes.Step, PlayerSides.MySide, AreaModes.All, 1, null).Start()),
        (Key.V, static board => board.CreatePopperDish(OriginPositionTypes.Step, PlayerSides.DefenderSide, AreaModes.All, DishTypes.Cross,
            static piece => piece is { IsFood: true, IsEnergyPiece: false }, 1, Rules.PrimaryGarbageKey, Sounds.Game_Garbage)),
        (Key.B, static board => Put(board, Rules.BoarPiece)),
        (Key.L, static board => board.DebugSetLockOnMouseLocation(3)),
        (Key.S, static board => board.DebugSetSmallOnMouseLocation()),
        (Key.P, static board =>
        {
            board.MyPetList.AniFillEnergyBall(1, 0.6f);
            board.DefenderPetList.AniFillEnergyBall(1, 0.6f);
        }),
        (Key.W, static board => board.DebugWin()),
        (Key.K, static board =>
        {
            // Asks for all but one point: a buff with 5 Hp is reduced by 4.
            foreach (var buff in board.MyBuffList.Buffs.Concat(board.DefenderBuffList.Buffs)) buff.ReduceHp(buff.Hp - 1, false);
        }),
    ];

    /// <summary>
    /// Keys seen down in an earlier step whose release has not been handled yet.
    /// </summary>
    readonly HashSet<Key> _held = [];

    public required BoardComponent Board { get; init; }

    /// <summary>
    /// Looked up when a key is used, not when the table is built.
    /// </summary>
    static GameConfigInfo Rules => GameConfigInfo.Default;

    protected override void OnUpdate()
    {
        foreach (var (key, act) in _keys)
        {
            // Adding a held key again changes nothing, and Remove succeeds once per press. A key
            // held for three steps therefore acts once, in the first step that finds it up.
            if (Theatre.Keyboard.IsHeld(key)) _held.Add(key);
            else if (_held.Remove(key)) Act(act, key);
        }
    }

    void Act(Action<QuorlBoard> act, Key key)
    {
        // Slow motion changes nothing on the board.
        if (key != Key.D0) Board.BoardMain.IsDebugging = true;
        act(Board.BoardMain);
    }

    /// <summary>
    /// Without a key nothing is placed and the result is null, which is why the caller that
    /// upgrades the piece uses a null check.
    /// </summary>
    static QuorlPiece? Put(QuorlBoard board, string? key) => key == null ? null : board.DebugSetPieceOnMouseLocation(key);

    static void MakeDish(QuorlBoard board, DishTypes type) => board.CreatePlacerDish(OriginPositionTypes.Step, PlayerSides.MySide,
        AreaModes.All, type, null, null, 0)?.Start();
}
