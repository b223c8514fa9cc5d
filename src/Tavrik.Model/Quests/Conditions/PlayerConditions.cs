/*
 * Describes quest conditions about a player's rank, level, currency and claimed quests through the
 * arguments of their texts. GetText in the base class calls GetTextArguments and fills the text
 * that belongs to the runtime type. A class without an override passes an empty array.
 */
using Tavrik.QuestModel;

namespace Tavrik.Model;

/// <summary>Requires a number of rank points.</summary>
[Record("84c5ad2f-4bf8-4f8f-a3b0-fcef7066e7eb", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_RankValue : ServerQuestCondition;

/// <summary>Requires a rank, counted from 1.</summary>
[Record("21d8066c-9a9d-485f-a456-549c22509c1d", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_RankLevel : ServerQuestCondition
{
    public int RankLevel;

    /// <summary>
    /// The text gets the rank itself and not valueMax, so RankLevel 5 gives [5] for any target.
    /// </summary>
    protected override object[] GetTextArguments(int valueMax) => [RankLevel];
}

[Record("772cc696-2aea-40cf-bdcf-2a4f5c871f8f", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_CharacterLevel : ServerQuestCondition
{
    public int CharacterLevel;

    protected override object[] GetTextArguments(int valueMax) => [CharacterLevel];
}

[Record("c355c40c-4cc0-42da-8d09-a4461a85bc98", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_Currency : ServerQuestCondition
{
    public CurrencyTypes CurrencyType;

    /// <summary>
    /// Name yields an empty string for a currency without a text, so the argument is never null.
    /// </summary>
    protected override object[] GetTextArguments(int valueMax) => [Name(CurrencyType)];
}

[Record("f5c4458b-0e02-4306-887a-d753a2b94113", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_QuestClaimed : ServerQuestCondition
{
    [Key<QuestInfo>] public string Quest;

    /// <summary>
    /// The check has to come before the base call, which evaluates GetTextArguments and needs the
    /// quest there.
    /// </summary>
    public override string GetText(int valueMax) => GetQuestObject() == null ? "" : base.GetText(valueMax);
    /// <summary>
    /// Relies on the check in GetText, so don't call it where the quest may be missing.
    /// </summary>
    protected override object[] GetTextArguments(int valueMax) => [GetQuestObject()!.GetQuestName()];
}

/// <summary>Counts claimed quests that were offered for a day.</summary>
[Record("7a362189-233e-4fd7-99f0-2bb5bd2b6343", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_FinishDailyOfferQuest : ServerQuestCondition
{
    protected override object[] GetTextArguments(int valueMax) => [valueMax];
}

/// <summary>Counts claimed quests that a certain site offered for a day.</summary>
[Record("db6a45d4-2c9f-4c30-aebb-23f7375d1645", Family = typeof(ModelServerFormatter))]
public partial class ServerCondition_FinishSiteDailyOfferQuest : ServerQuestCondition
{
    [Key<SiteInfo>] public string Site;

    /// <summary>
    /// The site's name fills the first place and the target the second.
    /// </summary>
    protected override object[] GetTextArguments(int valueMax) => [ClientTextInfo.GetNameOf<SiteInfo>(Site), valueMax];
}
