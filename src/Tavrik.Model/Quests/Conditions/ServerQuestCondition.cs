using Tavrik.Model;

namespace Tavrik.QuestModel;

/// <summary>A condition that the server watches; here it only has a text.</summary>
public abstract partial class ServerQuestCondition
{
    public virtual IEnumerable<string> EventKeys => [];
    public virtual bool ActualValueMode => false;

    /// <summary>How much an event adds to the progress.</summary>
    public virtual int CheckCondition(GameDataCache cache, FunctionContext context) => 0;

    /// <summary>Whether the player has met it before he took on the quest.</summary>
    public virtual bool CheckIsComplated(GameDataCache cache) => false;

    /// <summary>What it asks for; empty without a text of its kind.</summary>
    public virtual string GetText(int valueMax) => ClientTextInfo.GetTextFormatByType(GetType(), GetTextArguments(valueMax));

    protected virtual object[] GetTextArguments(int valueMax) => [];

    /// <summary>The text of a food, a rarity or a currency, or nothing.</summary>
    protected static string Name(Enum value) => ClientTextInfo.GetTextInfoByEnumValue(value)?.Text ?? "";
}
