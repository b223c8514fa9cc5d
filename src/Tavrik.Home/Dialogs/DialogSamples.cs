using Tavrik.Samples;
using static Stage.Widgets;

namespace Tavrik;

/// <summary>The common dialogs, each over a page, with a short and with a long text.</summary>
abstract class DialogSample : ScreenSample
{
    protected const string Long =
        "All stoves are taken, and whatever you win now finds no place. "
        + "Do you want to play for the honour alone, or shall we wait for a pot?";

    public sealed override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Night").Center());
        CommonWindows.Make().Add(Make<ClearStickDialog>());
        Open();
    }

    protected abstract void Open();
    protected static void Open<T>(T record) => VuzMapper.Global.Handle(record);
}

sealed class OkSample : DialogSample
{
    public override string Name => "window-ok";
    protected override void Open() => Open(new OkDialogVo { Message = "The next one isn't ready yet." });
}

sealed class YesNoSample : DialogSample
{
    public override string Name => "window-yes-no";
    protected override void Open() => Open(new YesNoDialogVo { Message = Long });
}

sealed class SettingSample : DialogSample
{
    public override string Name => "window-settings";
    protected override void Open() => Open(SettingVo.Empty);
}

sealed class ClearStickSample : DialogSample
{
    public override string Name => "window-clear-stick";
    protected override void Open() => Open(new ClearStickVo());
}

sealed class PieceMessageSample : DialogSample
{
    public override string Name => "window-piece-message";

    protected override void Open() =>
        Open(new PieceMessageVo { PieceKey = "Piece_Tomato", Message = "Three of a kind pop.", Mode = TutorialDialogModes.ConfirmButton });
}

sealed class GuideSample : DialogSample
{
    public override string Name => "window-guide";

    protected override void Open() => Open(new DialogSequenceVo
    {
        Dialog = new()
        {
            Dialogs =
            [
                new()
                {
                    Character = TutorialCharacterTypes.Site_FishingVillage, Dialog = "New here? Skewer first, talk later.",
                    VAlign = Valigns.Middle,
                },
                new()
                {
                    Character = TutorialCharacterTypes.Teacher, Dialog = "Good. Now with four.",
                    RightSideMode = true, VAlign = Valigns.Middle,
                },
            ],
        },
    });
}

sealed class LessonPictureSample : DialogSample
{
    public override string Name => "window-lesson-picture";

    protected override void Open() => Open(new TutorialMessageVo
    {
        ImgId = TutorialImgId.Tower, Message = "What pops beside a tower hits it.",
        Mode = TutorialDialogModes.ConfirmButton, Align = Valigns.Middle,
    });
}
