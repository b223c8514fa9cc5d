namespace Tavrik;

/// <summary>The player's mails in the language of the game, the newest first.</summary>
public sealed class Gui_Group_MailBehavior : NewestFirstList<GameData, MailState, Gui_Item_MailBehavior>
{
    protected override IEnumerable<(int Index, MailState Entry)> Entries =>
        Data.Mails.Index().Where(static mail => CanMailDisplay(mail.Item, LocalizationManager.Language));

    /// <summary>Whether a mail is shown in a language. Mails without a language are in simplified Chinese.</summary>
    public static bool CanMailDisplay(MailState? mail, string language) =>
        mail != null && (string.IsNullOrEmpty(mail.Language) ? "zh_cn" : mail.Language) == language;

    public override void PerformDisplay(GameData? value)
    {
        base.PerformDisplay(value);
        // The list is also filled before it is visible, because the number of mails is needed then.
        if (!IsStarted && value != null) UpdateDisplay();
    }

    protected override void SetIndex(Gui_Item_MailBehavior item, int index) => item.ItemIndex = index;
}
