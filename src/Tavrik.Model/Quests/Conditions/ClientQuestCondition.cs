using Tavrik.Model;

namespace Tavrik.QuestModel;

/// <summary>A condition that is watched on the board.</summary>
public abstract partial class ClientQuestCondition
{
    /// <summary>The events that may add to the progress.</summary>
    public virtual IEnumerable<string> EventKeys => [];

    /// <summary>How much an event adds to the progress.</summary>
    public virtual int CheckCondition(FunctionContext context) => 0;

    /// <summary>What it asks for; empty without a text of its kind.</summary>
    public virtual string GetText(int valueMax) => ClientTextInfo.GetTextFormatByType(GetType(), GetTextArguments(valueMax));

    protected virtual object[] GetTextArguments(int valueMax) => [];
}
