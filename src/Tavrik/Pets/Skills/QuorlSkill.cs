namespace Tavrik.Game;

public enum QuorlSkillState
{
    None, CastInitialize, Casting,
}

/// <summary>
/// The skill of a pet. It uses the same random numbers to check, aim and cast, so that the cast hits exactly what the
/// aim has shown. A cast ends when everything that it has started has landed. Errors can't block it.
/// </summary>
public abstract partial class QuorlSkill
{
    QuorlSkillState _state;

    public PlayerSides Side { get; private set; }

    /// <summary>The place of the skill's pet in the scene.</summary>
    public OriginPositionTypes PositionType { get; set; } = OriginPositionTypes.Skill1;

    /// <summary>Which cells join the attack area when the skill pops a piece, or leave it when the skill places one.</summary>
    public SkillOpenAreaMode SkillAreaMode { get; private set; }
    public PlayerPetItem PetItem { get; private set; } = null!;
    public PetInfo Info { get; private set; } = null!;
    public EffectActorInfo? EffectActor { get; private set; }
    public EffectEmitterInfo? MainEmitter { get; private set; }

    /// <summary>The number of cells or pieces that the skill acts on. It depends on the card's level.</summary>
    public int SkillValue { get; private set; }

    /// <summary>How strong the effect on each of them is. It depends on the card's level.</summary>
    public int SkillPower { get; private set; }

    /// <summary>Whether the player has paid to let each piece that this cast pops blast like a cross dish.</summary>
    public bool SkillCastDoBlast { get; set; }

    public PopIntent Intent => PopIntent.Skill;

    /// <summary>The only source of random numbers for checks, aims and casts.</summary>
    public SeededRandom Random { get; } = new(0);
    public int Seed { get; private set; }
    public bool IsSkillCasting => _state == QuorlSkillState.Casting;

    public event Action? SkillStarted;
    public event Action? SkillFinished;

    /// <summary>Raised when the cast costs additional energy balls, with their number.</summary>
    public event Action<int>? SkillUseExtraEnergyBall;

    public virtual AreaModes AreaMode => AreaModes.All;
    public virtual AreaModes OppositeAreaMode => AreaModes.All;

    /// <summary>Whether the pieces skewered in this step return to the board before the skill acts.</summary>
    public virtual bool RequireUndoStickAction => true;

    /// <summary>
    /// Whether matches on the stick pop with the cast. This only applies if the skewered pieces don't return to the board.
    /// </summary>
    public virtual bool AutoMatchPopStick => true;

    public void Initialize(PlayerPetItem petItem, PlayerSides side, SkillOpenAreaMode skillAreaMode, int skillValue, int skillPower)
    {
        (PetItem, Side, SkillAreaMode, SkillValue, SkillPower) = (petItem, side, skillAreaMode, skillValue, skillPower);
        Info = petItem.GetPetObject() ?? throw new ArgumentException($"There is no pet \"{petItem.Pet}\".", nameof(petItem));
        EffectActor = GetEffectActorInfo();
        MainEmitter = EffectActor?.Main;
        OnInitialize();
    }

    public void UpdateSeed(int seed) => Seed = seed;

    public SkillStatusCode CheckSkill(QuorlBoard board)
    {
        ArgumentNullException.ThrowIfNull(board);
        return IsSkillCasting ? SkillStatusCode.SkillCasting : Do(() => OnCheckSkill(board), SkillStatusCode.CanNotUse);
    }

    /// <summary>Highlights everything that a cast would hit now.</summary>
    public void ShowSkillAiming(QuorlBoard board)
    {
        board.BoardView.ClearSkillAiming();
        if (RequireUndoStickAction) board.TakeBackStick();
        Do(() => OnShowSkillAiming(board));
        if (Side == PlayerSides.MySide) board.BoardView.HideUnaimedFoodsAndObstacles();
    }

    public void HideSkillAiming(QuorlBoard board) => OnHideSkillAiming(board);

    public SkillStatusCode CastSkill(QuorlBoard board)
    {
        ArgumentNullException.ThrowIfNull(board);
        if (IsSkillCasting) return SkillStatusCode.SkillCasting;
        if (RequireUndoStickAction) board.StickMain.UndoStickActions();
        _state = QuorlSkillState.CastInitialize;
        SkillCastDoBlast = false;
        BeginWork(board);
        // If the skill throws, the cast still counts. It ends when everything that it has already started has landed.
        var status = Do(() => OnDoSkill(board), SkillStatusCode.Success);
        if (!status.CanSkillCast())
        {
            _state = QuorlSkillState.None;
            return status;
        }
        StartCasting();
        if (!RequireUndoStickAction && AutoMatchPopStick) board.StickMain.UnsafeMatchPop();
        return status;
    }

    void StartCasting()
    {
        if (_state != QuorlSkillState.CastInitialize) return;
        _state = QuorlSkillState.Casting;
        SkillStarted?.Invoke();
    }

    /// <summary>Continues the cast. Call this in every step of the stage until the cast is over.</summary>
    public void UpdateSkillCasting(QuorlBoard board)
    {
        if (!IsSkillCasting) return;
        Guard(() => OnUpdateSkillCasting(board));
        if (!IsAtWork) FinishSkill();
    }

    /// <summary>Ends the cast, even if something is still flying.</summary>
    public void FinishSkill()
    {
        StartCasting();
        if (_state == QuorlSkillState.None) return;
        _state = QuorlSkillState.None;
        SkillFinished?.Invoke();
    }

    /// <summary>Returns the maximum number of cells or pieces that the skill acts on.</summary>
    public virtual int GetPieceCountMax() => SkillValue;
    public int GetPieceCountMax(int max) => Math.Min(max, GetPieceCountMax());

    protected virtual void OnInitialize() { }

    /// <summary>Returns whether a cast would find anything to act on. This must not change anything.</summary>
    protected virtual SkillStatusCode OnCheckSkill(QuorlBoard board) => SkillStatusCode.Success;
    protected virtual void OnShowSkillAiming(QuorlBoard board) { }
    protected virtual void OnHideSkillAiming(QuorlBoard board) { }

    /// <summary>
    /// Casts the skill. If the returned code only says that there was nothing to act on, the cast still costs energy.
    /// If it refuses the cast, nothing may have changed.
    /// </summary>
    protected abstract SkillStatusCode OnDoSkill(QuorlBoard board);
    protected virtual void OnUpdateSkillCasting(QuorlBoard board) { }
    protected virtual void OnSkillUseExtraEnergyBall(int value) => SkillUseExtraEnergyBall?.Invoke(value);

    protected virtual void OnPopped(QuorlBoard board, QuorlPiece piece, Int2 pos)
    {
        if (GameConfigInfo.Default.CreateAttackAreaSkillPop && !piece.PopInstead)
            board.CreateAttackArea(pos.U, pos.V, SkillAreaMode, false, false);
        if (SkillCastDoBlast) board.QueueDish(piece.TypeId, pos.U, pos.V, DishTypes.Cross, BlastOptions.None, 1);
    }

    void Do(Action work) => Do(() =>
    {
        work();
        return true;
    }, false);

    /// <summary>Runs a check, an aim or a cast. All of them start with the same seed.</summary>
    T Do<T>(Func<T> work, T afterError)
    {
        Random.Seed = Seed;
        var result = afterError;
        Guard(() => result = work());
        return result;
    }

    static void Guard(Action work)
    {
        try
        {
            work();
        }
        catch (Exception e)
        {
            e.LogError();
        }
    }
}
