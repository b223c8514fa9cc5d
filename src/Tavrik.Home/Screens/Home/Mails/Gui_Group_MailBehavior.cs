using static Stage.Widgets;

namespace Tavrik;

/// <summary>The player's mails in his language, the newest first.</summary>
public sealed class Gui_Group_MailBehavior : ViewBehaviour<GameData>
{
    readonly List<Gui_Item_MailBehavior> _items = [];

    public int ItemCount => _items.Count;

    /// <summary>A mail without a language is for players who read simplified Chinese.</summary>
    public static bool CanMailDisplay(MailState? mail, string language) =>
        mail != null && (string.IsNullOrEmpty(mail.Language) ? "zh_cn" : mail.Language) == language;

    public override void PerformDisplay(GameData? value)
    {
        base.PerformDisplay(value);
        // Whoever asks how many there are may do so before they are seen.
        if (!IsStarted && value != null) UpdateDisplay();
    }

    protected override void Build()
    {
        var flow = Object.Add<Flow>();
        (flow.Columns, flow.Spacing) = (1, new(10));
        Object.Add<Band>();
    }

    protected override void UpdateDisplay()
    {
        foreach (var item in _items) item.Object.Destroy();
        _items.Clear();
        // Claims name a mail by its place among all of them.
        foreach (var (index, mail) in Data.Mails.Index().Reverse())
        {
            if (!CanMailDisplay(mail, LocalizationManager.Language)) continue;
            var item = Make<Gui_Item_MailBehavior>();
            item.ItemIndex = index;
            item.PerformDisplay(mail);
            _items.Add(item);
            Object.With(item);
        }
    }
}
