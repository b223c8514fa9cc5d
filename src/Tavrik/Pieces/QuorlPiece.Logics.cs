/*
 * Builds the list of logics for a piece and passes events on to them. InitializePieceInfo calls
 * AddLogics once, after Info and the view are set but before hit points, attack and extra score,
 * and then sends OnPieceInfo when all of them are ready. From then on, each Send_ method calls one
 * method on the logics in list order, through one of the two Send loops at the end. Logics are
 * only added here, not removed. One of them can also become _dynamicPiece, which then answers the
 * blocking and holding queries.
 */
namespace Tavrik.Game;

// The behaviour of a piece consists of logics, small classes that receive events. The piece's kind decides which of them it has.
partial class QuorlPiece
{
    /// <summary>
    /// Logics exposes this same list, so later additions show up there. Adding a logic while
    /// someone enumerates it with foreach makes the enumeration throw.
    /// </summary>
    readonly List<QuorlPieceLogic> _logics = [];
    /// <summary>
    /// Stays null unless AddSpecialLogics adds a stake; the queries then fall back to Info.
    /// </summary>
    IDynamicPiece? _dynamicPiece;

    /// <summary>The logics in the order in which they receive events.</summary>
    public IReadOnlyList<QuorlPieceLogic> Logics => _logics;

    /// <summary>
    /// Appends without looking for an existing logic of the type, so two calls give two instances
    /// that both receive events. Use GetOrAddLogic where one is enough.
    /// </summary>
    public T AddLogic<T>() where T : QuorlPieceLogic, new()
    {
        // PieceMain is assigned after the constructor of T has run, so that constructor can't use
        // the piece.
        var logic = new T { PieceMain = this };
        _logics.Add(logic);
        return logic;
    }

    /// <summary>
    /// Returns the first match in event order, or null. A logic derived from T matches too.
    /// </summary>
    public T? GetLogic<T>() where T : QuorlPieceLogic
    {
        foreach (var logic in _logics)
            if (logic is T found) return found;
        return null;
    }

    public T GetOrAddLogic<T>() where T : QuorlPieceLogic, new() => GetLogic<T>() ?? AddLogic<T>();

    // Replays rely on the order of the logics.
    void AddLogics()
    {
        // The conditions are tested only now; a later change of wrap or setup adds or removes
        // nothing. A logic inserted in the middle moves the ones after it back in the event order.
        if (CanPutInStick) AddLogic<PieceLogic_PutInStick>();
        if (IsFood)
        {
            AddLogic<PieceLogic_Food>();
            AddLogic<PieceLogic_SelfFloating>();
        }
        if (IsSpawnPoint) AddLogic<PieceLogic_Spawn>();
        if (Info.DoSwapAction) AddLogic<PieceLogic_Swap>();
        if (Info.DoDeliverAction) AddLogic<PieceLogic_Deliver>();
        // Either setting is enough: a piece with only a replacement for heat needs the logic too.
        if (Info.PopByHeat || Info.PopByHeatReplacement != "") AddLogic<PieceLogic_PopByHeat>();
        if (Info.IsSpring) AddLogic<PieceLogic_Spring>();
        if (Info.RandomFan) AddLogic<PieceLogic_RandomFan>();
        if (Info.CloneMode != PieceCloneModes.None) AddLogic<PieceLogic_Clone>();
        if (Info.FoodFreeze) AddLogic<PieceLogic_FoodFreeze>();
        if (Info.IsPlant) AddLogic<PieceLogic_Plant>();
        if (IsBlastingDish) AddLogic<PieceLogic_EmptyDish>();
        // This depends on the game's setup and not just on the kind, so the setup must be in place
        // before the piece is initialized. Unlike for food above, floating is switched on at once.
        if (IsRainbow && GamePlays.Setup.DishFloating) AddLogic<PieceLogic_SelfFloating>().SetSelfFloating();
        AddSpecialLogics();
        // Comes last, so the step life receives each event after the logics added above.
        if (Info.StepLife > 0) AddLogic<PieceLogic_StepLife>();
    }

