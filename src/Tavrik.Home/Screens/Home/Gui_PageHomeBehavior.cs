using static Stage.Widgets;

namespace Tavrik;

/// <summary>The player's stall.</summary>
public sealed partial class Gui_PageHomeBehavior : ViewBehaviour<GameData>, IMainPage
{
    protected override void Build() => Frame(PageWidth, PageHeight, null, Label(PageId.Home.GetText(), 40, Palette.Paper).Outlined().Center());

    protected override void OnStart()
    {
        ListenToSubPages();
        base.OnStart();
    }

    /// <summary>Shows how long nobody may attack; hidden once the time is over.</summary>
    public void ShowProtection(TimeSpan rest) { }

    /// <summary>Scrolls to the mails.</summary>
    public void ShowMails() { }
}
