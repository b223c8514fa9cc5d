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

    /// <summary>The pet's card, or null for a shield.</summary>
    public PlayerPetItem? PetItem { get; private set; }
    public PetInfo? Info { get; private set; }

    /// <summary>The stick that the pet serves as, or null if it isn't a weapon.</summary>
    public StickInfo? WeaponInfo { get; private set; }
    public string? PetKey => PetItem?.Pet;
    public int HpMax { get; private set; }

    /// <summary>The remaining hit points. Depending on the rules, pets and weapons also lose one each turn.</summary>
    public int Hp { get; private set; }
    public int Attack { get; private set; }
    public bool IsWeapon => WeaponInfo != null;
    public bool IsShield { get; private set; }

    /// <summary>Whether the pet's skill creates the buff, and the buff has an ability of its own.</summary>
    public bool HasBuffAbility { get; private set; }

    /// <summary>The state of the buff. Depending on the rules, a new one sleeps until its side's turn ends.</summary>
    public PieceWrapType WrapType { get; private set; }

    /// <summary>Whether the next hit does no damage.</summary>
    public bool HolyShield { get; private set; }
    public bool AttackedThisTurn { get; set; }
    public bool CanAttack => !AttackedThisTurn && Attack >= 1 && WrapType == PieceWrapType.None && !IsWeapon;

    static GameConfigInfo Rules => GameConfigInfo.Default;

    /// <summary>Returns the place in the scene for the buff at an index, from 0 to 11.</summary>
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

    /// <summary>Damages the buff, unless it has a holy shield. Returns false if it is already defeated.</summary>
    public bool Damage(int amount, bool shake)
    {
        if (!HolyShield || Hp < 1) return ReduceHp(amount, shake);
        SetHolyShield(false);
        return true;
    }

    /// <summary>Takes away hit points, even if the buff has a holy shield. Returns false if it is already defeated.</summary>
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

    /// <summary>Called when the buff leaves the game. If the player is using this weapon as the stick, the usual stick returns.</summary>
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
