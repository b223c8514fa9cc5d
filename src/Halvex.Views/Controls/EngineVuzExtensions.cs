using Halvex.EngineVuz.Operators;
using Halvex.Vuz;

namespace Halvex.EngineVuz;

/// <summary>Starts or ends chains of listeners at a control.</summary>
public static class EngineVuzExtensions
{
    public static IVuzListener<object?> AsVuzListener(this Button button)
    {
        ArgumentNullException.ThrowIfNull(button);
        return new ButtonClick(button);
    }

    public static IVuzListener<bool> AsVuzListener(this Toggle toggle)
    {
        ArgumentNullException.ThrowIfNull(toggle);
        return new ToggleClick(toggle);
    }

    public static IVuzListener<int> AsVuzListener(this DropDown dropdown)
    {
        ArgumentNullException.ThrowIfNull(dropdown);
        return new DropdownChanged(dropdown);
    }

    /// <summary>Listens to the clicks of an object's button. Without a button, there are never any values.</summary>
    public static IVuzListener<object?> ButtonClickAsVuzListener(this SceneObject obj) =>
        obj.FindButton() is { } button ? new ButtonClick(button) : EmptyVuzListener<object?>.Empty;

    public static IVuzListener<T> ApplyActive<T>(this IVuzListener<T> source, SceneObject target, Func<T, bool> rule) =>
        new ApplyActive<T>(source, target, rule);

    public static IVuzListener<T> ApplyText<T>(this IVuzListener<T> source, Label target, Func<T, string?> rule) =>
        new ApplyText<T>(source, target, rule);

    /// <summary>Applies the values to the object's text. If it has none, returns the source itself.</summary>
    public static IVuzListener<T> ApplyText<T>(this IVuzListener<T> source, SceneObject target, Func<T, string?> rule) =>
        target.FindLabel() is { } label ? source.ApplyText(label, rule) : source;

    public static IVuzListener<T> ApplyColor<T>(this IVuzListener<T> source, Graphic target, Func<T, Color> rule) =>
        new ApplyColor<T>(source, target, rule);

    /// <summary>Applies the values to the colour of the object's picture or text. If it has none, returns the source itself.</summary>
    public static IVuzListener<T> ApplyColor<T>(this IVuzListener<T> source, SceneObject target, Func<T, Color> rule) =>
        target.FindGraphic() is { } graphic ? source.ApplyColor(graphic, rule) : source;

    /// <summary>Enables or disables the object's control. If it has none, returns the source itself.</summary>
    public static IVuzListener<T> ApplyEnabled<T>(this IVuzListener<T> source, SceneObject target, Func<T, bool> rule) =>
        target.Get<Control>() is { } control ? new ApplyEnabled<T>(source, control, rule) : source;

    public static SceneObject? FindChild(this SceneObject obj, string name) => obj.Child(name);

    /// <summary>
    /// Returns the object's <see cref="Button"/>, or a plain <see cref="Control"/>, which can only be clicked. Toggles,
    /// sliders and other controls aren't buttons.
    /// </summary>
    public static Control? FindButton(this SceneObject obj) =>
        obj.Get<Button>() ?? (obj.Get<Control>() is { } control && control.GetType() == typeof(Control) ? control : null);

    /// <summary>Returns the text of the object itself, or the one on its button or toggle.</summary>
    internal static Label? FindLabel(this SceneObject obj) => obj.Get<Label>() ?? obj.Get<Button>()?.Label ?? obj.Get<Toggle>()?.Label;

    /// <summary>Returns the picture or text of the object itself, or the face of its button.</summary>
    internal static Graphic? FindGraphic(this SceneObject obj) => obj.Get<Graphic>() ?? obj.Get<Button>()?.Face;
}
