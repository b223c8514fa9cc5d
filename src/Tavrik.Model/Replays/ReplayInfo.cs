namespace Tavrik.Model;

/// <summary>A recorded game: its seed and every action.</summary>
[Record("153c9cdf-59ec-4012-a345-6a81151cc653")]
public partial class ReplayInfo
{
    [Key<LevelBasicInfo>] public string Level;
    public int Seed;
    public int Version;
    public List<ReplayStep> Steps = [];
    public bool ExInfoEnabled;
}

/// <summary>An action and its cell.</summary>
[Record("824711cf-fb27-47df-a4ac-bd053f410460")]
public partial class ReplayStep
{
    public byte Action;
    public byte U;
    public byte V;
    public List<ReplayExInfo> ExInfos = [];
}

/// <summary>A detail of the action that a replay must reproduce.</summary>
[Record("3fff81da-e3fe-41a4-9d1f-ad123b29d1dd")]
public partial class ReplayExInfo
{
    public string Name;
    public byte U;
    public byte V;
    public int Value;
    public string Message;
}
