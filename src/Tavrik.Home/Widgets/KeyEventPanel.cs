using Halvex.Vuz;
using Tavrik.Protocol;
using static Stage.Widgets;

namespace Tavrik;

/// <summary>
/// Slides in from below when something has opened: a part of the game, a site, a profession. Notices wait for each other.
/// </summary>
public sealed class KeyEventPanel : VuzBehaviour
{
    const float Way = 300;

    readonly Queue<(string Icon, string Text)> _notices = [];
    Image _rays = null!;
    Image _icon = null!;
    Label _message = null!;

    /// <summary>The later parts of the game are announced where they are found.</summary>
    public static bool CanGameSystemShow(GameSystemEnum system) => system < GameSystemEnum.ShopCard;

    protected override void Build() => Frame(420, 120, Skin.Paper,
        _rays = Image("Effects/Rays", 210, 210).Left(-42),
        _icon = Image(null, 116, 116).Left(5),
        _message = Label("", 28, Palette.Ink, width: 264).Right(22));

    protected override void OnCreate()
    {
        base.OnCreate();
        Active = false;
        EffectHelper.RotationEffect(_rays.Object, true);
        var cache = TavrikClientGlobal.DataCache;
        Listeners += cache.OpenGameSystemUpdated.AsVuzListener().Subscribe(Announce);
        Listeners += cache.SiteAdded.AsVuzListener().Subscribe(Announce);
        Listeners += cache.ProfessionUnlocked.AsVuzListener().Subscribe(notify => ShowEvent($"Professions/{notify.Profession}",
            ClientText.GetKeyEvent_ProfessionUnlocked.GetTextFormat(ClientTextInfo.GetTextByEnumValue(notify.Profession))));
    }

    void Announce(OpenGameSystemNotify notify)
    {
        if (!CanGameSystemShow(notify.GameSystem)) return;
        ShowEvent($"Systems/{notify.GameSystem}",
            ClientText.GetKeyEvent_SystemOpened.GetTextFormat(ClientTextInfo.GetTextByEnumValue(notify.GameSystem)));
    }

    void Announce(PlayerSiteItem site)
    {
        if (DataStorage.GetObject<SiteInfo>(site.Site) is not { ShowUnlockNotice: true, SiteNpc.Length: > 0 } info) return;
        ShowEvent("Npcs/" + info.SiteNpc, ClientText.GetKeyEvent_SystemOpened.GetTextFormat(TextHelper.GetText(site.Site)));
    }

    void ShowEvent(string icon, string text)
    {
        _notices.Enqueue((icon, text));
        if (!Active) ShowNext();
    }

    void ShowNext()
    {
        Active = _notices.TryDequeue(out var notice);
        if (!Active) return;
        (_icon.Key, _message.Text) = notice;
        var shown = Object.Y;
        Object.Y = shown - Way;
        this.MoveY(shown, 0.5f, Ease.OutBack).Delay(0.5f).OnBegin(() => Rexes.PlaySound.Invoke("UI_KeyEvent")).Then(() =>
            this.MoveY(shown - Way, 0.5f, Ease.InQuad).Delay(3).Then(() =>
            {
                Object.Y = shown;
                ShowNext();
            }));
    }
}
