namespace Tavrik.ClientModel;

/// <summary>Opens a dialog with a message and one button.</summary>
[Record("de76e10c-7e27-4802-90ca-a4aa5beaf1c3")]
public partial class OkDialogVo : ViewObject
{
    /// <summary>Whether to close the other windows in the dialog's layer first.</summary>
    public bool ForceClose;

    public Valigns Align;
    public string? Message;
    [NotWritten] public Action? OnOk;
}

/// <summary>Opens a dialog with a question.</summary>
[Record("84199659-393e-4f8d-83d5-58db2ab66875")]
public partial class YesNoDialogVo : ViewObject
{
    /// <summary>Whether to close the other windows in the dialog's layer first.</summary>
    public bool ForceClose;

    public Valigns Align;
    public string? Message;

    /// <summary>Whether the yes button has the sign for an advertisement. <see cref="OnYes"/> has to play it.</summary>
    public bool Ads;

    [NotWritten] public Action? OnYes;
    [NotWritten] public Action? OnNo;
}

/// <summary>Opens a dialog that can be used before the game's texts are loaded.</summary>
[Record("0e486fb0-6251-4b07-a406-d2f63dc96356")]
public partial class CommonDialogVo : ViewObject
{
    public string? ButtonText;
    public string? ContentText;
    [NotWritten] public Action? OnClick;
}

/// <summary>Opens a dialog that explains why a request has failed.</summary>
[Record("a669c95b-dfc0-4bac-a28b-d2467ca43f71")]
public partial class ErrorResultVo : ViewObject
{
    /// <summary>This text isn't shown. The player reads the text for the <see cref="StatusCode"/>.</summary>
    public string? Message;

    public string? StatusCode;
    [NotWritten] public Action? CallBack;
}

/// <summary>Opens the window with the condition that the player has to meet before a main level can start.</summary>
[Record("ec0b5802-bab3-4722-a29c-269ed3585504")]
public partial class MainLevelConditionDialogVo : ViewObject
{
    public LevelConditionInfo? Condition;

    /// <summary>Whether the player has already won the level and received its reward.</summary>
    public bool IsClaimed;

    /// <summary>Starts the level.</summary>
    [NotWritten] public Action? OnOk;
}

/// <summary>Opens the settings.</summary>
[Record("27ce3252-77dd-45cc-bd58-f1a064be29b7")]
public partial class SettingVo : ViewObject
{
    public static readonly SettingVo Empty = new();
}
