/*
 * Checks which losses the news about defended attacks reports after the player was away. Attack
 * adds entries to the battle log in the data cache, and ReadNews sets the held defences, opens the
 * window and reads its lines with numbers. The attacks of one test build on each other, because
 * what was reported once must be missing from the next news.
 */
using Halvex.Vuz.Mapping;
using Stage;
using Tavrik.ClientModel;
using Tavrik.Model;
using Tavrik.Samples;

namespace Tavrik.Tests.Home;

public class DefenceNewsTests : StageTest
{
    public DefenceNewsTests()
    {
        Content.LoadWorld();
        SamplePlayers.Load("new");
        SceneWindows.Make();
    }

    /// <summary>A defence that has held must not hide another one that was broken, and no loss is reported twice.</summary>
    [Fact]
    public void EachLossIsReportedOnce()
    {
        Attack(1, gold: -508, ring: -10);
        Attack(2);
        Attack(3, gold: -20);
        Assert.Equal(["1 attack held off", "2 attackers got in", "+5", "-528", "-10"], ReadNews(held: 1, diamonds: 5));
        Attack(4);
        Assert.Equal(["1 attack held off"], ReadNews(held: 1));
        Attack(5, gold: -7);
        Assert.Equal(["1 attacker got in", "-7"], ReadNews(held: 0));
    }

    [Fact]
    public void LossesAreAlsoReportedAfterTheClockWasAhead()
    {
        // The mark of the last report lies a year ahead of the attack, yet the loss must be shown.
        Rexes.LocalReportedAttack.Value = TavrikClientGlobal.DataCache.Now.AddYears(1).Ticks;
        Attack(1, gold: -7);
        Assert.Equal(["1 attacker got in", "-7"], ReadNews(held: 0));
    }

    /// <summary>
    /// Only lost gold makes the attacker the winner, so Attack(2) is a held defence. The losses of
    /// hours 1 and 3 add up: 508 + 20 = 528.
    /// </summary>
    static void Attack(int hour, int gold = 0, int ring = 0) => TavrikClientGlobal.DataCache.AddBattleNotify(new()
    {
        BattleType = BattleNotifyTypes.Defend, AttackerWin = gold < 0, GoldMod = gold, RingMod = ring,
        Time = TavrikClientGlobal.DataCache.Now.Date.AddDays(-1).AddHours(hour),
    });

    /// <summary>
    /// The number of held attacks comes from this argument, not from the calls of Attack. Labels
    /// without a digit, such as headings, are left out.
    /// </summary>
    string[] ReadNews(int held, int diamonds = 0)
    {
        Rexes.PerfectProtect.Value = new() { LevelCount = held, DiamondWinned = diamonds };
        VuzMapper.Global.Handle(new PerfectProtectVo());
        return [.. Theatre.FindAll<Label>().Select(static label => label.Text).Where(static text => text.Any(char.IsAsciiDigit))];
    }
}
