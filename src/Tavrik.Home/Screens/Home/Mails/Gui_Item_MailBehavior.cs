/*
 * Draws one mail and lets the player claim its reward. ItemIndex must be set before the record,
 * because UpdateDisplay builds the button's id from it. Claim sends the same index and leaves the
 * button as it is; the button changes when MailStateUpdated reports this mail and UpdateDisplay
 * reads the record again.
 */
namespace Tavrik;

public sealed class Gui_Item_MailBehavior() : ViewBehaviour<MailState>(provideMe: false)
{
    /// <summary>
    /// TextWidth is Width without the side padding: 440 - 2 * 16 = 408. The title row fills it too:
    /// 312 + 6 + 90.
    /// </summary>
    const float Width = 440, TextWidth = 408;

    Label _title = null!, _content = null!, _time = null!;
    SceneObject _gold = null!, _diamond = null!, _foot = null!;
    Button _getButton = null!;
    TextBindComponent _getText = null!;

    /// <summary>The position of the mail in the complete list.</summary>
    public int ItemIndex { get; set; }

    protected override void Build()
    {
        var flow = Object.Add<Flow>();
        (flow.Columns, flow.Spacing, flow.Padding, flow.MinSize) = (1, new(6), new(16, 12, 16, 16), new(Width, 0));
        Object.Add<Image>().Key = Skin.Row.Picture;
        _getButton = Button("", Claim, Skin.Confirm, 140, 48);
        _getText = TextBindComponent.Bind(_getButton.Label, ClientText.Key_ButtonText_Claim);
        Object.With(
            Row(6, _title = Label("", 24, Palette.Ink, 312, align: Align.Left),
                _time = Label("", 22, Palette.LanternEdge, 90, 28, Align.Right)),
            _content = Label("", 24, Palette.Ink, TextWidth, align: Align.Left),
            _foot = Box(TextWidth, 50, Row(8, _gold = Gift("Gold"), _diamond = Gift("Diamond")).Left(), _getButton.Right()));
        _title.Marks = _content.Marks = false;
    }

    protected override void OnStart()
    {
        Listeners += DataCache.MailStateUpdated.AsVuzListener().Subscribe(change =>
        {
            // Both numbers count in the complete list. The position on the screen differs, because
            // the list is filtered and reversed.
            if (change.Index == ItemIndex) UpdateDisplay();
        });
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        _getButton.Id($"HomePage_Mail_{ItemIndex}_Get", "NormalButton");
        (_title.Text, _content.Text) = (Data.Title ?? "", Data.Content ?? "");
        ShowReward(_gold, Data.RewardGolds);
        ShowReward(_diamond, Data.RewardDiamonds);
        // Without a reward the whole foot disappears, and the claim button with it.
        _foot.Active = _gold.Active || _diamond.Active;
        _getButton.Interactable = !Data.MailChecked;
        _getButton.Grey = Data.MailChecked;
        _getText.UpdateClientTextInfo(Data.MailChecked ? ClientText.GetButtonText_Claimed : ClientText.GetButtonText_Claim);
        // Days drops the started day, so 47 hours count as 1. A mail whose time is ahead of the
        // clock counts as 0.
        _time.Text = DateTimeHelper.GetDayAgo(Math.Max(0, (DataCache.Now - Data.Time).Days));
    }

    static SceneObject Gift(string currency) => Row(4, Image("Icons/" + currency, 36, 36), Label("", 22, Palette.Ink));

    static void ShowReward(SceneObject gift, int amount)
    {
        gift.Active = amount > 0;
        // Child 1 is the label, which Gift adds after the icon. Keep that order.
        gift.Child(1)!.Get<Label>()!.Text = $"{amount:#,0}";
    }

    void Claim() => Sender.SendClaimMailReward(new() { Index = ItemIndex })
        .OnResult(result => Get<CurrencyFlyEffectComponent>()?.StartRewardFly(result.Rewards, _getButton))
        .OnError(Handle);
}
