using Tavrik.Model;

namespace Tavrik.QuestModel;

/// <summary>A quest condition that the server checks. Only its text is used, and the other members do nothing.</summary>
public abstract partial class ServerQuestCondition
{
    public virtual IEnumerable<string> EventKeys => [];
    public virtual bool ActualValueMode => false;

    /// <summary>Returns how much an event adds to the progress.</summary>
    public virtual int CheckCondition(GameDataCache cache, FunctionContext context) => 0;

    /// <summary>Whether the player had already met the condition before getting the quest.</summary>
    public virtual bool CheckIsComplated(GameDataCache cache) => false;

    /// <summary>Returns the text for players, or an empty text if there is none for this kind of condition.</summary>
    public virtual string GetText(int valueMax) => ClientTextInfo.GetTextFormatByType(GetType(), GetTextArguments(valueMax));

    protected virtual object[] GetTextArguments(int valueMax) => [];

    /// <summary>Returns the text of a food, a rarity or a currency, or an empty text if there is none.</summary>
    protected static string Name(Enum value) => ClientTextInfo.GetTextInfoByEnumValue(value)?.Text ?? "";
}
