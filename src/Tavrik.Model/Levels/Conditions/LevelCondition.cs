/*
 * Reduces each condition to two numbers, which subclasses read from the player's data: the current
 * value and the required one. TestCondition and GetRate only compare these. Texts are found by the
 * runtime type, and a subclass overrides GetTextArguments to fill in more than the required value.
 */
namespace Tavrik.Model;

/// <summary>A condition that depends on the player's data, with its progress.</summary>
public abstract partial class LevelCondition
{
    public bool TestCondition(GameDataCache cache) => GetNumCurrent(cache) >= GetNumRequired(cache);

    public abstract int GetNumRequired(GameDataCache cache);
    public abstract int GetNumCurrent(GameDataCache cache);

    /// <summary>Returns the player's progress, from 0 to 1.</summary>
    public float GetRate(GameDataCache cache)
    {
        // At least 1, so that a requirement of 0 doesn't divide by zero. A current value of 3 with
        // 4 required gives 0.75, and 9 gives 1.
        var required = Math.Max(1, GetNumRequired(cache));
        return (float)Math.Clamp(GetNumCurrent(cache), 0, required) / required;
    }

    public string GetTextDescription(string valueRequired)
    {
        var text = ClientTextInfo.GetTextInfoByType(GetType());
        return string.IsNullOrEmpty(text?.Description) ? "" : text.GetDescriptionFormat(GetTextArguments(valueRequired));
    }

    public string GetTextBrief() => ClientTextInfo.GetTextInfoByType(GetType())?.Brief ?? "";

    protected virtual object[] GetTextArguments(string valueRequired) => [valueRequired];
}

/// <summary>A condition that is always met.</summary>
[Record("659f1036-7c20-484e-925d-90b86d389de0")]
public partial class LvCondition_Empty : LevelCondition
{
    public override int GetNumRequired(GameDataCache cache) => 1;
    public override int GetNumCurrent(GameDataCache cache) => 1;
}
