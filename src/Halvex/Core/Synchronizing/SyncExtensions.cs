using System.Globalization;

namespace Halvex.Synchonizing;

/// <summary>Methods for objects and lists that show their content to visitors.</summary>
public static partial class SyncExtensions
{
    public static bool IsSingleGetterOf(this IPropertySync sync, string name) => sync.Mode == SyncMode.Get && sync.Name == name;
    public static bool IsSingleSetterOf(this IPropertySync sync, string name) => sync.Mode == SyncMode.Set && sync.Name == name;
    public static bool IsGetterOf(this IPropertySync sync, string name) => sync.Mode == SyncMode.GetAll || sync.IsSingleGetterOf(name);
    public static bool IsSetterOf(this IPropertySync sync, string name) => sync.Mode == SyncMode.SetAll || sync.IsSingleSetterOf(name);

    public static bool IsGetterOf(this IIndexSync sync, int index) =>
        sync.Mode == SyncMode.GetAll || (sync.Mode == SyncMode.Get && sync.Index == index);

    public static bool IsSetterOf(this IIndexSync sync, int index) =>
        sync.Mode == SyncMode.SetAll || (sync.Mode == SyncMode.Set && sync.Index == index);

    public static bool IsGetter(this IPropertySync sync) => IsGetter(sync.Mode);
    public static bool IsSetter(this IPropertySync sync) => IsSetter(sync.Mode);
    public static bool IsGetter(this IIndexSync sync) => IsGetter(sync.Mode);
    public static bool IsSetter(this IIndexSync sync) => IsSetter(sync.Mode);

    /// <summary>Shows a value as a text. If the visitor returns an invalid text, the value stays the same.</summary>
    public static bool SyncBooleanAttribute(this IPropertySync sync, string name, bool value) =>
        bool.TryParse(sync.SyncText(name, value.ToString()), out var kept) ? kept : value;

    /// <inheritdoc cref="SyncBooleanAttribute"/>
    public static int SyncInt32Attribute(this IPropertySync sync, string name, int value) =>
        int.TryParse(sync.SyncText(name, value.ToString(CultureInfo.InvariantCulture)), CultureInfo.InvariantCulture, out var kept)
            ? kept : value;

    /// <inheritdoc cref="SyncBooleanAttribute"/>
    public static T SyncEnumAttribute<T>(this IPropertySync sync, string name, T value) where T : struct, Enum =>
        Enum.TryParse<T>(sync.SyncText(name, value.ToString()), out var kept) ? kept : value;

    public static T? GetService<T>(this ISyncContext context) where T : class => context.GetService(typeof(T)) as T;

    static string? SyncText(this IPropertySync sync, string name, string value) => sync.Sync(name, value, SyncFlag.AttributeMode);

    static bool IsGetter(SyncMode mode) => mode is SyncMode.RequestElementType or SyncMode.Get or SyncMode.GetAll or SyncMode.CreateNew;
    static bool IsSetter(SyncMode mode) => mode is SyncMode.Set or SyncMode.SetAll or SyncMode.Insert or SyncMode.RemoveAt;
}
