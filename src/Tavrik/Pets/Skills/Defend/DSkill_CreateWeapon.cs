namespace Tavrik.Game;

/// <summary>
/// Gives the defender the pet's stick as a weapon. All weapons attack in this turn, but only the newest is kept after it.
/// </summary>
public sealed class DSkill_CreateWeapon : QuorlSkill
{
    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (Info.GetPetAsStickObject() == null) return SkillStatusCode.ValueNotValid;
        board.DefenderBuffList.CreateBuff(PetItem, FocusPosition);
        board.CalculateAbility();
        DelayFinishSkill(board, 0.7f);
        board.UpdateBasicUI(false);
        return SkillStatusCode.Success;
    }
}
