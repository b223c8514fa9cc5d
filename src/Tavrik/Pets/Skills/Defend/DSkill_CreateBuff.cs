namespace Tavrik.Game;

/// <summary>Creates the pet's buff, which stays beside the board for a while. Potions don't leave one.</summary>
public sealed class DSkill_CreateBuff : QuorlSkill
{
    public override bool RequireUndoStickAction => false;

    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (!PetItem.HasFeature(PetFeatures.Potion)) board.DefenderBuffList.CreateBuff(PetItem, FocusPosition);
        DelayFinishSkill(board, 0.7f);
        return SkillStatusCode.Success;
    }
}
