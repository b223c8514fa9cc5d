namespace Tavrik.Game;

/// <summary>The view of a buff: a picture on a coaster, with the buff's attack and hit points. The rules never wait for it.</summary>
public sealed partial class GameBuffComponent : VuzBehaviour
{
    int _sumDamage;

    public GameBuffComponent() => BuffMain = new(this);

    public QuorlBuff BuffMain { get; }

    /// <summary>Shows the buff. Call this after the buff is set up.</summary>
    public void SetupBuffView()
    {
        if (!Theatre.IsWatched) return;
        var isMine = BuffMain.Side == PlayerSides.MySide;
        _coaster.Key = isMine ? "Ui/Buff" : "Ui/BuffFoe";
        if (BuffMain.WeaponInfo is { } weapon) ShowPicture(CardPictures.OfStick("Buffs/", weapon.ImageIndex), 38, up: 6);
        else if (BuffMain.Info != null) ShowPicture(CardPictures.OfPet(BuffMain.PetKey) + "Happy", 48, up: 9);
        else if (BuffMain.IsShield) ShowPicture(isMine ? "Buffs/Shield" : "Buffs/ShieldFoe", 40, up: 2);
        ShowAttack();
        ShowLevel();
        _aura.Active = BuffMain.HasBuffAbility;
        if (BuffMain.HasBuffAbility) _aura.RotateBy(-360, 12, Ease.Linear).Loop();
        if (BuffMain.IsShield) PetButton.Object.Add(new TooltipTrigger { Text = SkillIcons.Shield.GetText() });
        UpdateHp(false);
    }

    /// <param name="shake">Whether the buff shakes if it has only one or two hit points left.</param>
    public void UpdateHp(bool shake)
    {
        if (!Theatre.IsWatched) return;
        var hp = BuffMain.Hp;
        _hpGroup.Active = hp > 0;
        _hp.Text = $"{hp}";
        // Two digits need more room, to the left.
        var width = hp > 9 ? 36 : 28;
        _hpGroup.Sized(width, 28).At(57 - width, 33);
        if (hp is 1 or 2 && shake) StartShakeEffect(hp == 1 ? 2 : 1, hp == 1 ? 5 : 3, hp == 1 ? 0.05f : 0.1f);
        else if (hp is not (1 or 2)) _picture.Object.Get<ShakeEffect>()?.StopEffect();
    }

    public void ClearSumRecord() => _sumDamage = 0;

    /// <summary>Shows the sum of the damage that the buff has taken in this turn.</summary>
    public void ShowBuffDamage(BoardComponent boardView, int damage)
    {
        _sumDamage += damage;
        boardView.CreateReduceHpPop(Object.WorldPosition, _sumDamage);
        Rexes.PlaySound.Invoke(Sounds.Game_Attack_Mid);
        if (!Theatre.IsWatched) return;
        StartHit();
        _body.StopMotions(MotionKinds.Place, complete: true);
        _body.Shake(5, 1, 10);
    }

    protected override void OnDestroy()
    {
        PetButton.Object.Get<TooltipTrigger>()?.StopHover();
        base.OnDestroy();
    }

    void ShowAttack()
    {
        if (BuffMain.PetItem is not { } card) return;
        var attack = BuffMain.Attack;
        if (attack < 1 && BuffMain is { IsWeapon: true, Side: PlayerSides.DefenderSide })
            attack = (int)(card.GetAbilityValue(DefendAbilities.StickTouchPower) ?? 0) + 1;
        _attackGroup.Active = attack > 0;
        _attack.Text = $"{attack}";
    }

    /// <summary>Shows the level of the card on the badge of its rarity. Shields have no card.</summary>
    void ShowLevel()
    {
        if (BuffMain is not { PetItem: { } card, Info: { } info }) return;
        _level.Active = true;
        _levelText.Text = $"{Math.Max(card.Level, 1)}";
        _levelFrame.Key = CardPictures.OfRarity(info.Rare, "Level");
    }

    void OpenCardInfo()
    {
        if (BuffMain.PetItem is { } card) Handle(new CardInfoVo { Pet = card, State = CardUseState.Game, Side = BuffMain.Side });
    }
}
