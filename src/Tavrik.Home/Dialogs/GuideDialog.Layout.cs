namespace Tavrik;

partial class GuideDialog
{
    const float Width = 486, SpeakerWidth = 168, SpeakerHeight = 181, BubbleWidth = 316, MessageWidth = BubbleWidth - 50;

    const float BubbleTop = 34;

    // Covers the title of a chest's window, of which only the first letter would be visible beside the speaker.
    const float BackTop = -13, BackHeight = 122;

    const int FoodsAboveBubble = 3;

    // In lessons, the speaker is smaller, so that the board stays visible. Above pets, they cover the tip of the skewer. If there is a long
    // run on it, they cover the two upper rows instead, which are seldom needed, but not the clocks above them. There, a press on the words only
    // closes them. Otherwise, it would skewer the foods behind them.
    const float LessonSize = 0.74f, SmallSize = 0.56f;
    static readonly Place _talk = new(0, 1), _top = new(176, LessonSize, GrowsDown: true),
        _abovePets = new(-15, SmallSize), _overBoard = new(419, SmallSize, GrowsDown: true);

    // The bubble must not cover the number of foods on the skewer.
    static readonly Place _belowBoard = new(-162, LessonSize, BubbleUp: 26);

    // On the home page, the header stays visible, because the rewards of a game fly there. The small speaker fits above the stoves, on the
    // right, where a new player has none yet.
    static readonly Place _atHome = new(85, SmallSize, GrowsDown: true);

    // In front of the hotpots, where a press on the words only closes them. Otherwise, it could buy a place for another hotpot.
    static readonly Place _aboveNavigation = new(-20, LessonSize, BubbleUp: 26);

    Image _back = null!, _speaker = null!, _tail = null!, _picture = null!;
    SceneObject _stall = null!, _bubble = null!;
    Label _message = null!;

    protected override SceneObject BuildWindow()
    {
        _message = Label("", 26, Palette.Ink, MessageWidth);
        _picture = Image(null, 288, 144).Hidden();
        _bubble = Column(8, _picture, _message, MakeNextButton());
        var flow = _bubble.Get<Flow>()!;
        flow.Padding = new(24, 22, 24, 26);
        flow.MinSize = new(BubbleWidth, 0);
        _bubble.Add<Image>().Set(static image => image.CatchesPointer = true).Key = "Ui/Bubble";
        // The drawings of people end at the chest, so the speaker leans out of the window of a stall.
        _stall = Box(SpeakerWidth, SpeakerHeight, Image("Ui/StallWindow").Fill(4, 4, 4, 0), _speaker = Image().Fill(),
            Image("Ui/Ledge").FillWidth().Bottom(-14));
        _tail = Image("Ui/BubbleTail");
        _back = Image("Ui/Header", PageWidth * 3, BackHeight).Top(BackTop);
        return Box(Width, SpeakerHeight, _back, _stall, _bubble, _tail);
    }

    Place FindLessonPlace(Valigns align)
    {
        if (align == Valigns.Top)
            return !Rexes.SubPageShowing.Value && Get<Gui_MainUIBehavior>()?.CurrentPage == PageId.Home ? _atHome : _top;
        if (Get<QuorlBoard>() is not { } board) return _aboveNavigation;
        return board.StickMain.PieceCount > FoodsAboveBubble ? _overBoard
            : board.MyPetList.AllPets.Count > 0 ? _abovePets : _belowBoard;
    }

    void Arrange(Place place, bool right)
    {
        WindowPopup = new(0, place.Y);
        _back.Active = place == _top && Get<QuorlBoard>() != null;
        _stall.Sized(SpeakerWidth * place.Size, SpeakerHeight * place.Size);
        _bubble.Center(down: -place.BubbleUp);
        if (place.GrowsDown) _bubble.Top(BubbleTop);
        _tail.Center(down: -place.BubbleUp);
        if (_picture.Active) return;
        // The small speaker moves closer to the bubble.
        var inset = SpeakerWidth * Math.Max(0, LessonSize - place.Size);
        right |= place == _atHome;
        if (right)
        {
            _stall.Right(inset);
            _bubble.Left();
        }
        else
        {
            _stall.Left(inset);
            _bubble.Right();
        }
        _tail.Object.ScaleX = right ? -1 : 1;
        _speaker.Object.ScaleX = right ? 1 : -1;
        _tail.Left(right ? BubbleWidth - 5 : Width - BubbleWidth - 25);
    }

    /// <param name="Y">The height above the middle of the page.</param>
    /// <param name="Size">The size of the speaker.</param>
    /// <param name="BubbleUp">How much higher the bubble is than the speaker.</param>
    /// <param name="GrowsDown">Whether a long sentence makes the bubble grow only downwards, because there is no room above.</param>
    sealed record Place(float Y, float Size, float BubbleUp = 0, bool GrowsDown = false);
}
