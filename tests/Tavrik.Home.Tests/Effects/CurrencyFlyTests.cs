/*
 * Checks the icons that fly from a source to their targets: how long a flight is reported to take,
 * which sounds are played, and that no icon objects are left behind. The test class provides
 * itself as the IHotpotTarget and records the slots where hotpots arrive.
 */
using System.Numerics;
using Halvex.Vuz.Mapping;
using Stage;
using Tavrik.Model;
using static Stage.Widgets;

namespace Tavrik.Tests.Effects;

public class CurrencyFlyTests : StageTest, IHotpotTarget
{
    readonly CurrencyFlyEffectComponent _flights;
    readonly SceneObject _source;
    readonly List<string> _sounds = [];
    readonly List<int> _slots = [];

    public CurrencyFlyTests()
    {
        _flights = Make<CurrencyFlyEffectComponent>();
        _source = Box(10, 10);
        _flights.GoldTarget = _flights.DiamondTarget = _flights.RingTarget = Box(10, 10);
        Rexes.PlaySound.AddActionListener(_sounds.Add);
        VuzMapper.Global.Provide<IHotpotTarget>(this);
    }

    void IHotpotTarget.HotpotFadeIn(int slot, Vector3 from, float delay) => _slots.Add(slot);

    [Theory]
    [InlineData(-5, 0)]
    [InlineData(5, 1)]
    [InlineData(25, 2)]
    [InlineData(1000, 30)]
    public void AnIconStandsForTenCoins(int gold, int icons)
    {
        // Ten coins make an icon, with at least one for a positive amount and at most 30. Each
        // adds 0.05 to the start time, so 25 coins give two icons and 1 + 0.1 = 1.1.
        Assert.Equal(1 + 0.05f * icons, _flights.StartGoldFly(gold, _source, 1), 0.001f);
        Theatre.Step(300);
        Assert.Equal(icons, _sounds.Count(sound => sound == "Currency_Gold"));
        Assert.Equal(0, _flights.Object.Children.Count);
    }

    [Fact]
    public void ARewardFliesOneAfterTheOther()
    {
        Assert.Equal(1.15f, _flights.StartRewardFly(new() { Gold = 100, Diamond = 5 }, _source), 0.001f);
        Assert.Equal(["CurrencyFlyStart"], _sounds);
        // An empty reward returns the start time unchanged.
        Assert.Equal(3, _flights.StartRewardFly(new(), _source, 3));
    }

    [Fact]
    public void EachOfTwoEqualHotpotsFliesToItsOwnPlace()
    {
        Content.LoadWorld();
        HotpotSlotItem Hotpot(string key, int rank = 0) => new() { Hotpot = key, State = HotpotSlotStates.HasHotpot, Rank = rank };
        TavrikClientGlobal.DataCache.SetData(new()
        {
            HotpotSlots = [Hotpot("gold", 2), Hotpot("ring", 3), Hotpot("gold", 4), Hotpot("ring", 4)],
        });

        _flights.StartRewardFly(new() { Hotpots = [Hotpot("gold"), Hotpot("gold"), Hotpot("gold"), Hotpot("ring", 4)] }, _source);

        // The third gold hotpot finds no free slot and is skipped. The ring of rank 4 goes to slot
        // 3, not to slot 1, which holds rank 3.
        Assert.Equal([0, 2, 3], _slots);
    }

    [Fact]
    public void NothingLandsOnceTheIconIsGone()
    {
        _flights.StartGoldFly(100, _source, 0);
        // After 40 steps the icons are still in the air.
        Theatre.Step(40);
        _flights.GoldTarget!.Object.Destroy();
        Theatre.Step(200);
        Assert.Empty(_sounds);
        Assert.Equal(0, _flights.Object.Children.Count);
    }
}
