/*
 * Builds a window with one button per rank level and a column of commands. The buttons send debug
 * requests through Sender, raise signals in Rexes, or call AdsManager.
 */
namespace Tavrik;

/// <summary>Commands for developers, for example to change the rank or to get a hotpot. Other players don't have this window.</summary>
public sealed class DebugWindowComponent() : PopUpWindowComponent(WindowLayers.Dialog)
{
    const string ScreenAd = "ViewAdInterstitial";
    const int LowestRank = 501;

    protected override SceneObject BuildWindow()
    {
        var ranks = Grid(6, 8);
        // Without a battle configuration the limit is 0, so the grid stays empty and the other
        // commands still appear.
        for (var level = 1; level <= (BattleConfig.Default?.RankConfigs.Count ?? 0); level++)
        {
            // The lambda needs its own copy. A for loop shares one variable between all its
            // lambdas, so each button would otherwise send the value after the last level.
            var rankLevel = level;
            ranks.With(Button($"{level}", () => SetRank(rankLevel), Skin.Quiet, 58, 46));
        }
        return Window(new() { Title = "Developer", Spacing = 8, Closes = true }, ranks,
            Command("Add a hotpot", DebugAddSlot), Command("Add a battle notice", DebugAddBattleNotify),
            Command("Edit a defence", DebugEditLevel), Command("Start again", DebugReboot),
            Command("Load a full-screen ad", DebugLoadScreenAd), Command("Show it", DebugShowScreenAd), Make<VuzDebugComponent>());

        static Button Command(string text, Action action) => Button(text, action, Skin.Info, 380, 48);
    }

    static void SetRank(int level)
    {
        // Levels count from 1 but the list from 0. If there is no entry for the level, nothing is
        // sent.
        if (BattleConfig.Default?.RankConfigs.GetListItemSafe(level - 1) is not { } config) return;
        // Level 1 sends 501. Higher levels send one more than their configured rank, so 1000
        // becomes 1001.
        Sender.SendDebugSetCurrency(new() { Type = CurrencyTypes.Rank, Value = level == 1 ? LowestRank : config.Rank + 1 });
    }

    static void DebugAddSlot() => Sender.SendDebugAddHotpot(new()
    {
        Hotpot = HotpotInfo.GetRandomHotpotKeyNoWeight(RandomHelper.Unseeded)!, Duration = 3600,
    });

    static void DebugAddBattleNotify() => Sender.SendDebugAddBattleNotify(new()
    {
        Notify = new()
        {
            BattleType = BattleNotifyTypes.Defend, GoldMod = 1000, Replay = new() { PlayerId = 25, PlayerName = "Test" },
        },
    });

    static void DebugEditLevel()
    {
        GamePlays.SetupDefenseSetup();
        Rexes.SubPageShowing.Value = false;
        Rexes.CloseDoorToGameScene.Invoke();
    }

    static void DebugReboot() => Rexes.ForceReboot.Invoke();
    static void DebugLoadScreenAd() => AdsManager.LoadInterstitial(ScreenAd);
    static void DebugShowScreenAd() => AdsManager.ShowInterstitial(ScreenAd, null, null);
}
