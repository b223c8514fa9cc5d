namespace Halvex;

/// <summary>The process-wide, layered store of configuration records, found by data id or key.</summary>
public static class DataStorage
{
    public static T? GetObject<T>(string? idOrKey) where T : class => null;
    public static object? GetObject(string? idOrKey, Type type) => null;
    public static IEnumerable<T> GetObjects<T>() where T : class => [];

    /// <summary>The first object of exactly that class, newest layer first.</summary>
    public static T? GetDefault<T>() where T : class => GetObjects<T>().FirstOrDefault();
}
