/*
 * Fills the tabbed lists of the home page and decides which one is visible. ListenToLists connects
 * each tab's toggle to Choose, which remembers the tab with its show method and runs that method;
 * a repeated login runs the remembered method again. A show method hands data from DataCache to
 * its view and has HomeLists.Show bring the view to the front. The television and mail lists also
 * send requests to the server.
 */
using Tavrik;

namespace TavrikScripts.GuiComponent;

// The lists at the end of the home page. Only one is shown at a time.
partial class Gui_PageHomeMediator
{
    /// <summary>
    /// The tab chosen last, or null before the first choice. Notifications and late replies compare
    /// with it, so they don't put their list in front of another one.
    /// </summary>
    Toggle? _currentSelect;
    Action<HomeLists>? _showCurrent;

    void ListenToLists(Gui_PageHomeBehavior page)
    {
        var lists = page.Lists;
        lists.SeasonBtn.Changed += isOn => Choose(isOn, lists.SeasonBtn, ShowPage_Season);
        lists.BattleStateBtn.Changed += isOn => Choose(isOn, lists.BattleStateBtn, ShowPage_BattleHistory);
        lists.TVBattleStateBtn.Changed += isOn => Choose(isOn, lists.TVBattleStateBtn, ShowPage_TVReplay);
        lists.MailButton.Changed += isOn => Choose(isOn, lists.MailButton, ShowPage_Mail);
        Listeners += DataCache.SeasonDataUpdated.AsVuzListener().Subscribe(_ =>
            lists.SeasonStates.PerformDisplay(DataCache.Data?.SeasonData));
        Listeners += DataCache.BattleNotifyAdded.AsVuzListener().Subscribe(_ =>
        {
            // If another tab is open, nothing has to be done, because ShowPage_BattleHistory reads
            // the battles anew when its tab is chosen.
            if (_currentSelect == lists.BattleStateBtn) ShowPage_BattleHistory(lists);
        });
        // The entries belong to the data that the login has replaced.
        Listeners += Rexes.GameLoggedInAgain.AddActionListener(() => _showCurrent?.Invoke(lists));
        Listeners += Rexes.GuiTweenToSeasonActivity.AddActionListener(() =>
        {
            lists.SeasonBtn.IsOn = true;
            GoToOpenLevel(lists);
        });
        Listeners += Rexes.GameLoginSuccessful.AsVuzListener().Subscribe(isLoggedIn =>
        {
            if (isLoggedIn) lists.SeasonStates.AddStartedAction(() => GoToOpenLevel(lists));
        });
        QueuedAction.Do(() =>
        {
            // The page may be gone by the time the queued action runs.
            if (!lists.Exists()) return;
            lists.SeasonBtn.IsOn = true;
            GoToOpenLevel(lists);
        });

        void Choose(bool isOn, Toggle tab, Action<HomeLists> show)
        {
            // Toggles also report being switched off. On a change from Season to Mail, only the
            // call for Mail with isOn set gets past this line.
            if (!isOn || _currentSelect == tab) return;
            (_currentSelect, _showCurrent) = (tab, show);
            // Both fields must be set before this call, because ShowTVReplays returns at once
            // unless its tab is the current one.
            show(lists);
        }
    }

    /// <summary>Shows the season levels with the player's next reward.</summary>
    static void GoToOpenLevel(HomeLists lists)
    {
        // The lower of the two levels counts: with 7 and 4 claimed, the list goes to 4, so rewards
        // still open on the slower side stay in view.
        if (DataCache.Data?.SeasonData is { } season)
            lists.SeasonStates.GotoLevel(Math.Min(season.ClaimedLevel, season.ClaimedLevelEx));
    }

    static void ShowPage_Season(HomeLists lists)
    {
        lists.Show(lists.SeasonStates, isEmpty: false);
        lists.SeasonStates.PerformDisplay(DataCache.Data?.SeasonData);
    }

    static void ShowPage_BattleHistory(HomeLists lists)
    {
        var battles = DataCache.GetBattleNotifyItemsList();
        lists.BattleStates.PerformDisplay(battles);
        lists.Show(lists.BattleStates, isEmpty: battles.Count == 0);
    }

    /// <summary>
    /// Shows battles between other players. Asks the server for new ones if there are none, or if it is time for a refresh.
    /// </summary>
    void ShowPage_TVReplay(HomeLists lists)
    {
        // The stored battles appear at once, and a reply only replaces them. At most one request
        // is sent, and an empty store is checked before the refresh time.
        ShowTVReplays(lists);
        if (DataCache.TVReplays.Count == 0) Sender.SendGetTVReplays(new()).OnResult(_ => ShowTVReplays(lists));
        else if (DataCache.Now >= DataCache.NextTVReplayRefreshTime)
            Sender.SendGetNewTVReplays(new()).OnResult(_ => ShowTVReplays(lists));
    }

    void ShowTVReplays(HomeLists lists)
    {
        // A reply can arrive after the page is gone or another tab was chosen.
        if (!lists.Exists() || _currentSelect != lists.TVBattleStateBtn) return;
        lists.TVBattleStates.PerformDisplay(DataCache.TVReplays);
        lists.Show(lists.TVBattleStates, isEmpty: DataCache.TVReplays.Count == 0);
    }

    static void ShowPage_Mail(HomeLists lists)
    {
        // The view is filled first, because isEmpty comes from its own ItemCount.
        lists.MailStates.PerformDisplay(DataCache.Data);
        lists.Show(lists.MailStates, isEmpty: lists.MailStates.ItemCount == 0);
        // Without new mail, nothing is sent. Otherwise the flag is cleared before CheckMail and
        // the header read it, so both update without waiting for the reply.
        if (DataCache.Data is not { NewMailFlag: true } data) return;
        data.NewMailFlag = false;
        Sender.SendReadMail(new());
        lists.CheckMail();
        VuzMapper.Global.Get<Gui_HeaderBehavior>()?.PerformDisplay(data);
    }
}
