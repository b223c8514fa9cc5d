namespace Halvex;

/// <summary>Visits a record's properties. It receives each value and returns the value to store.</summary>
public interface IExchange
{
    object? Exchange(string name, object? value);
}

/// <summary>Implemented by objects whose properties can be accessed by name, although their types aren't registered.</summary>
public interface IExchangableObject
{
    void ExchangeProperty(IExchange exchange);
}

/// <summary>Collects the names of all properties.</summary>
public sealed class EnumPropertyExchange : IExchange
{
    public readonly List<string> Names = [];

    public object? Exchange(string name, object? value)
    {
        Names.Add(name);
        return value;
    }
}

/// <summary>Reads the value of one property.</summary>
public sealed class GetPropertyExchange(string name) : IExchange
{
    public string Name { get; } = name;
    public object? Value { get; private set; }

    public object? Exchange(string name, object? value)
    {
        if (name == Name) Value = value;
        return value;
    }
}

/// <summary>Replaces the value of one property.</summary>
public sealed class SetPropertyExchange(string name, object? value) : IExchange
{
    public string Name { get; } = name;
    public object? Value { get; } = value;

    public object? Exchange(string name, object? value) => name == Name ? Value : value;
}

/// <summary>Accesses the properties of an <see cref="IExchangableObject"/> by name.</summary>
public static class ExchangeExtensions
{
    public static IEnumerable<string> GetPropertyNames(this IExchangableObject obj)
    {
        var exchange = new EnumPropertyExchange();
        obj.ExchangeProperty(exchange);
        return exchange.Names;
    }

    public static object? GetProperty(this IExchangableObject obj, string propertyName)
    {
        var exchange = new GetPropertyExchange(propertyName);
        obj.ExchangeProperty(exchange);
        return exchange.Value;
    }

    public static void SetProperty(this IExchangableObject obj, string propertyName, object? value) =>
        obj.ExchangeProperty(new SetPropertyExchange(propertyName, value));
}
