namespace Tavrik;

/// <summary>
/// Collects what the player has unlocked, until the main screen announces it. Most of it is unlocked by a win, while the
/// player is still at the board. If another player logs in before that, it is forgotten.
/// </summary>
sealed class UnlockNews
{
    readonly GameDataCache _cache;
    long _player;

    public UnlockNews(GameDataCache cache)
    {
        _cache = cache;
        cache.OpenGameSystemUpdated.AddListener(notify =>
        {
            if (KeyEventPanel.CanGameSystemShow(notify.GameSystem))
                News.Enqueue(($"Systems/{notify.GameSystem}",
                    () => ClientText.GetKeyEvent_SystemOpened.GetTextFormat(ClientTextInfo.GetTextByEnumValue(notify.GameSystem))));
        });
        cache.SiteAdded.AddListener(site =>
        {
            if (DataStorage.GetObject<SiteInfo>(site.Site) is { ShowUnlockNotice: true, SiteNpc.Length: > 0 } info)
                News.Enqueue(("Npcs/" + info.SiteNpc,
                    () => ClientText.GetKeyEvent_SystemOpened.GetTextFormat(TextHelper.GetText(site.Site))));
        });
        cache.ProfessionUnlocked.AddListener(notify => News.Enqueue(($"Professions/{notify.Profession}",
            () => ClientText.GetKeyEvent_ProfessionUnlocked.GetTextFormat(ClientTextInfo.GetTextByEnumValue(notify.Profession)))));
    }

    public bool HasAny => News.Count > 0;

    // The texts are created when they are shown, because the player can choose another language before that.
    Queue<(string Icon, Func<string> Text)> News
    {
        get
        {
            if (_cache.PlayerId != _player) field.Clear();
            _player = _cache.PlayerId;
            return field;
        }
    } = [];

    public bool TryTake(out (string Icon, Func<string> Text) news) => News.TryDequeue(out news);
}
