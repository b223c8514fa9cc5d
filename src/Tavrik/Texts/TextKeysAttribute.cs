namespace Tavrik.Data;

/// <summary>
/// Defines texts. Their names are separated by blanks. A text with placeholders also has their number: <c>RankLevel(1)</c>.
/// For each text, the source generator adds its key (<c>Key_RankLevel</c>), the text itself (<c>RankLevel</c>) and its
/// record (<c>GetRankLevel</c>) to the class. <c>ValueCounts</c> contains the numbers of placeholders.
/// </summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
sealed class TextKeysAttribute(string names) : Attribute
{
    public string Names { get; } = names;
}
