/*
 * Quest conditions that a single step must meet with matches, pops or hits. StepCondition compares
 * the value with Required when the next step begins. Food and single kinds of pieces read a pop
 * record, from which GetPops takes the number for the intent; the others read a finished counter
 * in StatsRound and have no intent. A missing record gives null, and a comparison with null is
 * false, so such a step doesn't count even if Required is 0.
 */
namespace Tavrik.Model;

[Record("07e40e6d-e471-4a4c-8e09-4ddfb70690f5", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_OneStepBoardMatch : StepCondition
{
    public int Times;

    protected override int Required => Times;
    protected override int? GetStepValue(QuorlBoard board) => board.StatsRound.BoardMatchPopTimes;
    protected override object[] GetTextArguments(int valueMax) => [Times];
}

[Record("45688725-4889-4601-bff8-557b386546d5", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_OneStepPopFood : StepCondition
{
    public PetFoodType Food;
    public int Count;
    /// <summary>
    /// Any and Normal use the record's total. Other intents are looked up by their number in the
    /// record, so intents without a pop event of their own can be used here too.
    /// </summary>
    public PopIntent Intent;

    protected override int Required => Count;

    /// <summary>
    /// A food with a key has its own record. If GetFoodKey returns null, the record for all food in
    /// the step is used.
    /// </summary>
    protected override int? GetStepValue(QuorlBoard board) =>
        GetPops(QuorlHelper.GetFoodKey(Food) is { } food ? board.GetRoundPiecePopRecord(food) : board.RoundFoodPopRecord, Intent);

    /// <summary>
    /// The phrase with number and name is built first and then put into the intent's text.
    /// </summary>
    protected override object[] GetTextArguments(int valueMax) =>
        [Intent.GetDescriptionFormat(GetPhrase(Count, QuorlHelper.GetFoodName(Food)))];
}

[Record("d85e608c-1bab-428b-9146-c42ea412d80b", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_OneStepPopPiece : StepCondition
{
    /// <summary>The kind of piece. For a kind with several thicknesses, this is the thinnest one, and hits on all of them count.</summary>
    public string PieceKey;

    public int Count;
    public PopIntent Intent;

    protected override int Required => Count;
    /// <summary>
    /// PieceKey can be null if the content doesn't set it, so an empty key is looked up instead.
    /// </summary>
    protected override int? GetStepValue(QuorlBoard board) => GetPops(board.GetRoundPiecePopRecord(PieceKey ?? ""), Intent);

    protected override object[] GetTextArguments(int valueMax) =>
        [Intent.GetDescriptionFormat(GetPhrase(Count, QuorlHelper.GetPieceName(PieceKey ?? "")))];
}

[Record("c49321f9-4547-4465-bdca-8adf0c48b6f1", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_OneStepPopTower : StepCondition
{
    public int Count;

    protected override int Required => Count;
    /// <summary>
    /// This counter isn't split by intent, so the condition can't ask for a certain way of popping.
    /// </summary>
    protected override int? GetStepValue(QuorlBoard board) => board.StatsRound.TowerPopTimes;
    protected override object[] GetTextArguments(int valueMax) => [GetPhrase(Count, ClientText.Tower)];
}

/// <summary>Counts steps with enough hits on bosses and obstacles of any kind.</summary>
[Record("3553f837-04ad-4548-aa97-feb041f18ef6", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_OneStepPopObstacle : StepCondition
{
    public int Count;

    protected override int Required => Count;
    /// <summary>
    /// Bosses are included, while the condition below reads a separate counter for bosses alone.
    /// </summary>
    protected override int? GetStepValue(QuorlBoard board) => board.StatsRound.ObstaclePopTimes;
    protected override object[] GetTextArguments(int valueMax) => [GetPhrase(Count, ClientText.Obstacle)];
}

[Record("5cddee18-8716-4af3-b8e8-e5c48ddb6cda", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_OneStepPopBoss : StepCondition
{
    public int Count;

    protected override int Required => Count;
    protected override int? GetStepValue(QuorlBoard board) => board.StatsRound.BossPopTimes;
    protected override object[] GetTextArguments(int valueMax) => [GetPhrase(Count, ClientText.Boss)];
}
