namespace Tavrik.SubSystems;

/// <summary>Creates the services for all screens, and updates them in each step.</summary>
public sealed class SupportSubSystem : VuzModule
{
    protected override void OnStart()
    {
        var cache = TavrikClientGlobal.DataCache;
        var quests = new QuestProgressService(cache);
        var decks = new CardDeckService();
        var waiting = new WaitingSign();
        _ = new TodoCounts(cache);
        ProvideHandler(quests);
        Provide<IEconomyService>(new EconomyService());
        Provide<ICardDeckService>(decks);
        Provide<IInfoCacheService>(new InfoCacheService());
        Provide<IQuestTypeVisibility>(new QuestTypeVisibility());

        Listeners += EngineVuzApplication.UpdateAction.AddActionListener(() =>
        {
            decks.Update();
            waiting.Update();
            TavrikClientGlobal.QuestProgress.Update();
            TavrikClientGlobal.Statistics.Update();
        });
        Listeners += Rexes.DoControllerAction.AddActionListener(quests.DoAction);
        Listeners += Rexes.DoControllerEvent.AddActionListener(key => quests.DoAction(new(key)));
        Listeners += Rexes.AddStat.AddActionListener(StatisticsRelay.AddStat);
        Listeners += Rexes.AddCustomStat.AddActionListener(StatisticsRelay.AddCustomStat);
        Listeners += Rexes.StartLevel.AddActionListener(LevelStarter.StartLevel);
        Listeners += Rexes.SceneEntered.AddActionListener(LevelStarter.OnSceneEntered);
        Listeners += Rexes.GameLoggedIn.AddActionListener(PendingWin.SendAgain);
        Listeners += Rexes.ManualSkillCasting.SetComputed(static () => AppPrefs.EnableMSC, static value => AppPrefs.EnableMSC = value);
        Relay(cache);
    }

    /// <summary>Remembers what was unlocked last, so that screens and scripts can show it later.</summary>
    static void Relay(GameDataCache cache)
    {
        cache.OpenGameSystemUpdated.AddListener(static notify =>
        {
            if (notify.GameSystem == GameSystemEnum.ChallengeMode) Rexes.ChallengeInvite.Value = true;
        });
        cache.SiteStatusUpdated.AddListener(static notify =>
        {
            if (notify.IsOpened) Rexes.LastUnlockedSite.Value = notify.Site?.Site;
        });
        cache.LevelAdded.AddListener(static notify => Rexes.LastUnlockedLevel.Value = notify.Key);
    }
}
