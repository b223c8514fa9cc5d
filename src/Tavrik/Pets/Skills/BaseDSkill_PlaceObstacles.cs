namespace Tavrik.Game;

/// <summary>Throws obstacles at the board. The card decides where they land.</summary>
public abstract class BaseDSkill_PlaceObstacles : QuorlSkill
{
    /// <summary>Creates the placer for one obstacle.</summary>
    protected abstract PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request);

    protected sealed override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (SkillValue < 1) return SkillStatusCode.ValueNotValid;
        for (var i = 0; i < SkillValue; i++)
            Start(CreatePlacer(board, new()
            {
                OriginPosition = FocusPosition,
                Side = Side,
                OpenAreaMode = SkillAreaMode,
                FindOption = Info.DefendFindOption,
                Power = SkillPower,
            }));
        DelayFinishSkill(board, 0.7f);
        return SkillStatusCode.Success;
    }
}
