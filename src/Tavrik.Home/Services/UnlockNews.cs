namespace Tavrik;

/// <summary>
/// Collects what the player has unlocked, until the main screen announces it. Most of it is unlocked by a win, while the
/// player is still at the board.
/// </summary>
sealed class UnlockNews
{
    readonly Queue<(string Icon, string Text)> _news = [];

    public UnlockNews(GameDataCache cache)
    {
        cache.OpenGameSystemUpdated.AddListener(notify =>
        {
            if (KeyEventPanel.CanGameSystemShow(notify.GameSystem))
                Add($"Systems/{notify.GameSystem}", ClientText.GetKeyEvent_SystemOpened, ClientTextInfo.GetTextByEnumValue(notify.GameSystem));
        });
        cache.SiteAdded.AddListener(site =>
        {
            if (DataStorage.GetObject<SiteInfo>(site.Site) is { ShowUnlockNotice: true, SiteNpc.Length: > 0 } info)
                Add("Npcs/" + info.SiteNpc, ClientText.GetKeyEvent_SystemOpened, TextHelper.GetText(site.Site));
        });
        cache.ProfessionUnlocked.AddListener(notify => Add($"Professions/{notify.Profession}", ClientText.GetKeyEvent_ProfessionUnlocked,
            ClientTextInfo.GetTextByEnumValue(notify.Profession)));
    }

    public bool HasAny => _news.Count > 0;

    public bool TryTake(out (string Icon, string Text) news) => _news.TryDequeue(out news);

    void Add(string icon, ClientTextInfo text, string name) => _news.Enqueue((icon, text.GetTextFormat(name)));
}
