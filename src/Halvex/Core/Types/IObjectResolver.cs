namespace Halvex;

/// <summary>Clones, compares and accesses objects whose types aren't registered.</summary>
public interface IObjectResolver
{
    IEnumerable<string> GetPropertyNames(object obj);
    object? GetProperty(object obj, string propertyName);
    void SetProperty(object obj, string propertyName, object? value);
    bool ObjectEquals(object objA, object objB);
    object? Clone(object source);
}
