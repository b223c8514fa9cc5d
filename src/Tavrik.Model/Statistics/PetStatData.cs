namespace Tavrik.Model;

/// <summary>How often a pet won and lost.</summary>
[Record("7c233716-1238-45a3-8ed5-404e0f829c4a")]
public partial class PetStatData
{
    public string Id;
    [Key<PetInfo>] public string Pet;
    public int Level;
    public long PlayerWinCount;
    public long PlayerLoseCount;
    public long DefenderWinCount;
    public long DefenderLoseCount;
}
