/*
 * Quest conditions that a single step must meet by making or blasting dishes, making rainbows,
 * defeating pets or gaining energy. StepCondition checks them at the event for a new step, while
 * StatsRound still holds the numbers of the step that has ended. GetStepValue reads the number and
 * Required gives the threshold. A step adds 1 at most, however far it exceeds the threshold, and
 * numbers don't carry over to the next step.
 */
namespace Tavrik.Model;

[Record("5aa6b7bf-0fd4-4060-827e-b43e3f3747ae", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_OneStepCreateDish : StepCondition
{
    /// <summary>Whether only cross dishes count.</summary>
    public bool CrossDish;

    /// <summary>
    /// The number needed within one step, not the number of steps.
    /// </summary>
    public int Count;

    protected override int Required => Count;
    /// <summary>
    /// With one cross dish, two line dishes and a Count of 3, the step counts, as 1 + 2 reaches 3.
    /// With CrossDish set, the value is only 1 and it doesn't.
    /// </summary>
    protected override int? GetStepValue(QuorlBoard board) =>
        board.StatsRound.CrossDishMade + (CrossDish ? 0 : board.StatsRound.LineDishMade);
    protected override object[] GetTextArguments(int valueMax) => [GetPhrase(Count, QuorlHelper.GetDishName(CrossDish)), valueMax];
}

[Record("7cb8a0e5-6693-49c8-919e-fbb06f1ec755", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_OneStepBlastDish : StepCondition
{
    /// <summary>Whether only cross dishes count.</summary>
    public bool CrossDish;

    public int Count;

    protected override int Required => Count;
    /// <summary>
    /// The sum works as for created dishes, but with the numbers of blasts.
    /// </summary>
    protected override int? GetStepValue(QuorlBoard board) =>
        board.StatsRound.CrossDishBlast + (CrossDish ? 0 : board.StatsRound.LineDishBlast);
    protected override object[] GetTextArguments(int valueMax) => [GetPhrase(Count, QuorlHelper.GetDishName(CrossDish)), valueMax];
}

[Record("02ea9218-7269-44d4-a4f7-b6769e8c7764", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_OneStepCreateRainbow : StepCondition
{
    public int Count;

    protected override int Required => Count;
    protected override int? GetStepValue(QuorlBoard board) => board.StatsRound.RainbowMade;
    /// <summary>
    /// The rainbow has a phrase of its own that takes just the number, so GetPhrase with a name
    /// isn't used.
    /// </summary>
    protected override object[] GetTextArguments(int valueMax) => [ClientText.GetPhrase_NumRainbow.GetTextFormat(Count), valueMax];
}

[Record("242b8a26-e5d4-4cc3-aaba-215bb846a9a3", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_OneStepDefeatPets : StepCondition
{
    public int Count;

    protected override int Required => Count;
    protected override int? GetStepValue(QuorlBoard board) => board.StatsRound.OpponentPetDefeated;
    /// <summary>
    /// Only the threshold goes into the text here; valueMax is left out.
    /// </summary>
    protected override object[] GetTextArguments(int valueMax) => [Count];
}

/// <summary>Counts steps in which the player's pets gain energy often enough.</summary>
[Record("4a15f13b-f2a9-4249-bb1e-54afb075317e", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_OneStepAddFoodEnergy : StepCondition
{
    public int Count;

    protected override int Required => Count;
    protected override int? GetStepValue(QuorlBoard board) => board.StatsRound.FoodEnergyAdded;
    protected override object[] GetTextArguments(int valueMax) => [Count];
}
