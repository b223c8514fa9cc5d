/*
 * Opens one window per sample by sending its request record. Show draws a night background,
 * creates the windows and then calls the sample's Open, which passes the record to the global
 * mapper. A new sample only needs a Name and an Open.
 */
using Tavrik.Samples;

namespace Tavrik;

/// <summary>A common dialog in front of a page, with a text from the game.</summary>
abstract class DialogSample : ScreenSample
{
    public sealed override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Night").Center());
        // Comes before Open, because the request needs a window that already exists to handle it.
        SceneWindows.Make();
        Open();
    }

    protected abstract void Open();
    protected static void Open<T>(T record) => VuzMapper.Global.Handle(record);
}

sealed class OkSample : DialogSample
{
    public override string Name => "window-ok";
    protected override void Open() => Open(new OkDialogVo { Message = ClientText.ShopChestIsInCD });
}

sealed class YesNoSample : DialogSample
{
    public override string Name => "window-yes-no";
    protected override void Open() => Open(new YesNoDialogVo { Message = TextHelper.GetText("ClientText.Text_ChallengeWelcome") });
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

    protected override void Open() => Open(new PieceMessageVo
    {
        PieceKey = "Piece_Tomato", Message = TextHelper.GetText("Tip_Runs"), Mode = TutorialDialogModes.ConfirmButton,
    });
}

sealed class GuideSample : DialogSample
{
    public override string Name => "window-guide";

    /// <summary>
    /// Without this entry in the data, the dialog gets a null talk, has no callback to run and
    /// shows nothing.
    /// </summary>
    protected override void Open() =>
        Open(new DialogSequenceVo { Dialog = DataStorage.GetObject<DialogSequenceInfo>("Quest_Harbour8_Site")! });
}

sealed class LessonPictureSample : DialogSample
{
    public override string Name => "window-lesson-picture";

    /// <summary>
    /// ImgId replaces the speaker with a picture, and the middle alignment keeps the dialog at its
    /// normal talk position.
    /// </summary>
    protected override void Open() => Open(new TutorialMessageVo
    {
        ImgId = TutorialImgId.StickFull, Message = TextHelper.GetText("Tip_Full"),
        Mode = TutorialDialogModes.ConfirmButton, Align = Valigns.Middle,
    });
}
