namespace Tavrik.Data;

/// <summary>
/// Names texts, separated by blanks; one that takes values says how many: <c>RankLevel(1)</c>. The generator adds to the class, for each
/// of them, its key (<c>Key_RankLevel</c>), the text itself (<c>RankLevel</c>) and its record (<c>GetRankLevel</c>), and
/// <c>ValueCounts</c> for all.
/// </summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
sealed class TextKeysAttribute(string names) : Attribute
{
    public string Names { get; } = names;
}
