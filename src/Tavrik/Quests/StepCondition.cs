namespace Tavrik.Model;

/// <summary>
/// Counts steps in which something has happened often enough. The event for a new step is raised before the board
/// resets the numbers of the last one.
/// </summary>
public abstract class StepCondition : ClientQuestCondition
{
    public sealed override IEnumerable<string> EventKeys => [GuiTypes.LevelNewStep];

    public sealed override int CheckCondition(FunctionContext context) =>
        VuzMapper.Global.Get<QuorlBoard>() is { } board && GetStepValue(board) >= Required ? 1 : 0;

    /// <summary>The number that a step has to reach.</summary>
    protected abstract int Required { get; }

    /// <summary>Returns the number that the last step has reached, or null if nothing was counted.</summary>
    protected abstract int? GetStepValue(QuorlBoard board);

    protected static string GetPhrase(int count, string name) => ClientText.GetPhrase_NumPiece.GetTextFormat(count, name);

    protected static int? GetPops(PieceRecordItem? record, PopIntent intent) =>
        intent is PopIntent.Any or PopIntent.Normal ? record?.TotalPopCount : record?.PopCounts.GetArrayItemSafe((int)intent);
}
