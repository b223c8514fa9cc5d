/*
 * The player publishes its data to a tree, where listeners follow single paths, and also raises
 * events and queues notifications. Raw values are under GameData, and values derived from them,
 * such as shares of a limit, are under GameDataComputed. The constructor connects the tree before
 * any data is set, so the login itself is published and can be heard.
 */
using Halvex.Vuz.VirtualDom;
using Tavrik.Model;

namespace Tavrik.Tests.Players;

/// <summary>Tests that changes reach the tree and all listeners.</summary>
public class PublishingTests : CacheTest
{
    readonly VuzTree _tree = new();

    public PublishingTests() => Player.SetVuz(_tree);

    [Fact]
    public void TreeFollowsTheData()
    {
        var heard = new List<string>();
        _tree.AddDataListener<int>("GameData.Gold", gold => heard.Add($"gold {gold}"));
        _tree.AddDataListener<float>("GameDataComputed.GoldValueRate", rate => heard.Add($"rate {rate}"));
        _tree.AddDataListener<HotpotSlotItem>("GameData.HotpotSlots.[1]", slot => heard.Add($"slot {slot.Hotpot}"));

        Player.SetData(Beginner);
        Assert.Equal(["rate 0.083333336", "gold 250", "rate 0.083333336"], heard);
        heard.Clear();
        Player.UpdateCurrency(CurrencyTypes.Gold, 3000);
        Player.UpdateHotpotSlot(1, new() { Hotpot = "soup" });
        Player.UpdateCharacterLevel(6);
        // The limit is 3000 gold at level 3 and 6000 at level 6. The new level therefore halves
        // the rate, although the gold stays the same.
        Assert.Equal(["gold 3000", "rate 1", "slot soup", "rate 0.5"], heard);
        Assert.Equal((6000, "soup"), (_tree.GetData("GameDataComputed.MaxGold"), _tree.GetData("GameData.HotpotSlots.[1].Hotpot")));
    }

    [Fact]
    public void TutorialEndsWithItsLastLevel()
    {
        var heard = new List<bool>();
        Player.SetData(Beginner);
        // The listener is added after the login, so it hears only the two changes below.
        _tree.AddDataListener<bool>("GameDataComputed.HasTutorialLevel", heard.Add);
        Player.AddLevel("level1", notify: true);
        Player.UpdateLevelState("level1", 3, 100);
        Assert.Equal([true, false], heard);
    }

    /// <summary>
    /// 100 of the 400 points for the next level are 0.25. At level 10 the requirement is 0, and a
    /// plain division would give NaN or infinity instead of 0 and 1.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 0f)]
    [InlineData(3, 100, 0.25f)]
    [InlineData(10, 0, 0f)] // the highest level requires no more experience
    [InlineData(10, 5, 1f)]
    public void ExperienceIsAShareOfTheNextLevel(int level, int experience, float rate)
    {
        Player.SetData(new GameData { CharacterLevel = level, Experience = experience });
        Assert.Equal(rate, _tree.GetData("GameDataComputed.ExperienceValueRate"));
    }

    [Fact]
    public void FailingListenerStopsNobodyElse()
    {
        var heard = new List<string>();
        _tree.AddDataListener<string>("GameData.PlayerName", _ => throw new InvalidOperationException("path"));
        Player.PlayerNameUpdated.AddListener(_ => throw new InvalidOperationException("event"));
        Player.PlayerNameUpdated.AddListener(name => heard.Add(name.Name));
        Device.Entries.Clear();
        Player.SetData(Beginner);
        Player.UpdatePlayerName("Jo", "J1", false);

        Assert.Equal(["Jo"], heard);
        Assert.Equal("PlayerNameUpdateNotify{Name=\"Jo\", PubId=\"J1\"}", Told());
        // The first error comes from the login. The update then raises the event before it
        // publishes to the tree, and each failure is logged without stopping the other listeners,
        // the notification or the remaining paths.
        Assert.Equal(["path", "event", "path"], Device.Errors);
        Assert.Equal((3, "Jo"), (_tree.GetData("GameData.CharacterLevel"), _tree.GetData("GameData.PlayerName")));
    }
}
