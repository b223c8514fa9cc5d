/*
 * Draws one slot in a site's window for either a quest or a shop item. Build creates all the parts
 * once, most of them hidden, and UpdateDisplay chooses the Show method that switches them
 * according to the data. A press opens the quest window through QuestTalks, and the choice made
 * there comes back through callbacks that raise this slot's events. The owner of the slot has to
 * handle those events, since nothing is bought or claimed here.
 */
namespace Tavrik;

/// <summary>A quest, an order or an item for sale in the window of a site. Pressing it opens a window about it.</summary>
public sealed class Gui_QuestItemBehavior() : ViewBehaviour<PlayerQuest>(provideMe: false)
{
    const float Width = 98, Height = 104, PictureSize = 64, PetSize = 96;

    SceneObject _icon = null!, _newIcon = null!;
    Button _background = null!;
    Image _type = null!, _ok = null!, _lock = null!;
    ProgressBarComponent _progress = null!;
    QuestLightEffect _light = null!;

    public event Action<Gui_QuestItemBehavior>? NavigateRequired, BuyRequired;

    /// <summary>
    /// Raised when the player wants to claim the reward. The second argument is true if they want to watch an
    /// advertisement for a larger reward.
    /// </summary>
    public event Action<Gui_QuestItemBehavior, bool>? ClaimRewardRequired;

    /// <summary>Whether the quest is an order that the player hasn't accepted yet.</summary>
    public bool OfferMode { get; init; }

    protected override void UpdateDisplay()
    {
        // A shop item takes precedence over a quest. If there is neither, the slot keeps what it
        // showed before.
        if (Data.ShopItem is { } item) Show(item);
        else if (Data.GetQuestObject() is { } info) Show(info);
    }

    void Show(SiteShopItem item)
    {
        var isSoldOut = item.IsBuyTimesExceedLimit();
        ShowPicture(RewardVoHelper.CreateRewardVo(item));
        _type.Key = "Nav/Shop";
        _type.Active = true;
        _background.Grey = isSoldOut;
        _icon.Alpha = isSoldOut ? 0.5f : 1;
        // Each call also restarts the light's cycle from the current time. An item that is sold
        // out doesn't flash, even if it is marked for it.
        _light.SetLightEnable(item.FlashingLight && !isSoldOut);
        _background.Id("SiteShop_" + item.Key, "NormalButton");
    }

    void Show(QuestInfo info)
    {
        ShowPicture(RewardVoHelper.CreateRewardVo(info.Icon));
        _type.Active = info.Type is QuestTypes.MainQuest or QuestTypes.SideQuest;
        // A side quest shows the favourite food of the site that owns it, or the default food if
        // no owner is found.
        _type.Key = info.Type == QuestTypes.SideQuest ? CardPictures.OfFood(info.GetOwnerSiteObject()?.FavFood ?? default) : "Icons/Quest";
        _light.SetLightEnable(info.Type == QuestTypes.MainQuest);
        _ok.Active = !OfferMode && Data.GetIsCompleted();
        // The tick, the new badge and the progress bar exclude each other. The tick wins over the
        // badge, and the badge over the bar, so _ok has to be set first.
        _newIcon.Active = Data.IsNew && !_ok.Active;
        _lock.Active = OfferMode;
        // A new skin replaces the whole old one, so the click sound of the normal button is
        // carried over.
        _background.Skin = new(_ok.Active ? "Ui/SlotDone" : "Ui/Slot") { Sound = Skin.Button.Sound };
        _progress.Active = !OfferMode && info.ShowTotalPercentage && !_ok.Active && !Data.IsNew;
        var progress = Data.GetTotalProgress();
        _progress.UpdateProgress(progress);
        // Rounded down, so that 0.996 reads 99% and not 100% before the quest is done.
        _progress.SetText($"{MathF.Floor(progress * 100)}%");
        _background.Id("Quest_" + Data.Quest, "NormalButton");
    }

    void ShowPicture(RewardVo? picture) =>
        _icon.With(RewardVoHelper.CreatePicture(picture, picture?.Type == ResourceType.Pet ? PetSize : PictureSize)?.Center());

    /// <summary>
    /// Does nothing while no quest is displayed. The callbacks look up the events when they are
    /// called, so a handler that is added while the window is open is reached as well.
    /// </summary>
    void Press()
    {
        if (DisplayedData is { } quest)
            QuestTalks.Open(new()
            {
                Quest = quest, OfferMode = OfferMode,
                NavigateCallBack = () => NavigateRequired?.Invoke(this),
                ClaimCallBack = () => ClaimRewardRequired?.Invoke(this, false),
                ClaimAdditionalCallBack = () => ClaimRewardRequired?.Invoke(this, true),
                BuyCallBack = () => BuyRequired?.Invoke(this),
            });
    }

    protected override void Build()
    {
        var light = Image("Effects/Light", 46, 46).Center(-32, -34);
        // With EndScale 1 the light grows from scale 1 to 2 and fades out within 0.5 s. It then
        // stays invisible for the rest of the 1 s cycle.
        _light = light.Object.Add(new QuestLightEffect { EndScale = 1 });
        _progress = ProgressBarComponent.Build(90).Set(static bar => bar.DisableLightOnFull = true);
        _progress.Object.Scale = new(0.9f);
        Frame(Width, Height, null, _background = IconButton("Ui/Slot", Press).Fill(),
            _icon = Box(Width, Height), light, _type = Image(null, 36, 36).Center(-32, -34).Hidden(),
            _ok = Image("Ui/CheckBoxOn", 36, 36).Center(34, 36).Hidden(),
            _lock = Image("Icons/Lock", 40, 40).Center(34, 34).Hidden(),
            _progress.Center(down: 40).Hidden(),
            _newIcon = Box(62, 32, Image("Ui/BadgeNew").Fill(),
                Label(ClientText.New, 18, width: 52, height: 24).Outlined(2).Center(down: -2))
                .Center(down: 44).Hidden());
        // Keeps the light off until a Show method decides about it.
        _light.SetLightEnable(false);
    }
}
