namespace Tavrik.Helpers;

public static class ButtonHelper
{
    static readonly Color _dimmed = new(0.5f, 0.5f, 0.5f);

    /// <summary>
    /// Enables or disables a control. A disabled control shows its skin's drawing for this state, or a darker picture
    /// if there is none.
    /// </summary>
    public static void SetEnabledWithEffect(Control control, bool enabled)
    {
        control.Interactable = enabled;
        if (control is Button { Skin.Disabled: not null } button) button.Grey = !enabled;
        else if (((control as Button)?.Face ?? control.Object.Get<Image>()) is { Picture: not null } image)
            image.Color = enabled ? Color.White : _dimmed;
    }
}
