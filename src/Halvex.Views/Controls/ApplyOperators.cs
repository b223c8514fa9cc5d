using Halvex.Vuz;

namespace Halvex.EngineVuz.Operators;

/// <summary>The end of a chain of listeners, which applies each value to a part of a view.</summary>
public abstract class ApplyOperator<T> : VuzListenerBase<T, T>
{
    private protected ApplyOperator(IVuzListener<T> source, object target, Delegate rule, Action<T> apply) : base(source)
    {
        ArgumentNullException.ThrowIfNull(target);
        ArgumentNullException.ThrowIfNull(rule);
        source.Subscribe(apply);
    }
}

/// <summary>Shows or hides an object.</summary>
public sealed class ApplyActive<T>(IVuzListener<T> source, SceneObject target, Func<T, bool> rule)
    : ApplyOperator<T>(source, target, rule, value => target.Active = rule(value));

/// <summary>Enables or disables a control.</summary>
public sealed class ApplyEnabled<T>(IVuzListener<T> source, Control target, Func<T, bool> rule)
    : ApplyOperator<T>(source, target, rule, value => Tavrik.Helpers.ButtonHelper.SetEnabledWithEffect(target, rule(value)));

/// <summary>Sets the text of a label.</summary>
public sealed class ApplyText<T>(IVuzListener<T> source, Label target, Func<T, string?> rule)
    : ApplyOperator<T>(source, target, rule, value => target.Text = rule(value) ?? "");

/// <summary>Sets the colour of a picture or text.</summary>
public sealed class ApplyColor<T>(IVuzListener<T> source, Graphic target, Func<T, Color> rule)
    : ApplyOperator<T>(source, target, rule, value => target.Color = rule(value));
