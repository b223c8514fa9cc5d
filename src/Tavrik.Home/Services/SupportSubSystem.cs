/*
 * Builds the shared services at the start and connects them to the events of the game. OnStart
 * first creates and provides the services, then adds the listeners that drive them: one for the
 * steps, the others for requests that arrive through Rexes. Relay works the other way round and
 * copies unlocks from the data cache into Rexes values.
 */
namespace Tavrik.SubSystems;

/// <summary>Creates the services for all screens, and updates them in each step.</summary>
public sealed class SupportSubSystem : VuzModule
{
    protected override void OnStart()
    {
        var quests = new QuestProgressService(DataCache);
        var decks = new CardDeckService();
        var waiting = new WaitingSign();
        // Nobody needs a reference to this object, as its constructor registers its own methods
        // with Rexes and the cache.
        _ = new TodoCounts(DataCache);
        ProvideHandler(quests);
        Provide(new UnlockNews(DataCache));
        Provide<IEconomyService>(new EconomyService());
        Provide<ICardDeckService>(decks);
        Provide<IInfoCacheService>(new InfoCacheService());
        Provide<IQuestTypeVisibility>(new QuestTypeVisibility());

        // One listener updates all four, so they run in this order, and an exception in one skips
        // those after it in that step.
        Listeners += EngineVuzApplication.UpdateAction.AddActionListener(() =>
        {
            decks.Update();
            waiting.Update();
            QuestProgress.Update();
            Statistics.Update();
        });
        Listeners += Rexes.DoControllerAction.AddActionListener(quests.DoAction);
        // A bare key is wrapped into an action, so that events take the same path through the
        // quests as actions.
        Listeners += Rexes.DoControllerEvent.AddActionListener(key => quests.DoAction(new(key)));
        Listeners += Rexes.AddStat.AddActionListener(StatisticsRelay.AddStat);
        Listeners += Rexes.AddCustomStat.AddActionListener(StatisticsRelay.AddCustomStat);
        Listeners += Rexes.StartLevel.AddActionListener(LevelStarter.StartLevel);
        Listeners += Rexes.SceneEntered.AddActionListener(LevelStarter.OnSceneEntered);
        Listeners += Rexes.GameLoggedIn.AddActionListener(PendingWin.SendAgain);
        Listeners += Rexes.GameLoggedInAgain.AddActionListener(PendingWin.SendAgain);
        Listeners += Rexes.MainSceneEntered.AddActionListener(PendingWin.SendAgain);
        // Nothing is stored here: reading and writing go straight to the preference.
        Listeners += Rexes.ManualSkillCasting.SetComputed(static () => AppPrefs.EnableMSC, static value => AppPrefs.EnableMSC = value);
        Relay(DataCache);
    }

    /// <summary>Remembers what was unlocked last, so that screens and scripts can show it later.</summary>
    static void Relay(GameDataCache DataCache)
    {
        DataCache.OpenGameSystemUpdated.AddListener(static notify =>
        {
            // Other systems are ignored, and nothing here sets the value back to false.
            if (notify.GameSystem == GameSystemEnum.ChallengeMode) Rexes.ChallengeInvite.Value = true;
        });
        DataCache.SiteStatusUpdated.AddListener(static notify =>
        {
            // A site that closes leaves the last value alone, while an opened one without site
            // data sets it to null.
            if (notify.IsOpened) Rexes.LastUnlockedSite.Value = notify.Site?.Site;
        });
        DataCache.LevelAdded.AddListener(static notify => Rexes.LastUnlockedLevel.Value = notify.Key);
    }
}
