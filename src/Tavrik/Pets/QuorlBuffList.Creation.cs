namespace Tavrik.Game;

partial class QuorlBuffList
{
    /// <summary>
    /// Creates the buff of a card. If a side can only have one of them, the existing buff gets back all its hit points instead.
    /// </summary>
    /// <param name="fromPos">The place from which the buff flies in.</param>
    public QuorlBuff CreateBuff(PlayerPetItem petItem, OriginPositionTypes fromPos)
    {
        ArgumentNullException.ThrowIfNull(petItem);
        var buff = GetOrCreateBuff(petItem, fromPos, petItem.GetIsStick() || Rules.BuffIsUniqueInBoard);
        buff.MaximizeHp();
        return buff;
    }

    public QuorlBuff GetOrCreateBuff(PlayerPetItem petItem, OriginPositionTypes fromPos, bool unique)
    {
        if (unique && FindBuff(petItem.Pet) is { } old)
        {
            BuffListView.StartBuffReplaceEffect(old);
            return old;
        }
        var buff = Add(() => BuffListView.CreateBuff(petItem), fromPos);
        var isMine = Side == PlayerSides.MySide;
        if (isMine ? petItem.HasPetBuffOrAbility(AttackAbilities.HolyShield) : petItem.HasPetBuffOrAbility(DefendAbilities.HolyShield))
            buff.SetHolyShield(true);
        Rexes.DoControllerAction.Invoke(new(isMine ? GuiTypes.AttackerBuffCreated : GuiTypes.DefenderBuffCreated, buff));
        return buff;
    }

    QuorlBuff Add(Func<QuorlBuff> create, OriginPositionTypes fromPos)
    {
        RemoveOverflowBuffs();
        var buff = create();
        _buffs.Insert(FindIndexToAddBuff(buff), buff);
        UpdateBuffPositions(tween: true, 0);
        BuffListView.StartBuffEnterEffect(buff, fromPos);
        BoardMain.CalculateAbility();
        return buff;
    }

    /// <summary>
    /// Creates several buffs of a card, as far as there is room. Returns their number, including existing ones that
    /// were only healed.
    /// </summary>
    public int CreateMultipleBuff(PlayerPetItem petItem, OriginPositionTypes fromPos, int multiple)
    {
        if (multiple == 0) return 0;
        var count = 0;
        if (Rules.BuffIsUniqueInBoard)
            foreach (var buff in _buffs.FindAll(buff => buff.PetKey == petItem.Pet).Skip(1))
            {
                buff.MaximizeHp();
                BuffListView.StartBuffReplaceEffect(buff);
                count++;
            }
        for (; count < multiple && !IsBuffFull; count++) GetOrCreateBuff(petItem, fromPos, false).MaximizeHp();

        var indicator = BuffListView.Board.Indicator;
        if (count >= multiple) indicator.ShowBigNotifyText(ClientText.Game_Notice_CreateMultipleBuff);
        else indicator.ShowBigNotifyText(ClientText.Game_Notice_NotEnoughSpaceForMultiple, Palette.Chilli, null);
        return count;
    }

    public QuorlBuff CreateShield(OriginPositionTypes fromPos, int hp, bool addMode) => GetOrCreateShield(fromPos, hp, addMode);

    /// <summary>Strengthens the side's shield, or creates one.</summary>
    /// <param name="addMode">Whether to add the hit points even if the rules only keep the stronger of two shields.</param>
    public QuorlBuff GetOrCreateShield(OriginPositionTypes fromPos, int hp, bool addMode)
    {
        if (GetShield() is not { } shield) return Add(() => BuffListView.CreateShield(hp), fromPos);
        hp = Math.Min(addMode || Rules.BuffShieldAccumulate ? shield.Hp + hp : Math.Max(shield.Hp, hp), Rules.MaxShield);
        if (hp == shield.Hp) return shield;
        shield.SetHp(hp);
        BuffListView.StartBuffReplaceEffect(shield);
        return shield;
    }

    int FindIndexToAddBuff(QuorlBuff buff)
    {
        if (buff.IsWeapon) return BuffCount;
        if (buff.IsShield) return 0;
        var comesBeforeAbilities = Rules.BuffAbilityOrder && !buff.HasBuffAbility;
        return _buffs.FindLastIndex(other => !other.IsWeapon && !(comesBeforeAbilities && other.HasBuffAbility)) + 1;
    }

    /// <summary>Removes the first buffs until there is room for another one, but never the shield.</summary>
    void RemoveOverflowBuffs()
    {
        var oldest = HasShield ? 1 : 0;
        while (IsBuffFull && oldest < BuffCount) End(_buffs[oldest]);
    }
}
