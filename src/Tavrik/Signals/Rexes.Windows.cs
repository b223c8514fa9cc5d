/*
 * Gathers the signals that open, close and lock windows, show messages and report clicks on
 * buttons. Requests are actions, while the state of dialogs and of the input is kept in properties
 * that can be read at any time. The two click actions at the end lie under "EngineVuz.Class."
 * followed by the class of the button, so that class and the path have to agree.
 */
namespace Tavrik;

// Windows, their input, and buttons.
partial class Rexes
{
    public static readonly VuzProperty<bool> LoadingScreenLock = new(VuzTree.Global, "Gui.LoadingScreenLock");
    public static readonly VuzAction PerformGuiDisplay = new(VuzTree.Global, "Gui.Actions.PerformGuiDisplay");
    /// <summary>
    /// A property rather than an action, so the request can still be read after the moment in which
    /// it was made.
    /// </summary>
    public static readonly VuzPropertyCached<bool> RequireCharacterLevelUpPop = new(VuzTree.Global, "Gui.RequireCharacterLevelUpPop");
    public static readonly VuzPropertyCached<bool> RequireCharacterRankUpPop = new(VuzTree.Global, "Gui.RequireCharacterRankUpPop");
    /// <summary>
    /// Read this to learn whether input is possible now, because GuiInputEnabledCustom alone
    /// doesn't tell that the connection is weak.
    /// </summary>
    public static readonly VuzPropertyCached<bool> GuiInputEnabled = new(VuzTree.Global, "Gui.InputEnabled", true);

    /// <summary>
    /// Whether scripts and the gate allow input. <see cref="GuiInputEnabled"/> is also false while the connection is weak.
    /// </summary>
    public static readonly VuzPropertyCached<bool> GuiInputEnabledCustom = new(VuzTree.Global, "Gui.GuiInputEnabledCustom", true);

    public static readonly VuzPropertyCached<bool> GuiScreenDragEnabled = new(VuzTree.Global, "Gui.ScreenDragEnabled", true);
    public static readonly VuzAction<LogMessageType, string> AddUiLog = new(VuzTree.Global, "Gui.Actions.AddUiLog");
    /// <summary>
    /// Has the same arguments as AddUiLog, so only the path keeps the two apart. It is "AddResLog",
    /// without the Ui of the field.
    /// </summary>
    public static readonly VuzAction<LogMessageType, string> AddUiResLog = new(VuzTree.Global, "Gui.Actions.AddResLog");
    /// <summary>
    /// Null is a valid value, so listeners have to handle it before they read the dialog's data.
    /// CountDownDialog and FingerTips allow null too.
    /// </summary>
    public static readonly VuzPropertyCached<LoginDialogVo?> LoginDialog = new(VuzTree.Global, "Gui.Panel.LoginDialog");
    public static readonly VuzPropertyCached<EmptyVo?> CountDownDialog = new(VuzTree.Global, "Gui.Panel.CountDownDialog");
    /// <summary>
    /// Gets true as its starting value. It is shared state, so a value set for one dialog stays
    /// until something changes it.
    /// </summary>
    public static readonly VuzPropertyCached<bool> YesNoDialog_EnableCancel =
        new(VuzTree.Global, "Gui.Panel.YesNoDialog_EnableCancel", true);
    public static readonly VuzAction ClosePopupWindows = new(VuzTree.Global, "Gui.ClosePopupWindows");
    public static readonly VuzProperty<bool> IsAnyWindowPopped = new(VuzTree.Global, "Gui.IsAnyWindowPopped");
    public static readonly VuzAction GuiOpenSetting = new(VuzTree.Global, "Gui.OpenSetting");
    public static readonly VuzAction<string> GuiShowCenterNotifyText = new(VuzTree.Global, "Gui.GuiShowCenterNotifyText");
    public static readonly VuzPropertyCached<FingerTipsVo?> FingerTips = new(VuzTree.Global, "Gui.FingerTips");
    public static readonly VuzAction<PlayerSides> ShowTurnDialog = new(VuzTree.Global, "Gui.ShowTurnDialog");

    /// <summary>Raised for each click on a button of the class "NormalButton".</summary>
    public static readonly VuzAction<Control> NormalButton_Click = new(VuzTree.Global, "EngineVuz.Class.NormalButton.Click");

    /// <summary>Raised for each click on a button of the class "CloseButton".</summary>
    public static readonly VuzAction<Control> CloseButton_Click = new(VuzTree.Global, "EngineVuz.Class.CloseButton.Click");
}
