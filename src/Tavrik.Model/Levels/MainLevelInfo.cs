namespace Tavrik.Model;

/// <summary>The additional settings of a level of the main line.</summary>
[Record("9df0b9b3-70ff-459f-8900-af9e93b66c22")]
public partial class MainLevelInfo
{
    public string Tutorial;
}

/// <summary>Marks a level as a side level, which quests lead to.</summary>
[Record("46e31202-3afa-42e9-8677-892d677c611e")]
public partial class SideLevelInfo;
