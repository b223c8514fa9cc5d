/*
 * Checks the value and the stick, previews the pieces that would drop, and on a cast drops up to
 * SkillValue of them from the bottom. The cast and the check share OnCheckSkill, so they agree on
 * when the skill is possible.
 */
namespace Tavrik.Game;

/// <summary>Drops the lowest pieces from the stick, which gives the pets energy.</summary>
public sealed class ASkill_ClearStick : QuorlSkill
{
    /// <summary>
    /// Pieces skewered in this step stay on the stick, so they count for the check and can be
    /// dropped.
    /// </summary>
    public override bool RequireUndoStickAction => false;

    protected override SkillStatusCode OnCheckSkill(QuorlBoard board) =>
        SkillValue < 1 ? SkillStatusCode.ValueNotValid
        : board.StickMain.PieceCount == 0 ? SkillStatusCode.StickIsEmpty : SkillStatusCode.Success;

    protected override void OnShowSkillAiming(QuorlBoard board) => board.StickMain.ShowClearStickPreview(SkillValue);
    protected override void OnHideSkillAiming(QuorlBoard board) => board.StickMain.HideClearStickPreview();

    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        // The pattern always matches and only names the result; any status but Success leaves the
        // stick unchanged.
        if (OnCheckSkill(board) is var status && status != SkillStatusCode.Success) return status;
        board.StickMain.ClearStickFromBottom(SkillValue, true);
        Rexes.PlaySound.Invoke(Sounds.Game_Clean);
        DelayFinishSkill(board, 0.5f);
        return SkillStatusCode.Success;
    }
}
