namespace Tavrik.Model;

/// <summary>Counts steps in which enough has happened. The board announces a new step before it forgets the last one.</summary>
public abstract class StepCondition : ClientQuestCondition
{
    public sealed override IEnumerable<string> EventKeys => [GuiTypes.LevelNewStep];

    public sealed override int CheckCondition(FunctionContext context) =>
        VuzMapper.Global.Get<QuorlBoard>() is { } board && GetStepValue(board) >= Required ? 1 : 0;

    /// <summary>How much it takes within a step.</summary>
    protected abstract int Required { get; }

    /// <summary>How much the last step has brought; null if it never happened.</summary>
    protected abstract int? GetStepValue(QuorlBoard board);

    protected static string GetPhrase(int count, string name) => ClientText.GetPhrase_NumPiece.GetTextFormat(count, name);

    protected static int? GetPops(PieceRecordItem? record, PopIntent intent) =>
        intent is PopIntent.Any or PopIntent.Normal ? record?.TotalPopCount : record?.PopCounts.GetArrayItemSafe((int)intent);
}
