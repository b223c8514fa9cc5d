/*
 * Holds one battle between two fixed player slots, A and B, while DefendSide says which slot
 * defends; the other attacks. Methods that take a player id find the slot through SideOf, and
 * those named after a role use DefendsA, so a change of DefendSide swaps the roles without moving
 * data between slots. Stars and scores are converted by BattleConfig, with this island's Score as
 * the full score.
 */
namespace Tavrik.Model;

/// <summary>An island that two players fight for.</summary>
[Record("e6361392-604a-4de0-b78a-17e89d5a568d")]
public partial class ResourceIslandBattleData
{
    public string Id;
    public int RewardIndex;
    [Key<ResourceIslandRewardItem>] public string RewardKey;
    public int BattleRound;
    /// <summary>
    /// A new record has A as the defender, because FactionA is the enum's zero value.
    /// </summary>
    public ABFactionSide DefendSide;
    public DateTime AttackEndTime;
    public DateTime DefendEndTime;
    public DateTime ClaimEndTime;
    public string Level;
    public int TowerCount;
    public int TowerIncrement;
    public int Score;
    public long PlayerIdA;
    public string PlayerLocationA;
    public PlayerBattleSetupInfo PlayerSetupA;
    public long PlayerIdB;
    public string PlayerLocationB;
    public PlayerBattleSetupInfo PlayerSetupB;
    public int DataVersion;

    bool DefendsA => DefendSide == ABFactionSide.FactionA;

    public long GetAttackerId() => DefendsA ? PlayerIdB : PlayerIdA;
    public long GetDefenderId() => DefendsA ? PlayerIdA : PlayerIdB;
    public PlayerBattleSetupInfo? GetAttackerSetup() => DefendsA ? PlayerSetupB : PlayerSetupA;
    public PlayerBattleSetupInfo? GetDefenderSetup() => DefendsA ? PlayerSetupA : PlayerSetupB;

    /// <summary>
    /// Returns 0 for a player who isn't in this battle, and also when the other slot has no id yet,
    /// so 0 doesn't tell the two cases apart.
    /// </summary>
    public long GetOpponentId(long playerId) => SideOf(playerId) switch
    {
        ABFactionSide.FactionA => PlayerIdB,
        ABFactionSide.FactionB => PlayerIdA,
        _ => 0,
    };

    public PlayerBattleSetupInfo? GetPlayerSetup(long playerId) => SideOf(playerId) switch
    {
        ABFactionSide.FactionA => PlayerSetupA,
        ABFactionSide.FactionB => PlayerSetupB,
        _ => null,
    };

    /// <summary>Returns the island's place on a player's map.</summary>
    public string? GetPlayerLocation(long playerId) => SideOf(playerId) switch
    {
        ABFactionSide.FactionA => PlayerLocationA,
        ABFactionSide.FactionB => PlayerLocationB,
        _ => null,
    };

    /// <summary>
    /// False for an empty location as well as for a player outside the battle, since
    /// GetPlayerLocation returns null for the latter.
    /// </summary>
    public bool GetIsPlayerLocationDefined(long playerId) => !string.IsNullOrEmpty(GetPlayerLocation(playerId));

    /// <summary>
    /// Changes only the slot of the given player, as each player has an own location for the same
    /// island. Returns false and changes nothing if the player is in neither slot.
    /// </summary>
    public bool SetPlayerLocation(long playerId, string location)
    {
        var side = SideOf(playerId);
        if (side == ABFactionSide.FactionA) PlayerLocationA = location;
        if (side == ABFactionSide.FactionB) PlayerLocationB = location;
        return side != null;
    }

    public bool SetDefendSide(long playerId)
    {
        // With PlayerIdA 7 and PlayerIdB 9, the id 9 gives FactionB, so GetDefenderId returns 9
        // and GetAttackerId 7. For the id 5 the side is null, the old defender stays and the
        // result is false.
        var side = SideOf(playerId);
        DefendSide = side ?? DefendSide;
        return side != null;
    }

    /// <summary>
    /// Writes into the setup of the current defender, so SetDefendSide must come first if the roles
    /// are to change. Without a setup the call does nothing.
    /// </summary>
    public void SetDefendCardDeck(CardProfession profession, IEnumerable<PlayerPetItem> cards)
    {
        if (GetDefenderSetup() is not { } setup) return;
        setup.Profession = profession;
        // Reads the sequence at once, so later additions to the caller's list don't reach the
        // setup.
        setup.Cards = [.. cards];
    }

    /// <summary>Returns the number of stars for a score. Each star requires more than its share of the full score.</summary>
    public int GetScoreStar(int score) => BattleConfig.Default?.GetScoreStar(score, Score) ?? 0;

    public int GetNewBattleStar(int score) => GetScoreStar(score);

    /// <summary>Returns the score that must be exceeded for a star.</summary>
    public int GetScoreByScoreStar(int star) => BattleConfig.Default?.GetScoreByScoreStar(star, Score) ?? 0;

    /// <summary>
    /// Slot A is compared first and wins if both slots hold the same id. Null means that the player
    /// isn't part of the battle, and the callers turn it into 0, null or false.
    /// </summary>
    ABFactionSide? SideOf(long playerId) =>
        playerId == PlayerIdA ? ABFactionSide.FactionA : playerId == PlayerIdB ? ABFactionSide.FactionB : null;

    bool IsAttacker(long playerId) => playerId == GetAttackerId();
    bool IsDefender(long playerId) => playerId == GetDefenderId();
}

/// <summary>One of the two players who fight for an island.</summary>
[Record("a79941bb-4034-48a1-b947-7f87eaae809b")]
public enum ABFactionSide
{
    FactionA, FactionB,
}
