namespace Tavrik.Game;

partial class QuorlPet
{
    public bool CanSkillCast => Skill != null && State == GamePetState.InBoard && CheckSkill().CanSkillCast();

    /// <summary>Checks whether the skill can be cast now and finds anything on the board.</summary>
    public SkillStatusCode CheckSkill() =>
        CheckEnergy() is var status && status != SkillStatusCode.Success ? status : Skill!.CheckSkill(Board);

    /// <summary>Checks whether the pet is ready to cast its skill, without looking at the board.</summary>
    public SkillStatusCode CheckEnergy() =>
        Skill == null ? SkillStatusCode.SkillNotExsit
        : SkillDisabled ? SkillStatusCode.SkillDisabled
        : !IsEnergyMax ? SkillStatusCode.InCD
        : IsSkillCasting ? SkillStatusCode.SkillCasting
        : SkillStatusCode.Success;

    /// <summary>Casts the skill and takes the energy for it.</summary>
    public SkillStatusCode CastSkill()
    {
        if (CheckEnergy() is var refusal && refusal != SkillStatusCode.Success) return refusal;
        var status = Skill!.CastSkill(Board);
        if (!status.CanSkillCast()) return status;
        if (EnergyRest > 0)
        {
            PetListMain.DecreaseEnergyBall(EnergyRest);
            Rexes.DoControllerAction.Invoke(new(
                Side == PlayerSides.MySide ? GuiTypes.AttackerUseEnergyBall : GuiTypes.DefenderUseEnergyBall, EnergyRest));
        }
        EnergyRest = EnergyMax;
        PayForBlast();
        return status;
    }

    /// <summary>
    /// Pays for the ability that makes every piece popped by the skill blast, if the pet has it and there are enough energy balls.
    /// </summary>
    void PayForBlast()
    {
        if (Side != PlayerSides.MySide || PetItem?.HasPetAbility(AttackAbilities.UseEnergyBallToBlast) != true) return;
        var price = (int)(PetItem.GetAbilityValue(AttackAbilities.UseEnergyBallToBlast) ?? 0);
        if (price < 1 || PetListMain.EnergyBall < price) return;
        Skill!.SkillCastDoBlast = true;
        PayEnergyBalls(price);
    }

    void PayEnergyBalls(int count)
    {
        PetListMain.PetListView.AniFillEnergyBallToPet(this, count, toSkillFocusPosition: true, increaseEnergy: false, 0.5f);
        PetListMain.DecreaseEnergyBall(count);
    }
}
