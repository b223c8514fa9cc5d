namespace Tavrik;

/// <summary>
/// Collects what the player has unlocked, until the main screen announces it. Most of it is unlocked by a win, while the
/// player is still at the board.
/// </summary>
sealed class UnlockNews
{
    // The texts are created when they are shown, because the player can choose another language before that.
    readonly Queue<(string Icon, Func<string> Text)> _news = [];

    public UnlockNews(GameDataCache cache)
    {
        cache.OpenGameSystemUpdated.AddListener(notify =>
        {
            if (KeyEventPanel.CanGameSystemShow(notify.GameSystem))
                _news.Enqueue(($"Systems/{notify.GameSystem}",
                    () => ClientText.GetKeyEvent_SystemOpened.GetTextFormat(ClientTextInfo.GetTextByEnumValue(notify.GameSystem))));
        });
        cache.SiteAdded.AddListener(site =>
        {
            if (DataStorage.GetObject<SiteInfo>(site.Site) is { ShowUnlockNotice: true, SiteNpc.Length: > 0 } info)
                _news.Enqueue(("Npcs/" + info.SiteNpc,
                    () => ClientText.GetKeyEvent_SystemOpened.GetTextFormat(TextHelper.GetText(site.Site))));
        });
        cache.ProfessionUnlocked.AddListener(notify => _news.Enqueue(($"Professions/{notify.Profession}",
            () => ClientText.GetKeyEvent_ProfessionUnlocked.GetTextFormat(ClientTextInfo.GetTextByEnumValue(notify.Profession)))));
    }

    public bool HasAny => _news.Count > 0;

    public bool TryTake(out (string Icon, Func<string> Text) news) => _news.TryDequeue(out news);
}
