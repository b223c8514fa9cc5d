namespace Tavrik.Game;

public enum QuorlSkillState
{
    None, CastInitialize, Casting,
}

/// <summary>
/// What a pet can do once it is fed. It checks, aims and casts with the same random numbers, so the cast hits what the aim has shown.
/// A cast is over when all that it has set off has landed; no error can hold it up.
/// </summary>
public abstract partial class QuorlSkill
{
    QuorlSkillState _state;

    public PlayerSides Side { get; private set; }

    /// <summary>The place of the pet that has it.</summary>
    public OriginPositionTypes PositionType { get; set; } = OriginPositionTypes.Skill1;

    /// <summary>How much area a popped piece opens, or a placed one closes.</summary>
    public SkillOpenAreaMode SkillAreaMode { get; private set; }
    public PlayerPetItem PetItem { get; private set; } = null!;
    public PetInfo Info { get; private set; } = null!;
    public EffectActorInfo? EffectActor { get; private set; }
    public EffectEmitterInfo? MainEmitter { get; private set; }

    /// <summary>How many it acts on, by the card's level.</summary>
    public int SkillValue { get; private set; }

    /// <summary>How strongly.</summary>
    public int SkillPower { get; private set; }

    /// <summary>For this cast the player has paid that each popped piece blasts as a cross dish.</summary>
    public bool SkillCastDoBlast { get; set; }

    public PopIntent Intent => PopIntent.Skill;

    /// <summary>The only source of random numbers for checks, aims and casts.</summary>
    public SeededRandom Random { get; } = new(0);
    public int Seed { get; private set; }
    public bool IsSkillCasting => _state == QuorlSkillState.Casting;

    public event Action? SkillStarted;
    public event Action? SkillFinished;

    /// <summary>The cast costs so many energy balls more.</summary>
    public event Action<int>? SkillUseExtraEnergyBall;

    public virtual AreaModes AreaMode => AreaModes.All;
    public virtual AreaModes OppositeAreaMode => AreaModes.All;

    /// <summary>What was skewered in this step goes back before the skill acts.</summary>
    public virtual bool RequireUndoStickAction => true;

    /// <summary>Otherwise the stick's matches pop with the cast.</summary>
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

    /// <summary>Marks what a cast would hit now.</summary>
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
        // After an error it ends with what flies already.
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

    /// <summary>To be called in each step until the cast is over.</summary>
    public void UpdateSkillCasting(QuorlBoard board)
    {
        if (!IsSkillCasting) return;
        Guard(() => OnUpdateSkillCasting(board));
        if (!IsAtWork) FinishSkill();
    }

    /// <summary>Ends the cast early.</summary>
    public void FinishSkill()
    {
        StartCasting();
        if (_state == QuorlSkillState.None) return;
        _state = QuorlSkillState.None;
        SkillFinished?.Invoke();
    }

    /// <summary>How many pieces it acts on at most.</summary>
    public virtual int GetPieceCountMax() => SkillValue;
    public int GetPieceCountMax(int max) => Math.Min(max, GetPieceCountMax());

    protected virtual void OnInitialize() { }

    /// <summary>Whether a cast would find something to act on. Changes nothing.</summary>
    protected virtual SkillStatusCode OnCheckSkill(QuorlBoard board) => SkillStatusCode.Success;
    protected virtual void OnShowSkillAiming(QuorlBoard board) { }
    protected virtual void OnHideSkillAiming(QuorlBoard board) { }

    /// <summary>
    /// Sets off what the skill does. A code that tells that there is nothing to act on costs the energy all the same; one that refuses the
    /// cast must leave everything as it was.
    /// </summary>
    protected abstract SkillStatusCode OnDoSkill(QuorlBoard board);
    protected virtual void OnUpdateSkillCasting(QuorlBoard board) { }
    protected virtual void OnSkillUseExtraEnergyBall(int value) => SkillUseExtraEnergyBall?.Invoke(value);

    /// <summary>The skill has popped a piece.</summary>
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

    /// <summary>Every check, aim and cast draws the same numbers.</summary>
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
