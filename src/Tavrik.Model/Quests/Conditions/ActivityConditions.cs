/*
 * Describes quest conditions about resource islands and the black-iron activity by supplying the
 * values for their texts. The inherited GetText looks up a text by the runtime type of the
 * condition and passes it the array from GetTextArguments. The order in each array therefore has
 * to match the text of that class.
 */
using Tavrik.QuestModel;

namespace Tavrik.Model;

[Record("3a89967c-610a-4ff0-a11c-0697af1804de", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_ResourceIslandBattle : ServerQuestCondition
{
    protected override object[] GetTextArguments(int valueMax) => [valueMax];
}

[Record("a286c0f4-5257-4efe-a39b-962d2cf24ba7", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_ResourceIslandBattleWin : ServerQuestCondition
{
    protected override object[] GetTextArguments(int valueMax) => [valueMax];
}

[Record("1bab4be5-97b3-492e-b0a3-5c04d9aafcb7", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_ResourceIslandBattleClaim : ServerQuestCondition
{
    protected override object[] GetTextArguments(int valueMax) => [valueMax];
}

/// <summary>Counts claimed islands that have changed hands at least <see cref="Round"/> times.</summary>
[Record("54d46dcf-5d37-43b3-b609-99d6278ca0eb", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_ResourceIslandBattleClaimRound : ServerQuestCondition
{
    public int Round;

    /// <summary>
    /// The target comes first here: a valueMax of 3 and a Round of 2 give [3, 2].
    /// </summary>
    protected override object[] GetTextArguments(int valueMax) => [valueMax, Round];
}

[Record("a84fa84d-fde6-42bf-890d-ec0b5095e146", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_BlackIronActivity : ServerQuestCondition
{
    protected override object[] GetTextArguments(int valueMax) => [valueMax];
}

/// <summary>Counts games of the black-iron activity in which the player has reached at least this floor.</summary>
[Record("173320c2-44ab-4080-adee-34649e710b61", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_BlackIronActivityWithFloor : ServerQuestCondition
{
    public int Floor;

    /// <summary>
    /// The floor comes before the target, unlike the round above: Floor 5 and a valueMax of 2 give
    /// [5, 2].
    /// </summary>
    protected override object[] GetTextArguments(int valueMax) => [Floor, valueMax];
}
