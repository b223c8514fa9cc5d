namespace Tavrik;

/// <summary>A reward for a level of the season. It blinks while the player can claim it.</summary>
public sealed class SeasonRewardSlot : Component
{
    const float Width = 84, Height = 92, Gap = 8, IconSize = 54;

    Image _place = null!;
    SceneObject _content = null!, _iconSpace = null!;
    CardImageComponent? _icon;
    Label _count = null!;
    BlinkingLight _light = null!;
    TooltipTrigger _tip = null!;
    Image _claimed = null!, _adMark = null!;

    /// <summary>Claims the reward. It is only active while the player can do this.</summary>
    public Control BtnClaim { get; private set; } = null!;

    /// <summary>The explanation for players who can't claim the reward yet.</summary>
    public string Condition { set => _tip.Text = value; }

    public RewardClaimState ClaimState
    {
        get;
        set
        {
            field = value;
            BtnClaim.Active = value == RewardClaimState.CanClaim;
            _light.Show(BtnClaim.Active);
            _tip.TriggerEnabled = value == RewardClaimState.CanNotClaim;
            _claimed.Active = value == RewardClaimState.Claimed;
            _place.Key = _claimed.Active ? "Ui/SlotDone" : "Ui/Slot";
            _icon?.Object.Alpha = _claimed.Active ? 0.5f : 1;
        }
    }

    /// <summary>Shows whether the player has to watch an advertisement for the reward.</summary>
    public void ShowAdMark(bool needsAd) => _adMark.Active = needsAd && ClaimState != RewardClaimState.Claimed;

    /// <summary>Shows a reward, or hides the slot if there is none.</summary>
    /// <param name="isAlone">Whether this is the level's only reward, which then takes up the room of two.</param>
    public void Show(RewardItem? item, bool isAlone)
    {
        Object.Height = isAlone ? 2 * Height + Gap : Height;
        _content.Scale = new(isAlone ? 1.25f : 1);
        _icon?.Object.Destroy();
        _icon = null;
        var reward = RewardVoHelper.CreateRewardVo(item);
        Active = reward != null;
        if (reward == null) return;
        _icon = RewardVoHelper.CreateCard(VuzMapper.Global.Get<ICardImageFactory>()!, reward, out _);
        if (_icon != null)
        {
            _icon.Object.Scale = new(IconSize / MathF.Max(_icon.Object.Width, _icon.Object.Height));
            _iconSpace.With(_icon.Center());
        }
        _count.Text = reward.Count > 1 ? $"{reward.Count:#,0}" : "";
    }

    protected override void Build()
    {
        BtnClaim = PressArea().Hidden();
        _tip = Object.AddTip();
        _content = Box(Width, Height, _iconSpace = Box(IconSize, IconSize).Center(down: -8),
            _count = Label("", 22, Palette.Paper, 76, 28).Outlined().Bottom(4),
                _claimed = Image("Icons/Check", 40, 40).Center(down: -8).Hidden());
        Frame(Width, Height, null, _place = Image("Ui/Slot").Fill(), _light = BlinkingLight.Create("Ui/SlotHere").Fill(), _content.Center(),
            _adMark = Image("Season/Film", 32, 28).Right(-6).Top(-6).Hidden(), BtnClaim);
    }
}

public enum RewardClaimState
{
    CanClaim, Claimed, CanNotClaim,
}
