namespace Tavrik.Game;

// Damages, heals and removes buffs.
partial class QuorlBuffList
{
    /// <summary>Ends the side's turn. Returns whether the abilities have to be calculated again.</summary>
    public bool HandleNewTurn()
    {
        var changed = false;
        foreach (var buff in _buffs.ToArray())
        {
            if (!buff.IsShield && Rules.BuffReduceHpEachStep && buff.WrapType == PieceWrapType.None)
                changed |= buff.ReduceHp(1, false);
            if (buff.Hp < 1) End(buff, isDestroyed: true);
            else buff.HandleNewTurn(BoardMain);
        }
        // Only the newest weapon is kept.
        foreach (var weapon in WeaponBuffs.SkipLast(1).Reverse().ToArray())
        {
            End(weapon, isDestroyed: true);
            changed = true;
        }
        UpdateBuffPositions(tween: true, 1);
        return changed;
    }

    public void ClearSumRecord() => _buffs.ForEach(static buff => buff.ClearSumRecord());

    /// <summary>Damages a buff. Returns false if it has already left.</summary>
    /// <param name="shieldDamageRate">The factor for the damage if the buff is a shield.</param>
    public bool HandleBuffDamage(QuorlBuff? buff, int amount, float shieldDamageRate)
    {
        if (buff is not { Hp: > 0 } || GetBuffAt(buff.Index) != buff) return false;
        if (buff.IsShield) amount = (int)(amount * shieldDamageRate);
        buff.Damage(amount, true);
        buff.BuffView.ShowBuffDamage(BuffListView.Board, amount);
        if (buff.Hp < 1) End(buff, isDestroyed: true);
        UpdateBuffPositions(tween: true, 1);
        return true;
    }

    public bool HandleBuffDamage(int index, int amount, float shieldDamageRate) =>
        HandleBuffDamage(GetBuffAt(index), amount, shieldDamageRate);

    public bool HandleBuffHeal(QuorlBuff? buff, int amount, bool maxLimit)
    {
        if (buff == null || GetBuffAt(buff.Index) != buff) return false;
        buff.Heal(amount, maxLimit);
        return true;
    }

    public bool HandleBuffHeal(int index, int amount, bool maxLimit) => HandleBuffHeal(GetBuffAt(index), amount, maxLimit);

    /// <summary>Removes all weapons except those of one pet. Returns whether there were any.</summary>
    public bool RemoveWeaponBuff(PetInfo? except) => Remove(_buffs.FindAll(buff => buff.IsWeapon && buff.Info != except));

    public bool RemoveBuff(int index) => GetBuffAt(index) is { } buff && Remove([buff]);

    public void Clear() => Remove(_buffs.ToList());

    bool Remove(List<QuorlBuff> buffs)
    {
        buffs.ForEach(buff => End(buff));
        UpdateBuffPositions(tween: true, 0);
        return buffs.Count > 0;
    }

    void End(QuorlBuff buff, bool isDestroyed = false)
    {
        _buffs.Remove(buff);
        buff.OnBuffEnd(BoardMain);
        if (isDestroyed) buff.BuffView.DamageDestroy(BoardMain, 1);
        else buff.BuffView.ScaleZeroDestroy(0, 0.5f);
    }

    /// <summary>Updates the indexes and positions of all buffs, after removing those without hit points.</summary>
    public void UpdateBuffPositions(bool tween, float delay)
    {
        foreach (var buff in _buffs.FindAll(static buff => buff.Hp < 1))
        {
            _buffs.Remove(buff);
            buff.BuffView.ScaleZeroDestroy(delay, 0.5f);
        }
        for (var i = 0; i < _buffs.Count; i++) _buffs[i].UpdateIndex(i);
        BuffListView.UpdateBuffPositions(tween, delay, 0.8f);
    }
}
