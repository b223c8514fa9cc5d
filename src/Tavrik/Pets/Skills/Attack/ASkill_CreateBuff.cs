namespace Tavrik.Game;

/// <summary>The pet itself stays beside the board for a while. Potions are used up.</summary>
public sealed class ASkill_CreateBuff : QuorlSkill
{
    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (!PetItem.HasFeature(PetFeatures.Potion)) board.MyBuffList.CreateBuff(PetItem, FocusPosition);
        DelayFinishSkill(board, 0.7f);
        return SkillStatusCode.Success;
    }
}
