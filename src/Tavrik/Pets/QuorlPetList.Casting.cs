namespace Tavrik.Game;

// A card first moves to the place where casting cards are shown, and then its skill is cast. The board waits for both.
partial class QuorlPetList
{
    const float FocusDelay = 0.2f, FocusMove = 0.3f, FocusWait = 0.4f;

    /// <summary>The pet that is casting its skill or is about to, or null.</summary>
    public QuorlPet? CastingPet { get; private set; }
    public int CastingPetIndex => CastingPet?.Index ?? -1;

    /// <summary>Whether the card is still moving, so that its skill hasn't been cast yet.</summary>
    public bool IsSkillFocusing { get; private set; }
    public bool IsSkillCasting => CastingPet != null;
    public bool IsAnySkillReady => _inBoardPets.Exists(static pet => pet.CanSkillCast);

    public QuorlSkill? LastUsedSkill { get; private set; }
    public int LastUsedSkillIndex { get; private set; } = -1;

    /// <summary>Starts the cast of a card. If that isn't possible now, returns the reason.</summary>
    public SkillStatusCode ShowAndCastSkill(int index)
    {
        if (IsSkillCasting) return SkillStatusCode.OtherSkillCasting;
        if (GetQuorlPet(index) is not { Skill: { } skill, State: GamePetState.InBoard } pet) return SkillStatusCode.SkillNotExsit;
        if (pet.CheckSkill() is var refusal && !refusal.CanSkillCast()) return refusal;
        // Puts the skewered pieces back first, because the check, the aim and the cast have to see the same board.
        if (skill.RequireUndoStickAction) Board.TakeBackStick();
        if (pet.CheckSkill() is var status && !status.CanSkillCast()) return status;
        Focus(pet, skill);
        return SkillStatusCode.Success;
    }

    void Focus(QuorlPet pet, QuorlSkill skill)
    {
        CastingPet = pet;
        IsSkillFocusing = true;
        if (pet.IsEnergyMaxUsingEnergyBall)
            PetListView.AniFillEnergyBallToPet(pet, pet.EnergyRest, toSkillFocusPosition: true, increaseEnergy: false, 0.5f);
        if (Side == PlayerSides.MySide) skill.ShowSkillAiming(Board);
        pet.PetView.MoveFocus(PetListView.GetCastPositon(), FocusDelay, FocusMove, FocusWait);
        Board.CreatePopperTimer(OriginPositionTypes.None, Side, FocusDelay + FocusMove + FocusWait, () =>
        {
            if (CastingPet == pet && IsSkillFocusing) DoCastSkill(pet);
        });
    }

    /// <summary>Starts an automatic cast, unless there is no room for the buff that the card leaves.</summary>
    public SkillStatusCode AutoShowAndCastSkill(int index)
    {
        if (IsSkillCasting) return SkillStatusCode.OtherSkillCasting;
        var leavesBuff = GetQuorlPet(index) is { Skill: not null, State: GamePetState.InBoard } pet && pet.PetItem!.GetBuffDuration(0) > 0;
        return leavesBuff && Board.GetBuffList(Side).IsBuffFull ? SkillStatusCode.BuffIsFull : ShowAndCastSkill(index);
    }

    void DoCastSkill(QuorlPet pet)
    {
        Board.BoardView.Indicator.HideSkillText();
        IsSkillFocusing = false;
        var isMine = Side == PlayerSides.MySide;
        if (!pet.CastSkill().CanSkillCast())
        {
            // The board has changed since the check, so the skill can't be cast any more. The card leaves the board anyway.
            StopCasting();
            pet.SetState(GamePetState.SkillCasted);
            pet.PetView.UpdateEnergy();
            pet.PetView.MoveOut(0.2f, null);
            return;
        }
        UpdatePetStates();
        LastUsedSkill = pet.Skill;
        LastUsedSkillIndex = pet.Index;
        Rexes.DoControllerEvent.Invoke(isMine ? GuiTypes.SkillUsedAttack : GuiTypes.SkillUsedDefend);
        if (isMine) Board.Count(static stats => stats.MySkillCasted++);
        else Board.Count(static stats => stats.OpponentSkillCasted++);
    }

    /// <summary>Continues the current cast. Call this in every step of the stage while the board waits for it.</summary>
    public void UpdateSkillCasting()
    {
        if (CastingPet is not { Skill: { } skill } || IsSkillFocusing) return;
        skill.UpdateSkillCasting(Board);
        if (!skill.IsSkillCasting) StopCasting();
    }

    void StopCasting()
    {
        if (CastingPet == null) return;
        CastingPet = null;
        IsSkillFocusing = false;
        Board.BoardView.ClearSkillAiming();
    }
}
