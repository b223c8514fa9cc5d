using System.Collections;

namespace Halvex;

// Methods for sequences. Those that return a sequence evaluate it lazily.
public static partial class CollectionExtensions
{
    public static void Foreach<T>(this IEnumerable<T> source, Action<T> action)
    {
        foreach (var item in source) action(item);
    }

    public static bool CountOne(this IEnumerable? source) => source != null && source.Cast<object?>().Take(2).Count() == 1;
    public static bool CountMoreThanOne(this IEnumerable? source) => source != null && source.Cast<object?>().Take(2).Count() == 2;

    /// <summary>Returns the only item, or the default value if there are none or several.</summary>
    public static T? OnlyOneOfDefault<T>(this IEnumerable<T> collection) => collection.Take(2).ToArray() is [var item] ? item : default;

    public static bool AllEqual<T>(this IEnumerable<T> source, bool emptyValue) =>
        source.Any() ? source.Skip(1).All(item => Equals(item, source.First())) : emptyValue;

    /// <summary>Returns the nearest common base type, or null if there are no types.</summary>
    public static Type? GetCommonType(this IEnumerable<Type> source)
    {
        Type? common = null;
        foreach (var type in source)
        {
            common ??= type;
            while (!common.IsAssignableFrom(type)) common = common.BaseType ?? typeof(object);
        }
        return common;
    }

    public static Type? GetCommonType(this IEnumerable<object> source) => source.Select(item => item.GetType()).GetCommonType();

    /// <summary>Returns all items. Those of another type are replaced by null.</summary>
    public static IEnumerable<T?> As<T>(this IEnumerable source) where T : class => source.Cast<object?>().Select(item => item as T);

    /// <summary>Returns the items in a sequence that can't be cast to the original collection.</summary>
    public static IEnumerable<T> Pass<T>(this IEnumerable<T> collection) => collection.Select(item => item);

    public static IEnumerable<T> SkipNull<T>(this IEnumerable<T?> collection) where T : class => collection.OfType<T>();
    public static IEnumerable<T> ConcatOne<T>(this IEnumerable<T> source, T other) => source.Append(other);

    public static IEnumerable<T> ConcatMultiple<T>(this IEnumerable<T> collection, params IEnumerable<T>[] others) =>
        collection.Concat(others.SelectMany(other => other));

    /// <summary>Calls the action for each item at the moment when it is enumerated.</summary>
    public static IEnumerable<T> WithAction<T>(this IEnumerable<T> source, Action<T> action) => source.Select(item =>
    {
        action(item);
        return item;
    });
}
