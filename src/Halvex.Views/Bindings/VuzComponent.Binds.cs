using Halvex;
using Halvex.EngineVuz;
using Halvex.Vuz;
using Halvex.Vuz.Operators;

// Reads the binding texts.
partial class VuzComponent
{
    /// <summary>Creates the binding for a text. Returns the name of the bound property, or null if nothing was bound.</summary>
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
            // If the expression for a colour has no result, the colour is 0, which is transparent.
            else if (!BindExpression(value, name == "color" ? result => value.Set(result ?? 0) : value.Set)) return null;
        }
        return name;
    }

    /// <summary>Applies all future values to a property of an object. Returns false if the object doesn't have this property.</summary>
    static bool Apply(BoundValue value, SceneObject target, string name)
    {
        var applied = name switch
        {
            "active" => value.ApplyActive(target, static value => value is true),
            "enabled" => value.ApplyEnabled(target, static value => value is true),
            "text" => value.ApplyText(target, static value => Convert.ToString(value)),
            "color" => value.ApplyColor(target, ToColor),
            _ => value,
        };
        // The methods above return the value itself if the property is missing.
        return applied != value;
    }

    /// <summary>
    /// Reads a colour as 0xRRGGBBAA. The numbers from expressions can have different types, so the same colour can be
    /// signed or unsigned.
    /// </summary>
    static Color ToColor(object? value)
    {
        switch (value)
        {
            case Color color: return color;
            case int signed: return FromBytes((uint)signed);
            case uint unsigned: return FromBytes(unsigned);
            case double number when Math.Round(number) is >= int.MinValue and <= uint.MaxValue:
                return FromBytes((uint)(long)Math.Round(number));
            case double number: throw new OverflowException($"{number} is no colour.");
            default: return Color.Black;
        }

        static Color FromBytes(uint rgba) => Color.Rgb((int)(rgba >> 8)) with { A = (rgba & 255) / 255f };
    }

    void BindPath(VuzPath path, BoundValue value)
    {
        Listeners += _tree.AddDataListener<object?>(path, value.Set, Tag);
        // If the path has never been set, the object stays as it was built.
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

    /// <summary>The value of a binding text. Errors are only logged, so that they don't reach the code that changes the value.</summary>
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
