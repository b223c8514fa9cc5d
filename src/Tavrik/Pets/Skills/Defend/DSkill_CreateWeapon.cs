namespace Tavrik.Game;

/// <summary>The pet's own stick comes beside the board. The defender may have several.</summary>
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
