namespace Tavrik.ClientModel;

/// <summary>Opens the dialog for lessons with one message. It shows a speaker or a picture.</summary>
[Record("d60c9a25-988b-4763-b560-5d5912dbc2ae")]
public partial class TutorialMessageVo : ViewObject
{
    public string? Message;
    public TutorialCharacterTypes Character;

    /// <summary>Whether speaker and text are on the right.</summary>
    public bool RightSideMode;

    /// <summary>A picture in place of the speaker.</summary>
    public TutorialImgId ImgId;

    public Valigns Align;
    public TutorialDialogModes Mode;
    [NotWritten] public Action? CallBack;
}

/// <summary>Opens the dialog for lessons with a talk.</summary>
[Record("84ae1788-7f0f-4551-9061-afc135a9bc6f")]
public partial class DialogSequenceVo : ViewObject
{
    public DialogSequenceInfo? Dialog;

    /// <summary>Called after the last line.</summary>
    [NotWritten] public Action? CallBack;
}

/// <summary>Opens a message with the picture of a piece.</summary>
[Record("c9c6e478-aef8-4a9d-8bec-6594b7419cfe")]
public partial class PieceMessageVo : ViewObject
{
    public string? Message;
    public string? PieceKey;
    public Valigns Align;
    public TutorialDialogModes Mode;
    [NotWritten] public Action? CallBack;
}

/// <summary>Adds a finger that points at an object. Set <see cref="Rexes.FingerTips"/> to this record.</summary>
[Record("45fb1738-aa16-455c-bb58-a5b28829b4b5")]
public partial class FingerTipsVo : ViewObject
{
    public FingerDir Direction;

    /// <summary>The object at which the finger points. The finger follows it.</summary>
    [NotWritten] public SceneObject? Obj;

    public float OffsetX;
    public float OffsetY;

    /// <summary>The index of the new finger, which the view sets.</summary>
    public int ReturnIndex;
}
