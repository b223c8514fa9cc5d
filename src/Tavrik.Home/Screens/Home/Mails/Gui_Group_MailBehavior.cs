namespace Tavrik;

/// <summary>The player's mails in the language of the game, the newest first.</summary>
public sealed class Gui_Group_MailBehavior : ViewBehaviour<GameData>
{
    readonly List<Gui_Item_MailBehavior> _items = [];

    public int ItemCount => _items.Count;

    /// <summary>Whether a mail is shown in a language. Mails without a language are in simplified Chinese.</summary>
    public static bool CanMailDisplay(MailState? mail, string language) =>
        mail != null && (string.IsNullOrEmpty(mail.Language) ? "zh_cn" : mail.Language) == language;

    public override void PerformDisplay(GameData? value)
    {
        base.PerformDisplay(value);
        // The list is also filled before it is visible, because the number of mails is needed then.
        if (!IsStarted && value != null) UpdateDisplay();
    }

    protected override void Build()
    {
        var flow = Object.Add<Flow>();
        (flow.Columns, flow.Spacing) = (1, new(10));
        Object.Add<OffscreenCuller>();
    }

    protected override void UpdateDisplay()
    {
        foreach (var item in _items) item.Object.Destroy();
        _items.Clear();
        // The index has to be the one in the complete list, because the request for a mail's reward refers to it.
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
