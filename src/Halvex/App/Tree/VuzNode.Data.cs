using System.Collections;

namespace Halvex.Vuz.VirtualDom;

partial class VuzNode
{
    public object? GetData() => _computed == null ? _data : _computed.GetData();

    /// <summary>Stores a value and notifies the listeners. If the node has a getter and setter, only calls the setter.</summary>
    public void SetData(object? value)
    {
        if (_computed != null) _computed.SetData(value);
        else Store(value);
    }

    /// <summary>Stores a value if there is none yet.</summary>
    public void SetDefaultData(object? value)
    {
        if (_computed == null && _data == null) Store(value);
    }

    /// <summary>Stores a value, and each of its properties and items in a child node. Older child nodes are removed.</summary>
    public void SetDataDeep(object? value)
    {
        if (_computed != null)
        {
            _computed.SetData(value);
            return;
        }
        Clear();
        Store(value);
        foreach (var name in ObjectType.GetPropertyNames(value))
            EnsureNode(new(name, -1)).SetDataDeep(ObjectType.GetProperty(value, name));
        if (value is not IList list) return;
        for (var i = 0; i < list.Count; i++) EnsureNode(new(null, i)).SetDataDeep(list[i]);
    }

    /// <summary>Sends the current value to the listeners again.</summary>
    public void UpdateData() => _listener?.DispatchData(GetData());

    /// <summary>Replaces the value by a getter and a setter. They are removed by null, or by disposing the handle.</summary>
    public IDisposable SetComputed(ComputedData? computed)
    {
        Install(computed);
        return new DisposableAction(() => Install(null));
    }

    public void Clear()
    {
        _data = null;
        _computed = null;
        _childNodes?.Clear();
    }

    /// <summary>Returns a short description of the value for monitors.</summary>
    public string GetBreifString()
    {
        var text = GetData() switch
        {
            null => IsTerminal ? "null" : "",
            string value => $"\"{value}\"",
            Action or Action<ActionArguments> => "[Action]",
            ICollection values => $"[{values.Count} items]",
            var value => $"{value}",
        };
        return IsComputedData ? "(Computed) " + text : text;
    }

    void Store(object? value)
    {
        _data = value;
        _listener?.DispatchData(value);
        Counter++;
    }

    void Install(ComputedData? computed)
    {
        _computed = computed;
        if (computed != null) _data = null;
        Counter++;
    }
}
