namespace Tavrik.Game;

/// <summary>Creates the pet's buff, which stays beside the board for a while. Potions don't leave one.</summary>
public sealed class ASkill_CreateBuff : QuorlSkill
{
    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (!PetItem.HasFeature(PetFeatures.Potion)) board.MyBuffList.CreateBuff(PetItem, FocusPosition);
        DelayFinishSkill(board, 0.7f);
        return SkillStatusCode.Success;
    }
}
