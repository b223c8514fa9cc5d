namespace Tavrik;

partial class GuideDialog
{
    const float Width = 486, SpeakerWidth = 168, SpeakerHeight = 181, BubbleWidth = 316, MessageWidth = BubbleWidth - 50;

    // In lessons, the speaker is smaller and partly outside the page, so that the board stays visible.
    const float LessonSize = 0.74f, LessonTop = 176, LessonBottom = -162, BubbleTop = 34;

    // With pets, there is less room below the board. Then the speaker is even smaller and covers the tip of the skewer. If there is a long
    // run on it, the speaker covers the two upper rows, which are seldom needed.
    const float SmallSize = 0.56f, LessonAbovePets = -5, LessonOverBoard = 441;
    const int FoodsAboveBubble = 3;

    // On the home page, the header stays visible, because the rewards of a game fly there. The small speaker fits above the stoves, on the
    // right, where a new player has none yet.
    const float LessonAtHome = 85;

    // Covers the title of a chest's window, of which only the first letter would be visible beside the speaker.
    const float BackTop = -13, BackHeight = 122;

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

    void Arrange(bool isLesson, Valigns align, bool right)
    {
        var board = Get<QuorlBoard>();
        var isOverBoard = board?.StickMain.PieceCount > FoodsAboveBubble;
        var isBelowFull = isOverBoard || board?.MyPetList.AllPets.Count > 0;
        var isAtHome = isLesson && align == Valigns.Top && !Rexes.SubPageShowing.Value
            && Get<Gui_MainUIBehavior>()?.CurrentPage == PageId.Home;
        WindowPopup = new(0, (isLesson, align) switch
        {
            (false, _) => 0,
            (_, Valigns.Top) => isAtHome ? LessonAtHome : LessonTop,
            _ => isOverBoard ? LessonOverBoard : isBelowFull ? LessonAbovePets : LessonBottom,
        });
        _back.Active = isLesson && align == Valigns.Top && board != null;
        var isSmall = isAtHome || isLesson && align == Valigns.Bottom && isBelowFull;
        var size = isSmall ? SmallSize : isLesson ? LessonSize : 1;
        _stall.Sized(SpeakerWidth * size, SpeakerHeight * size);
        // The bubble must not cover the number of foods on the skewer.
        var up = isLesson && align == Valigns.Bottom && !isBelowFull ? 26 : 0;
        _bubble.Center(down: -up);
        // At the top of the page, a long sentence has to grow downwards.
        if (isLesson && align == Valigns.Top) _bubble.Top(BubbleTop);
        _tail.Center(down: -up);
        if (_picture.Active) return;
        // Close to the bubble.
        var inset = isSmall ? SpeakerWidth * (LessonSize - SmallSize) : 0;
        right |= isAtHome;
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
        _tail.Left(right ? BubbleWidth - 5 : Width - BubbleWidth - 25);
    }
}
