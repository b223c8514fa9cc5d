namespace Tavrik.Game;

/// <summary>Adds random foods to the player's stick, but always leaves room for one piece.</summary>
public sealed class DSkill_ForcePushFoodToStick : QuorlSkill
{
    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        var stick = board.StickMain;
        if (SkillValue < 1 || stick.RestSpace < 2) return SkillStatusCode.ValueNotValid;
        Rexes.PlaySound.Invoke(Sounds.Game_Pierce);
        for (var i = 0; i < SkillValue && stick.RestSpace >= 2; i++)
            if (board.CreateRandomPiece(true, SpawnLibraryType.Default) is { } food) stick.InternalInsert(food, false);
        board.UpdateBasicUI(false);
        DelayFinishSkill(board, 0.7f);
        return SkillStatusCode.Success;
    }
}
