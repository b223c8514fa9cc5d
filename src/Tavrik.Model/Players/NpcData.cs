/*
 * Describes a computer opponent much like a player, with a level, a rank and profile statistics.
 */
namespace Tavrik.Model;

/// <summary>A computer opponent.</summary>
[Record("c075eb5c-ad64-478a-9a28-a006e0ce35e7")]
public partial class NpcData
{
    public long Id;
    public string PlayerName;
    public int CharacterLevel;
    public int BattleRank;
    public int AverageDefendTowerCount;
    public PlayerBriefInfo Brief;
}
