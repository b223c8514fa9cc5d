using System.Globalization;
using Halvex;
using Halvex.EngineVuz;
using Halvex.Vuz;
using Tavrik.Helpers;

// Reads the binding texts.
partial class VuzComponent
{
    /// <summary>Creates the binding for a text and returns the name of its target; null when it binds nothing.</summary>
    string? ParseBind(string text)
    {
        var splitter = text.IndexOf(':');
        if (splitter <= 0) return null;
        VuzPath key = text[..splitter].Trim();
        var code = text[(splitter + 1)..].Trim();
        if (key.Count == 0 || code == "") return null;

        var target = Object;
        foreach (var item in key.Items.SkipLast(1))
        {
            if (target.FindChild(item.ToString()) is not { } child)
            {
                Logs.LogError($"Child game object not found : {key}");
                return null;
            }
            target = child;
        }

        var name = key[key.Count - 1].ToString();
        if (name == "") Logs.LogError("Name is not defined.");
        else if (name == "click" && !code.StartsWith('@')) BindClick(target, code);
        else if (EffectOf(target, name) is not { } effect) return null;
        else if (!code.StartsWith('@')) BindPath(code, effect);
        // An expression without a result gives 0, as a colour an invisible one.
        else if (!BindExpression(code.TrimStart('@'), name == "color" ? value => effect(value ?? 0) : effect)) return null;
        return name;
    }

    /// <summary>What a value does to an object; nothing when the object lacks the part for it.</summary>
    static Action<object?>? EffectOf(SceneObject target, string name) => name switch
    {
        "active" => value => target.Active = value is true,
        "enabled" when target.Get<Control>() is { } control => value => ButtonHelper.SetEnabledWithEffect(control, value is true),
        "text" when target.FindLabel() is { } label => value => label.Text = Convert.ToString(value, CultureInfo.InvariantCulture) ?? "",
        "color" when target.FindGraphic() is { } graphic => value => graphic.Color = ToColor(value),
        _ => null,
    };

    /// <summary>Reads 0xRRGGBBAA. Expressions give numbers of any kind, so the same colour may come signed or not.</summary>
    static Color ToColor(object? value)
    {
        switch (value)
        {
            case Color color: return color;
            case int signed: return FromBytes((uint)signed);
            case uint unsigned: return FromBytes(unsigned);
            case double number when Math.Round(number) is >= int.MinValue and <= uint.MaxValue: return FromBytes((uint)(long)Math.Round(number));
            case double number: throw new OverflowException(FormattableString.Invariant($"{number} is no colour."));
            default: return Color.Black;
        }

        static Color FromBytes(uint rgba) => Color.Rgb((int)(rgba >> 8)) with { A = (rgba & 255) / 255f };
    }

    void BindPath(VuzPath path, Action<object?> effect)
    {
        Listeners += _tree.AddDataListener<object?>(path, Apply, Tag);
        // A path that was never written leaves the object as it was made.
        if (_tree.GetNode(path) is { } node) Apply(node.GetData());

        void Apply(object? value)
        {
            try
            {
                effect(value);
            }
            catch (Exception e)
            {
                Report(path.ToString(), e);
            }
        }
    }

    void BindClick(SceneObject target, VuzPath path)
    {
        if (target.FindButton() is not { } button) return;
        OnClick(button, () => _tree.DoAction(path));
        OnClick(button, () => (_tree.GetData(path) as Action)?.Invoke());
    }

    bool BindExpression(string expression, Action<object?> effect)
    {
        try
        {
            Listeners += new ExpressionBinding(_tree, GetExpression(), ExpressionFunctions.Compile(expression),
                effect, e => Report(expression, e), Tag);
            return true;
        }
        catch (Jint.ScriptPreparationException e)
        {
            Report(expression, e);
            return false;
        }
    }

    // Errors of a binding must not reach the code that writes the value.
    static void Report(string code, Exception error) => Logs.LogError($"Expression Error : {code} ({error.Message})");
}
