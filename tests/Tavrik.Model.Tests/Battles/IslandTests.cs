/*
 * Checks the rules of a contested island at chosen moments around one fixed noon: which period is
 * running, who may act in it, how far it has advanced and how many stars a score earns. The tests
 * share one island that they only read, and pass the time in, so the real clock plays no part.
 * Tests that depend on settings load them before asking the island.
 */
using Halvex;
using Tavrik.Model;

namespace Tavrik.Tests.Battles;

public class IslandTests : ModelTest
{
    static readonly DateTime _noon = new(2030, 1, 1, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// Faction A defends, so player 1 is the defender and player 2 the attacker. The attack ends at
    /// 12:00, the defence at 13:00 and the claim at 14:00.
    /// </summary>
    static readonly ResourceIslandBattleData _island = new()
    {
        PlayerIdA = 1, PlayerIdB = 2, DefendSide = ABFactionSide.FactionA, Score = 1000,
        AttackEndTime = _noon, DefendEndTime = _noon.AddHours(1), ClaimEndTime = _noon.AddHours(2),
    };

    /// <summary>
    /// The last millisecond of a period still belongs to it: 3600,000 is defence and 3600,001 is
    /// claim. The time for defence also counts as not yet up while the attack runs, so both are
    /// true at 0.
    /// </summary>
    [Theory]
    [InlineData(0, true, true, false)]
    [InlineData(1, false, true, false)]
    [InlineData(3600_000, false, true, false)]
    [InlineData(3600_001, false, false, true)]
    [InlineData(7200_000, false, false, true)]
    [InlineData(7200_001, false, false, false)]
    public void EachPeriodLastsUpToItsEnd(int millisecondsAfterNoon, bool attack, bool defend, bool claim)
    {
        var now = _noon.AddMilliseconds(millisecondsAfterNoon);
        Assert.Equal((attack, defend, claim), (!_island.GetAttackTimeIsUp(now), !_island.GetDefendTimeIsUp(now),
            _island.GetDefendTimeIsUp(now) && !_island.GetClaimTimeIsUp(now)));
    }

    [Fact]
    public void OnlyTheAttackerChallengesAndOnlyTheDefenderClaims()
    {
        // 11:55 lies within the attack and 13:05, used further down, within the time for the
        // claim. Player 3 is on neither side, so he may not challenge and his opponent is 0.
        var before = new RemoteDateTime(_noon.AddMinutes(-5));
        Assert.Equal((true, false, false),
            (_island.CanChallenge(2, before), _island.CanChallenge(1, before), _island.CanChallenge(3, before)));
        Assert.Equal((false, true), (_island.GetIsDefending(2, before), _island.GetIsDefending(1, before)));

        var after = new RemoteDateTime(_noon.AddMinutes(65));
        Assert.Equal((false, true), (_island.CanClaim(2, after), _island.CanClaim(1, after)));
        Assert.Equal((2, 1, 0), (_island.GetOpponentId(1), _island.GetOpponentId(2), _island.GetOpponentId(3)));
    }

    [Theory]
    [InlineData(-30, 0.4f, -0.5f, 1 / 6f)]
    [InlineData(0, 1f, 0f, 1 / 3f)]
    [InlineData(60, 2.2f, 1f, 2 / 3f)]
    public void PeriodsFillUpAndRunOver(int minutesAfterNoon, float attack, float defend, float claim)
    {
        // The attack lasts 50 minutes and the defence 60. The time for the claim lasts 180 minutes, because it includes the defence.
        Load(("islands", new ResourceIslandConfig { DefendTimeSpanM = 60, AttackRestM = 10, ClaimTimeSpanH = 2 }));
        // Progress is the time since the start divided by the length, with no limit at 0 or 1. At
        // 11:30 the attack, begun at 11:10, is at 20 / 50 = 0.4 and the defence at -30 / 60 =
        // -0.5. The claim is counted back 180 minutes from 14:00 to 11:00, which gives 30 / 180.
        var clock = new RemoteDateTime(_noon.AddMinutes(minutesAfterNoon));
        Assert.Equal(attack, _island.GetAttackRestTimeProgress(clock), 1e-5f);
        Assert.Equal(defend, _island.GetDefendRestTimeProgress(clock), 1e-5f);
        Assert.Equal(claim, _island.GetClaimRestTimeProgress(clock), 1e-5f);
    }

    [Theory]
    [InlineData(300, 0)]
    [InlineData(301, 1)]
    [InlineData(551, 2)]
    [InlineData(1000, 2)]
    [InlineData(1001, 3)]
    public void StarNeedsMoreThanItsThreshold(int score, int stars)
    {
        // With the island's score of 1000 the thresholds are 300, 550 and 1000. Reaching one
        // exactly does not earn its star, and a fourth star has no threshold, so 0 is returned.
        Load(("battle", new BattleConfig
        {
            Star1Config = new() { ScoreRate = 0.3f }, Star2Config = new() { ScoreRate = 0.55f },
            Star3Config = new() { ScoreRate = 1 },
        }));
        Assert.Equal(stars, _island.GetScoreStar(score));
        Assert.Equal((550, 0), (_island.GetScoreByScoreStar(2), _island.GetScoreByScoreStar(4)));
    }
}
