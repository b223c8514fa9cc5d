namespace Tavrik.Model;

/// <summary>The number of games that a pet has won and lost, on each side.</summary>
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
