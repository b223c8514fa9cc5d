/*
 * Builds the window, returns it to its initial state for each reward, and switches between two
 * sets of buttons. Normally one button runs whatever _nextAction holds. When a further reward is
 * on offer, a pair of buttons to accept or refuse takes its place.
 */
namespace Tavrik;

partial class ChestGetWindowComponent
{
    Label _title = null!, _cardIntro = null!;
    Image _chest = null!, _glow = null!;
    HaloEffect _light = null!;
    SceneObject _introGroup = null!, _cardContainer = null!;
    ProgressBarComponent _progressBar = null!;
    Button _nextButton = null!, _okButton = null!, _additionalButton = null!;

    protected override SceneObject BuildWindow()
    {
        _progressBar = ProgressBarComponent.Build(240);
        _introGroup = Box(460, 44, _cardIntro = Label("", 34, width: 460, height: 44).Outlined(5).Center());
        // The field is read at the moment of the press, so the other methods change what the
        // button does by assigning it. While it is null, a press does nothing.
        _nextButton = Button(ClientText.ButtonText_Next, () => _nextAction?.Invoke(), width: 240, height: 74)
            .Id("ChestGet_Next", "NormalButton");
        _okButton = Button(ClientText.ButtonText_OK, TakeNoMore, Skin.Quiet, 150, 66).Id("ChestGet_Ok", "NormalButton");
        _additionalButton = Button("", TakeMore, width: 260, height: 74).Id("ChestGet_Additional", "NormalButton");
        _light = Celebration.Rays(out var rays);
        _glow = Image("Effects/Light", 520, 520);
        _chest = Image(null, 206, 185);
        _chest.CatchesPointer = true;
        // A press on the chest does the same as the button.
        _chest.Object.Add<Control>().Id("ChestGet_Chest").Clicked += _nextButton.Click;
        // The rays are centred on the place to which FlyOut brings the current card.
        return Box(PageWidth, PageHeight,
            rays.Center(down: -ShownPlace),
            _glow.Center(), _chest.Center(),
            Box(360, 56, Image(Skin.Title.Picture).Fill(), _title = Label("", 30).Outlined(4).Center(down: -2)).Top(24),
            _introGroup.Top(370), _progressBar.Top(424),
            _cardContainer = Box(0, 0).Center(),
            _nextButton.Bottom(18), _okButton.At(34, 802), _additionalButton.At(206, 798));
    }

    void ResetWindow()
    {
        // Delayed calls of the previous reward, such as the opening of its chest, would otherwise
        // act on the new cards.
        this.StopMotions(MotionKinds.Call);
        HideCaption();
        ShowButtons(isChoice: false);
        _nextButton.Text = ClientText.ButtonText_Next;
        foreach (var (_, card) in _cards) card.Object.Destroy();
        _cards.Clear();
        _count = 0;
        // Stays null while the chest shakes, so the player can't take a card before it opens.
        _nextAction = _additionalCallBack = null;
        _light.Stop();
        _chest.Active = _glow.Active = false;
        _title.Text = ClientText.RewardTitle_Chest;
    }

    /// <summary>
    /// _nextAction is still End here. Both buttons of the pair clear the additional callback before
    /// they run it, so End then answers instead of offering again.
    /// </summary>
    void OfferMore() => ShowButtons(isChoice: true);

    void ShowButtons(bool isChoice)
    {
        _nextButton.Active = !isChoice;
        _okButton.Active = _additionalButton.Active = isChoice;
        // The escape button must be one that is visible. During the choice it refuses the offer.
        EscapeButton = isChoice ? _okButton : _nextButton;
    }
}
