using Halvex.EngineVuz.Operators;
using Halvex.Vuz;

namespace Halvex.EngineVuz;

/// <summary>Chains of listeners that begin or end at a control.</summary>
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

    /// <summary>The clicks of an object's button; nothing ever, when it has none.</summary>
    public static IVuzListener<object?> ButtonClickAsVuzListener(this SceneObject obj) =>
        obj.FindButton() is { } button ? new ButtonClick(button) : EmptyVuzListener<object?>.Empty;

    public static IVuzListener<T> ApplyActive<T>(this IVuzListener<T> source, SceneObject target, Func<T, bool> rule) =>
        new ApplyActive<T>(source, target, rule);

    public static IVuzListener<T> ApplyText<T>(this IVuzListener<T> source, Label target, Func<T, string?> rule) =>
        new ApplyText<T>(source, target, rule);

    /// <summary>Sets the object's text; without one, the source comes back as it was.</summary>
    public static IVuzListener<T> ApplyText<T>(this IVuzListener<T> source, SceneObject target, Func<T, string?> rule) =>
        target.FindLabel() is { } label ? source.ApplyText(label, rule) : source;

    public static IVuzListener<T> ApplyColor<T>(this IVuzListener<T> source, Graphic target, Func<T, Color> rule) =>
        new ApplyColor<T>(source, target, rule);

    /// <summary>Sets the colour of the object's picture or text; without one, the source comes back as it was.</summary>
    public static IVuzListener<T> ApplyColor<T>(this IVuzListener<T> source, SceneObject target, Func<T, Color> rule) =>
        target.FindGraphic() is { } graphic ? source.ApplyColor(graphic, rule) : source;

    /// <summary>Lets the object's control be used, or not; without one, the source comes back as it was.</summary>
    public static IVuzListener<T> ApplyEnabled<T>(this IVuzListener<T> source, SceneObject target, Func<T, bool> rule) =>
        target.Get<Control>() is { } control ? new ApplyEnabled<T>(source, control, rule) : source;

    /// <summary>The object's child of that name.</summary>
    public static SceneObject? FindChild(this SceneObject obj, string name) => obj.Child(name);

    /// <summary>What makes an object a button: a <see cref="Button"/>, or a plain control that only knows clicks.</summary>
    public static Control? FindButton(this SceneObject obj) =>
        obj.Get<Button>() ?? (obj.Get<Control>() is { } control && control.GetType() == typeof(Control) ? control : null);

    /// <summary>The object's own text, or the one on its button or toggle.</summary>
    internal static Label? FindLabel(this SceneObject obj) => obj.Get<Label>() ?? obj.Get<Button>()?.Label ?? obj.Get<Toggle>()?.Label;

    /// <summary>The object's own picture or text, or its button's face.</summary>
    internal static Graphic? FindGraphic(this SceneObject obj) => obj.Get<Graphic>() ?? obj.Get<Button>()?.Face;
}