    /// <summary>
    /// Special types without a case, such as Garbage or the area types, get no logic here and are
    /// recognized through the queries instead.
    /// </summary>
    void AddSpecialLogics()
    {
        switch (Info.SpecialType)
        {
            case SpecialPieceType.RainBow: AddLogic<PieceLogic_Rainbow>(); break;
            // The same object goes into the list and into _dynamicPiece, so the stake both
            // receives events and decides what the piece blocks.
            case SpecialPieceType.Stake: _dynamicPiece = AddLogic<PieceLogic_Stake>(); break;
            case SpecialPieceType.Bubble: AddLogic<PieceLogic_Bubble>(); break;
            case SpecialPieceType.Water: AddLogic<PieceLogic_Water>(); break;
            case SpecialPieceType.BombBubble: AddLogic<PieceLogic_BombBubble>(); break;
            // Combines two logics that other types use singly. The bomb's logic receives each
            // event before the heat stone's.
            case SpecialPieceType.MovableBomb:
                AddLogic<PieceLogic_BombBubble>();
                AddLogic<PieceLogic_StoneHot>();
                break;
            case SpecialPieceType.FloatButton:
                AddLogic<PieceLogic_FloatButton>();
                // Works here because InitializePieceInfo initializes the view before it adds
                // logics.
                PieceView.AddFloatingParticle();
                break;
            case SpecialPieceType.PlaceButton: AddLogic<PieceLogic_PlaceButton>(); break;
            case SpecialPieceType.DeliverButton: AddLogic<PieceLogic_DeliverButton>(); break;
            case SpecialPieceType.DirectionChain: AddLogic<PieceLogic_Direction>(); break;
            case SpecialPieceType.RotationButton: AddLogic<PieceLogic_RotationButton>(); break;
            case SpecialPieceType.SmallButton: AddLogic<PieceLogic_SmallButton>(); break;
            case SpecialPieceType.StoneHot: AddLogic<PieceLogic_StoneHot>(); break;
            case SpecialPieceType.TianGou: AddLogic<PieceLogic_BossTianGou>(); break;
            case SpecialPieceType.Crystal: AddLogic<PieceLogic_Crystal>(); break;
            case SpecialPieceType.Seedling: AddLogic<PieceLogic_Seedling>(); break;
            case SpecialPieceType.LightTower: AddLogic<PieceLogic_LightTower>(); break;
        }
    }

    public void Send_OnPieceInfo() => Send(static logic => logic.OnPieceInfo());
    public void Send_DirectionIndicate() => Send(static logic => logic.DirectionIndicate());
    /// <summary>
    /// When Destroy(board) leads here, the piece has already left its layer, so logics see no layer
    /// and -1 for U and V.
    /// </summary>
    public void Send_OnDestroy() => Send(static logic => logic.OnDestroy());
    /// <summary>
    /// The board is passed as an argument, so that the lambda captures nothing and can be static.
    /// </summary>
    public void Send_OnInitialize(QuorlBoard board) => Send(board, static (logic, board) => logic.OnInitialize(board));
    public void Send_OnPieceAction(QuorlBoard board) => Send(board, static (logic, board) => logic.OnPieceAction(board));
    public void Send_OnPiecePopped(QuorlBoard board) => Send(board, static (logic, board) => logic.OnPiecePopped(board));
    public void Send_OnPieceCollect(QuorlBoard board) => Send(board, static (logic, board) => logic.OnPieceCollect(board));
    public void Send_OnDirectionAction(QuorlBoard board) => Send(board, static (logic, board) => logic.OnDirectionAction(board));
    /// <summary>
    /// Sent once the new layer and cell are set, so logics can read them from the piece.
    /// </summary>
    public void Send_OnPositionUpdated(QuorlBoard board) => Send(board, static (logic, board) => logic.OnPositionUpdated(board));
    public void Send_OnSlowTick(QuorlBoard board) => Send(board, static (logic, board) => logic.OnSlowTick(board));
    public void Send_OnClickInteraction(QuorlBoard board) => Send(board, static (logic, board) => logic.OnClickInteraction(board));
    public void Send_OnNextStep(QuorlBoard board) => Send(board, static (logic, board) => logic.OnNextStep(board));
    public void Send_OnUndoBoard(QuorlBoard board) => Send(board, static (logic, board) => logic.OnUndoBoard(board));
    /// <summary>
    /// Also sent for hits on invincible pieces, so a logic can't assume that Hp has changed.
    /// </summary>
    public void Send_OnReduceHp(QuorlBoard board) => Send(board, static (logic, board) => logic.OnReduceHp(board));
    public void Send_DirectionMove(QuorlBoard board) => Send(board, static (logic, board) => logic.DirectionMove(board));

    /// <summary>Called at the start of each step. Sleeping pieces wake up.</summary>
    public void Send_OnNewStep(QuorlBoard board)
    {
        // The wrap goes first, so that logics already see an awake piece in OnNewStep.
        if (WrapType == PieceWrapType.SleepOneStep) SetWrap(PieceWrapType.None, true);
        Send(board, static (logic, board) => logic.OnNewStep(board));
    }

    // Both loops use an index, because a logic can add others during an event, such as a step life.
    void Send(Action<QuorlPieceLogic> action)
    {
        // Count is read again on each pass, so an added logic still gets the current event: if the
        // second of three logics adds one, the loop goes on to index 3.
        for (var i = 0; i < _logics.Count; i++) action(_logics[i]);
    }

    void Send(QuorlBoard board, Action<QuorlPieceLogic, QuorlBoard> action)
    {
        // Must keep the same order and the same handling of added logics as the loop above.
        for (var i = 0; i < _logics.Count; i++) action(_logics[i], board);
    }
}
