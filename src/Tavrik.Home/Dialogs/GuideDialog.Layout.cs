using static Stage.Widgets;

namespace Tavrik;

partial class GuideDialog
{
    const float Width = 486, SpeakerWidth = 168, SpeakerHeight = 210, BubbleWidth = 316, MessageWidth = BubbleWidth - 50;

    // In lessons, the speaker is smaller and partly outside the page, so that the board stays visible.
    const float LessonSize = 0.74f, LessonTop = 170, LessonBottom = -158;

    Image _speaker = null!, _tail = null!, _picture = null!;
    SceneObject _bubble = null!;
    Label _message = null!;

    protected override SceneObject BuildWindow()
    {
        _message = Label("", 26, Palette.Ink, MessageWidth);
        _picture = Image(null, 288, 144).Hidden();
        _bubble = Column(8, _picture, _message, MakeNextButton());
        var flow = _bubble.Get<Flow>()!;
        flow.Padding = new(24, 22, 24, 26);
        flow.MinSize = new(BubbleWidth, 96);
        _bubble.Add<Image>().Set(static image => image.CatchesPointer = true).Key = "Ui/Bubble";
        _speaker = Image(null, SpeakerWidth, SpeakerHeight);
        _tail = Image("Ui/BubbleTail");
        return Box(Width, SpeakerHeight, _speaker, _bubble, _tail);
    }

    void Arrange(bool isLesson, Valigns align, bool right)
    {
        WindowPopup = new(0, !isLesson ? 0 : align == Valigns.Top ? LessonTop : LessonBottom);
        _speaker.Sized(SpeakerWidth * (isLesson ? LessonSize : 1), SpeakerHeight * (isLesson ? LessonSize : 1));
        if (_picture.Active)
        {
            _bubble.Center();
            return;
        }
        if (right)
        {
            _speaker.Right();
            _bubble.Left();
        }
        else
        {
            _speaker.Left();
            _bubble.Right();
        }
        _tail.Object.ScaleX = right ? -1 : 1;
        _tail.Left(right ? BubbleWidth - 6 : Width - BubbleWidth - 20);
    }
}
