/*
 * Puts together the window manager of the main screen: the common windows, then those for the map,
 * shop, guild and other pages, and last the debug window in developer mode. The mode is read when
 * Make runs, so switching it later doesn't change a manager that exists already.
 */
using static Stage.Widgets;

namespace Tavrik;

/// <summary>The windows of the main screen. Add new windows here, or to <see cref="CommonWindows"/> if games need them, too.</summary>
static class MainWindows
{
    public static WindowManagerComponent Make()
    {
        var windows = MakePlayersWindows();
        // Add returns the manager, so both branches give one. Without developer mode the debug
        // window isn't even created.
        return DeveloperMode.IsOn ? windows.Add(Make<DebugWindowComponent>()) : windows;
    }

    static WindowManagerComponent MakePlayersWindows() => CommonWindows.Make().Add(
        Make<MainLevelConditionDialog>(),
        Make<GameBeginWindowComponent>(),
        Make<ActivityStartDialog>(),
        Make<SiteDialog>(),
        Make<SiteChestPreviewDialog>(),
        Make<QuestDetailDialog>(),
        Make<StrengthenComponent>(),
        Make<CharacterAbilityDialog>(),
        Make<CharacterAbilityDetailDialog>(),
        Make<DailyTaskWindow>(),
        Make<ShopChestDialog>(),
        Make<BuyingWindowComponent>(),
        Make<PlayerInfoWindow>(),
        Make<ResourceIslandWindowComponent>(),
        Make<BattleDetalWindowComponent>(),
        Make<ChallengeCatWindowComponent>(),
        Make<ChallengeTipsWindowComponent>(),
        Make<ProtectCatWindowComponent>(),
        Make<PerfectProtectDialog>(),
        Make<GuildDetailDialog>(),
        Make<GuildAdventureRankDialog>(),
        Make<CreateEditGuildDialog>(),
        Make<ChangeGuildTitleDialog>());
}
