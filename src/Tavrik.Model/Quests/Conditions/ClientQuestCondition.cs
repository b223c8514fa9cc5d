using Tavrik.Model;

namespace Tavrik.QuestModel;

/// <summary>A quest condition that the client checks, because it depends on events on the board.</summary>
public abstract partial class ClientQuestCondition
{
    /// <summary>The events that can add to the progress.</summary>
    public virtual IEnumerable<string> EventKeys => [];

    /// <summary>Returns how much an event adds to the progress.</summary>
    public virtual int CheckCondition(FunctionContext context) => 0;

    /// <summary>Returns the text for players, or an empty text if there is none for this kind of condition.</summary>
    public virtual string GetText(int valueMax) => ClientTextInfo.GetTextFormatByType(GetType(), GetTextArguments(valueMax));

    protected virtual object[] GetTextArguments(int valueMax) => [];
}
