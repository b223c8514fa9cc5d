/*
 * Swaps the weapon buff first, then the stick, and recalculates abilities and the basic UI in the
 * stick's callback.
 */
namespace Tavrik.Game;

/// <summary>Replaces the player's stick with the pet's own one.</summary>
public sealed class ASkill_CreateWeapon : QuorlSkill
{
    public override bool RequireUndoStickAction => false;

    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        // Returns before anything changes, so a pet without a stick object leaves the current
        // stick and buffs alone.
        if (Info.GetPetAsStickObject() is not { } stick) return SkillStatusCode.ValueNotValid;
        board.MyBuffList.RemoveWeaponBuff(Info);
        board.MyBuffList.CreateBuff(PetItem, FocusPosition);
        board.StickMain.SetupStick(PetItem, stick, true, () =>
        {
            board.CalculateAbility();
            board.UpdateBasicUI(false);
        });
        // The cast lasts as long as the stick's change, not a fixed time.
        WaitUntil(() => !board.StickMain.StickView.IsChanging);
        return SkillStatusCode.Success;
    }
}
