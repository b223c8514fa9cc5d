namespace Tavrik.ClientModel;

/// <summary>Opens the dialog with one button.</summary>
[Record("de76e10c-7e27-4802-90ca-a4aa5beaf1c3")]
public partial class OkDialogVo : ViewObject
{
    /// <summary>Closes the other windows of the dialog's layer first.</summary>
    public bool ForceClose;

    public Valigns Align;
    public string? Message;
    [Local] public Action? OnOk;
}

/// <summary>Opens the dialog that asks a question.</summary>
[Record("84199659-393e-4f8d-83d5-58db2ab66875")]
public partial class YesNoDialogVo : ViewObject
{
    /// <summary>Closes the other windows of the dialog's layer first.</summary>
    public bool ForceClose;

    public Valigns Align;
    public string? Message;

    /// <summary>The yes button promises an advertisement; <see cref="OnYes"/> plays it.</summary>
    public bool Ads;

    [Local] public Action? OnYes;
    [Local] public Action? OnNo;
}

/// <summary>Opens the dialog of the start-up, when the game's texts aren't there yet.</summary>
[Record("0e486fb0-6251-4b07-a406-d2f63dc96356")]
public partial class CommonDialogVo : ViewObject
{
    public string? ButtonText;
    public string? ContentText;
    [Local] public Action? OnClick;
}

/// <summary>Tells in a dialog with one button why a request failed.</summary>
[Record("a669c95b-dfc0-4bac-a28b-d2467ca43f71")]
public partial class ErrorResultVo : ViewObject
{
    /// <summary>For the log; the player reads the words of <see cref="StatusCode"/>.</summary>
    public string? Message;

    public string? StatusCode;
    [Local] public Action? CallBack;
}

/// <summary>Opens the window with what the player has to do before a main level can start.</summary>
[Record("ec0b5802-bab3-4722-a29c-269ed3585504")]
public partial class MainLevelConditionDialogVo : ViewObject
{
    public LevelConditionInfo? Condition;

    /// <summary>The level was won before, so its reward is gone.</summary>
    public bool IsClaimed;

    /// <summary>Starts the level.</summary>
    [Local] public Action? OnOk;
}

/// <summary>Opens the settings.</summary>
[Record("27ce3252-77dd-45cc-bd58-f1a064be29b7")]
public partial class SettingVo : ViewObject
{
    public static readonly SettingVo Empty = new();
}
