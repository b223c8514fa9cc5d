namespace Tavrik.Game;

/// <summary>A pet, weapon or shield that stays beside the board for a while.</summary>
public sealed partial class QuorlBuff
{
    public QuorlBuff(GameBuffComponent buffView)
    {
        ArgumentNullException.ThrowIfNull(buffView);
        BuffView = buffView;
    }

    public GameBuffComponent BuffView { get; }
    public int Index { get; private set; }
    public OriginPositionTypes PositionType { get; private set; } = OriginPositionTypes.Buff1;
    public PlayerSides Side { get; private set; }

    /// <summary>The card; a shield has none.</summary>
    public PlayerPetItem? PetItem { get; private set; }
    public PetInfo? Info { get; private set; }

    /// <summary>The pet as a stick, if it serves as one.</summary>
    public StickInfo? WeaponInfo { get; private set; }
    public string? PetKey => PetItem?.Pet;
    public int HpMax { get; private set; }

    /// <summary>What is left of it; a turn may cost a point, too.</summary>
    public int Hp { get; private set; }
    public int Attack { get; private set; }
    public bool IsWeapon => WeaponInfo != null;
    public bool IsShield { get; private set; }

    /// <summary>The buff is what its pet's skill is about.</summary>
    public bool HasBuffAbility { get; private set; }

    /// <summary>A new buff may sleep for a turn.</summary>
    public PieceWrapType WrapType { get; private set; }

    /// <summary>The next hit does no damage.</summary>
    public bool HolyShield { get; private set; }
    public bool AttackedThisTurn { get; set; }
    public bool CanAttack => !AttackedThisTurn && Attack >= 1 && WrapType == PieceWrapType.None && !IsWeapon;

    static GameConfigInfo Rules => GameConfigInfo.Default;

    /// <summary>The place of the buff at an index; there are twelve.</summary>
    public static OriginPositionTypes GetPositionType(int index) =>
        index is >= 0 and < 12 ? OriginPositionTypes.Buff1 + index : OriginPositionTypes.Buff1;

    public void SetupBuff(PlayerSides side, PlayerPetItem petItem)
    {
        ArgumentNullException.ThrowIfNull(petItem);
        (Side, PetItem) = (side, petItem);
        Info = petItem.GetPetObject();
        WeaponInfo = Info?.GetPetAsStickObject();
        Attack = petItem.GetAttack(0);
        HpMax = Hp = petItem.GetBuffDuration(0);
        if (!IsWeapon)
        {
            var isMine = side == PlayerSides.MySide;
            HasBuffAbility = isMine
                ? Info is { AttackSkill: AttackSkillTypes.CreateBuff, AttackBuff: not AttackAbilities.None }
                : Info is { DefendSkill: DefendSkillTypes.CreateBuff, DefendBuff: not DefendAbilities.None };
            if (isMine ? Rules.AttackerBuffSleep : Rules.DefenderBuffSleep) SetWrap(PieceWrapType.SleepOneStep);
        }
        BuffView.UpdateHp(true);
    }

    public void SetupAsShield(PlayerSides side, int hp)
    {
        (Side, IsShield) = (side, true);
        HpMax = Hp = hp;
        BuffView.UpdateHp(true);
    }

    public void SetWrap(PieceWrapType wrapType)
    {
        if (WrapType == wrapType) return;
        var last = WrapType;
        WrapType = wrapType;
        BuffView.SetWrap(wrapType, last);
    }

    public void UpdateIndex(int index) => (Index, PositionType) = (index, GetPositionType(index));

    public void MaximizeHp() => SetHp(Math.Max(Hp, HpMax));

    public void SetHp(int hp) => SetHp(hp, true);

    void SetHp(int hp, bool shake)
    {
        Hp = hp;
        BuffView.UpdateHp(shake);
    }

    /// <summary>Takes a hit; false when the buff has fallen already.</summary>
    public bool Damage(int amount, bool shake)
    {
        if (!HolyShield || Hp < 1) return ReduceHp(amount, shake);
        SetHolyShield(false);
        return true;
    }

    /// <summary>Loses points that nothing protects.</summary>
    public bool ReduceHp(int amount, bool shake)
    {
        if (Hp < 1) return false;
        SetHp(Math.Max(0, Hp - amount), shake);
        return true;
    }

    public void Heal(int amount, bool maxLimit)
    {
        SetHp(Math.Min(maxLimit ? Math.Min(Hp + amount, HpMax) : Hp + amount, Rules.MaxShield));
        BuffView.ScaleUpDownEffect(1.6f, 0.3f);
        Rexes.PlaySound.Invoke(Sounds.Game_PieceReplace);
    }

    public void SetHolyShield(bool on)
    {
        HolyShield = on;
        BuffView.SetHolyShield(on);
    }

    public void HandleNewTurn(QuorlBoard board)
    {
        AttackedThisTurn = false;
        if (WrapType == PieceWrapType.SleepOneStep)
        {
            SetWrap(PieceWrapType.None);
            board.CalculateAbility();
        }
        ClearSumRecord();
    }

    public void ClearSumRecord() => BuffView.ClearSumRecord();

    /// <summary>It leaves play: a weapon takes the player's stick along.</summary>
    public void OnBuffEnd(QuorlBoard board)
    {
        if (Side == PlayerSides.MySide && Info?.AttackSkill == AttackSkillTypes.CreateWeapon
            && IsWeapon && WeaponInfo == board.StickMain.StickInfo) board.StickMain.SetupStick(null, null, true);
    }

    public bool HasPetAbility(AttackAbilities ability) =>
        Info?.HasPetAbility(ability, false) == true || WeaponInfo?.HasAttackAbility(ability) == true;
    public bool HasPetAbility(DefendAbilities ability) =>
        Info?.HasPetAbility(ability, false) == true || WeaponInfo?.HasDefendAbility(ability) == true;
}
