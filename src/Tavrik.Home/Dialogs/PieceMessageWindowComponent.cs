/*
 * Fills in the picture and the words of a request before opening the window in the requested mode
 * and alignment, while the base class reads the mode and the callback through the two overrides.
 */
namespace Tavrik;

/// <summary>A message of a lesson about a piece, with the picture of the piece.</summary>
public sealed class PieceMessageWindowComponent : TutorialWindow<PieceMessageVo>
{
    Image _piece = null!;
    Label _message = null!;

    protected override TutorialDialogModes GetMode(PieceMessageVo vo) => vo.Mode;
    protected override Action? GetCallback(PieceMessageVo vo) => vo.CallBack;

    protected override void Ask(PieceMessageVo vo)
    {
        _piece.Picture = PieceInfoManager.Global.GetInfo(vo.PieceKey)?.GetPieceSprite();
        // An unknown key or a piece without a sprite leaves only the words.
        _piece.Active = _piece.Picture != null;
        _message.Text = vo.Message ?? "";
        Open(vo.Mode, vo.Align);
    }

    protected override SceneObject BuildWindow() => Window(new(),
        Row(16, _piece = Image(null, 96, 96), _message = Label("", 26, Palette.Ink, width: 290)), MakeNextButton());
}
