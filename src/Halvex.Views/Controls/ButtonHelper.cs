namespace Tavrik.Helpers;

/// <summary>Enables and disables controls visibly.</summary>
public static class ButtonHelper
{
    static readonly Color _dimmed = new(0.5f, 0.5f, 0.5f);

    /// <summary>Lets a control be used, or not and darkens its picture. One with a drawing for that state shows this instead.</summary>
    public static void SetEnabledWithEffect(Control control, bool enabled)
    {
        control.Interactable = enabled;
        if (control is Button { Skin.Disabled: not null } button)
            button.Grey = !enabled;
        else if (((control as Button)?.Face ?? control.Object.Get<Image>()) is { Picture: not null } image)
            image.Color = enabled ? Color.White : _dimmed;
    }
}
