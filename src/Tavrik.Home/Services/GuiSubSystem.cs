/*
 * Sets up the links between input, scenes and windows when the module starts, and serves as the
 * IGuiService. Window calls are passed on to the WindowManagerComponent that is registered at that
 * moment. OnStart calls the Listen methods of this class, which subscribe to signals, and
 * RaiseEvent turns button presses and scene changes into controller actions.
 */
namespace Tavrik.SubSystems;

/// <summary>Connects the screens: opens windows by their type, changes the scene, and notifies scripts of each pressed button.</summary>
public sealed partial class GuiSubSystem : VuzModule, IGuiService
{
    /// <summary>
    /// Looked up on each access and not stored. While there is none, the methods below return null
    /// or false, or do nothing.
    /// </summary>
    static WindowManagerComponent? Windows => VuzMapper.Global.Get<WindowManagerComponent>();

    public T? PopUp<T>(bool forceCloseOthers, Valigns align) where T : PopUpWindowComponent =>
        Windows?.PopUpWindow<T>(forceCloseOthers, align);
    public void CloseWindow<T>() where T : PopUpWindowComponent => Windows?.CloseWindow<T>();
    public T? GetWindow<T>() where T : PopUpWindowComponent => Windows?.GetWindowComponent<T>();
    public bool IsWindowPopped(WindowLayers layer) => Windows?.IsWindowPopped(layer) == true;
    public bool IsWindowPopped<T>() where T : PopUpWindowComponent => Windows?.IsWindowPopped<T>() == true;

    protected override void OnStart()
    {
        Provide<IGuiService>(this);
        ListenToScenes();
        ListenToInput();
        ListenToPages();

        Mapper.HandlerUnsolved += static (_, record) => Logs.LogWarning($"No window takes a {record.RequestType.Name}.");
        TooltipTrigger.FindText = static key => DataStorage.GetObject<ClientTextInfo>(key)?.Text;
        VuzComponent.ButtonClick += static id => RaiseEvent(GuiTypes.ButtonClick, "VuzId." + id);
        Rexes.NormalButton_Click.AddActionListener(PlayClick);
        Rexes.CloseButton_Click.AddActionListener(PlayClick);
        Rexes.GuiOpenSetting.AddActionListener(() => Handle(SettingVo.Empty));
        Sender.CharacterLevelUpNotifyNotify += static _ => Rexes.RequireCharacterLevelUpPop.Value = true;
    }

    /// <summary>The player can't press anything while a script or the gate prevents it, or while the connection is weak.</summary>
    void ListenToInput()
    {
        Listeners += Rexes.IsGameSignalWeak.AsVuzListener().Subscribe(static _ => Update());
        Listeners += Rexes.GuiInputEnabledCustom.AsVuzListener().Subscribe(static _ => Update());
        // Sets the value once at the start, without relying on a change of either source.
        Update();

        // Both sources must allow input: if a script enables it while the signal is weak, the
        // result stays false until the signal recovers.
        static void Update() => Rexes.GuiInputEnabled.Value = Rexes.GuiInputEnabledCustom.Value && !Rexes.IsGameSignalWeak.Value;
    }

    // Most buttons play their sound themselves.
    static void PlayClick(Control control)
    {
        // Plays the common click for a control that isn't a Button, and for a Button whose skin is
        // missing or has no sound. Otherwise two sounds would overlap.
        if (control is not Button { Skin.Sound: not null }) Rexes.PlayClick.Invoke();
    }

    static void RaiseEvent(string eventKey, string value = "") => Rexes.DoControllerAction.Invoke(new(eventKey, value));
}
