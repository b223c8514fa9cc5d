namespace Tavrik.Game;

/// <summary>Locks cells. Derived classes choose the cells, or let the placer find them.</summary>
public abstract class BaseDSkill_Lock : QuorlSkill
{
    /// <summary>Returns the cells to lock, or sets the options of the request and returns null. Then the placer finds the cells.</summary>
    protected abstract Int2[]? ChoosePositions(QuorlBoard board, PieceActionRequest request);

    protected sealed override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (SkillValue < 1 || SkillPower < 1) return SkillStatusCode.ValueNotValid;
        var request = new PieceActionRequest { OriginPosition = FocusPosition, Side = Side, Power = SkillPower };
        var cells = ChoosePositions(board, request);
        var placer = board.CreatePlacerLock(request);
        if (cells != null) placer.MultipleRequest = new() { Positions = cells };
        Start(placer);
        DelayFinishSkill(board, 0.7f);
        return SkillStatusCode.Success;
    }
}
