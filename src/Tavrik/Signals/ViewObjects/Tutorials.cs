namespace Tavrik.ClientModel;

/// <summary>Opens the guide dialog with one message, from a character or with a picture.</summary>
[Record("d60c9a25-988b-4763-b560-5d5912dbc2ae")]
public partial class TutorialMessageVo : ViewObject
{
    public string? Message;
    public TutorialCharacterTypes Character;

    /// <summary>Character and text stand on the right.</summary>
    public bool RightSideMode;

    /// <summary>A picture in place of the character.</summary>
    public TutorialImgId ImgId;

    public Valigns Align;
    public TutorialDialogModes Mode;
    [Local] public Action? CallBack;
}

/// <summary>Opens the guide dialog with a talk.</summary>
[Record("84ae1788-7f0f-4551-9061-afc135a9bc6f")]
public partial class DialogSequenceVo : ViewObject
{
    public DialogSequenceInfo? Dialog;

    /// <summary>Runs after the last line.</summary>
    [Local] public Action? CallBack;
}

/// <summary>Opens the message that shows a piece of the board.</summary>
[Record("c9c6e478-aef8-4a9d-8bec-6594b7419cfe")]
public partial class PieceMessageVo : ViewObject
{
    public string? Message;
    public string? PieceKey;
    public Valigns Align;
    public TutorialDialogModes Mode;
    [Local] public Action? CallBack;
}

/// <summary>Adds a pointing finger when <c>Rexes.FingerTips</c> is set to it.</summary>
[Record("45fb1738-aa16-455c-bb58-a5b28829b4b5")]
public partial class FingerTipsVo : ViewObject
{
    public FingerDir Direction;

    /// <summary>What the finger points at and follows.</summary>
    [Local] public SceneObject? Obj;

    public float OffsetX;
    public float OffsetY;

    /// <summary>Written by the view: the finger's index among those that are shown.</summary>
    public int ReturnIndex;
}
