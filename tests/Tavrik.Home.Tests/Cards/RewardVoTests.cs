/*
 * Checks how RewardVoHelper turns a RewardInfo into entries for display, both as a full list and
 * as one entry that represents the whole. The constructor puts a player into the global cache,
 * whose amounts already include the reward. Describe flattens an entry to "name before+received",
 * so that order and numbers are compared together.
 */
using Halvex.Tests;
using Tavrik.Helpers;
using Tavrik.Model;

namespace Tavrik.Tests.Cards;

/// <summary>Tests the parts into which rewards are split for display. The player has already received these rewards.</summary>
public class RewardVoTests : StaticStateTest
{
    public RewardVoTests()
    {
        Content.LoadWorld();
        TavrikClientGlobal.DataCache.SetData(new()
        {
            Id = 1, Gold = 350, Diamond = 12, Experience = 10,
            Pets = [new() { Pet = "Pet_Duck", CardNum = 5, Version = 1 }],
        });
    }

    [Fact]
    public void ARewardComesInOrderWithWhatThePlayerHadBefore()
    {
        var reward = new RewardInfo
        {
            Gold = 50, Diamond = 2, Experience = 30,
            Hotpots = [new() { Hotpot = "Hotpot_Gold_N" }, new() { Hotpot = "gone" }],
            Cards = [new() { PetCard = "Pet_Owl", Count = 1 }, new() { PetCard = "gone", Count = 1 },
                new() { PetCard = "Pet_Duck", Count = 3 }],
        };

        // The amount before is the cached one minus the reward: 350 - 50 = 300 gold, 5 - 3 = 2
        // ducks. Experience would give 10 - 30 = -20, so the cached 10 is expected instead. The
        // duck precedes the owl although the reward lists it last.
        var shown = RewardVoHelper.CreateRewardVos(reward);

        // The player has just reached a new level, so they have less experience than they received. Unknown pets and hotpots are left out.
        Assert.Equal(["Gold 300+50", "Diamond 10+2", "Experience 10+30", "HotpotInfo 1+1", "Pet_Duck 2+3", "Pet_Owl 0+1"],
            shown.Select(Describe));
        Assert.Empty(RewardVoHelper.CreateRewardVos(new RewardInfo()));
    }

    [Fact]
    public void TheMostPreciousPartStandsForTheWhole()
    {
        RewardInfo money = new() { Gold = 50, Diamond = 2, Vitality = 9 };
        RewardInfo pot = new() { Diamond = 2, Hotpots = [new() { Hotpot = "Hotpot_Ring_R" }] };
        RewardInfo cards = new() { Hotpots = pot.Hotpots, Cards = [new() { PetCard = "Pet_Duck" }] };

        // Cards win over hotpots, hotpots over diamonds, and diamonds over gold.
        Assert.Equal(["Diamond 0+0", "HotpotInfo 1+1", "Pet_Duck 0+0"],
            new[] { money, pot, cards }.Select(reward => Describe(RewardVoHelper.CreateRewardVoOne(reward)!)));
        Assert.Null(RewardVoHelper.CreateRewardVoOne(new() { Vitality = 9 }));
    }

    static string Describe(RewardVo vo) => $"{(vo.Data is CardInstance card ? card.PetCard : vo.Data)} {vo.TotalCount}+{vo.Count}"
        .Replace(typeof(HotpotInfo).FullName!, nameof(HotpotInfo));
}
