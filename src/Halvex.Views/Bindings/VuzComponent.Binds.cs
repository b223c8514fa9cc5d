using System.Globalization;
using Halvex;
using Halvex.EngineVuz;
using Halvex.Vuz;
using Halvex.Vuz.Operators;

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
        else
        {
            var value = new BoundValue(code.TrimStart('@'));
            if (!Apply(value, target, name)) return null;
            if (!code.StartsWith('@')) BindPath(code, value);
            // An expression without a result gives 0, as a colour an invisible one.
            else if (!BindExpression(value, name == "color" ? result => value.Set(result ?? 0) : value.Set)) return null;
        }
        return name;
    }

    /// <summary>Lets a value change an object; false when the object lacks the part for it.</summary>
    static bool Apply(BoundValue value, SceneObject target, string name)
    {
        var applied = name switch
        {
            "active" => value.ApplyActive(target, static value => value is true),
            "enabled" => value.ApplyEnabled(target, static value => value is true),
            "text" => value.ApplyText(target, static value => Convert.ToString(value, CultureInfo.InvariantCulture)),
            "color" => value.ApplyColor(target, ToColor),
            _ => value,
        };
        // Where the part is missing, the value itself comes back.
        return applied != value;
    }

    /// <summary>Reads 0xRRGGBBAA. Expressions give numbers of any kind, so the same colour may come signed or not.</summary>
    static Color ToColor(object? value)
    {
        switch (value)
        {
            case Color color: return color;
            case int signed: return FromBytes((uint)signed);
            case uint unsigned: return FromBytes(unsigned);
            case double number when Math.Round(number) is >= int.MinValue and <= uint.MaxValue:
                return FromBytes((uint)(long)Math.Round(number));
            case double number: throw new OverflowException(FormattableString.Invariant($"{number} is no colour."));
            default: return Color.Black;
        }

        static Color FromBytes(uint rgba) => Color.Rgb((int)(rgba >> 8)) with { A = (rgba & 255) / 255f };
    }

    void BindPath(VuzPath path, BoundValue value)
    {
        Listeners += _tree.AddDataListener<object?>(path, value.Set, Tag);
        // A path that was never written leaves the object as it was made.
        if (_tree.GetNode(path) is { } node) value.Set(node.GetData());
    }

    void BindClick(SceneObject target, VuzPath path)
    {
        if (target.FindButton() is not { } button) return;
        OnClick(button, () => _tree.DoAction(path));
        OnClick(button, () => (_tree.GetData(path) as Action)?.Invoke());
    }

    bool BindExpression(BoundValue value, Action<object?> effect)
    {
        try
        {
            Listeners += new ExpressionBinding(_tree, GetExpression(), ExpressionFunctions.Compile(value.Code), effect, value.Report, Tag);
            return true;
        }
        catch (Jint.ScriptPreparationException e)
        {
            value.Report(e);
            return false;
        }
    }

    /// <summary>What a binding text follows. Its errors are logged, and never reach the code that writes the value.</summary>
    sealed class BoundValue(string code) : VuzSourceListener<object?>
    {
        public string Code => code;

        public void Set(object? value)
        {
            try
            {
                HandleCallBack(value);
            }
            catch (Exception e)
            {
                Report(e);
            }
        }

        public void Report(Exception error) => Logs.LogError($"Expression Error : {code} ({error.Message})");

        protected override void Detach() { }
    }
}
