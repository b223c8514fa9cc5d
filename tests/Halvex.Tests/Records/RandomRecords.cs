/*
 * Random records are built from their field types by reflection. Of starts with a RecordGen, which
 * asks Value for a generator for each field; Value answers with a scalar, an enum, a list or
 * another RecordGen. The depth falls by one with each nested record and ends the recursion, so
 * types that contain themselves are possible.
 */
using System.Collections;
using CsCheck;

namespace Halvex.Tests.Records;

/// <summary>Creates random records with values that every data format can store.</summary>
sealed class RandomRecords
{
    const int Depth = 3;

    // Texts that some formats must treat specially, for example quotes, control characters and surrogate pairs.
    static readonly Gen<string> _text = OneOf("a", "\"", "\\", "\n", "\0.", "é", "辣椒", "🌶", "@type").Array[0, 4].Select(string.Concat);

    // BSON stores dates in milliseconds.
    static readonly Gen<DateTime> _date = Gen.Long[0, DateTime.MaxValue.Ticks / TimeSpan.TicksPerMillisecond]
        .Select(ms => new DateTime(ms * TimeSpan.TicksPerMillisecond, DateTimeKind.Utc));

    static readonly Gen<object?> _null = OneOf((object?)null);

    /// <summary>
    /// Value looks here first, by exact type, so an entry takes precedence over the handling of
    /// enums, lists and records.
    /// </summary>
    readonly Dictionary<Type, Gen<object?>> _scalars = new()
    {
        [typeof(bool)] = Boxed(Gen.Bool),
        [typeof(byte)] = Boxed(Gen.Byte),
        [typeof(short)] = Boxed(Gen.Short),
        [typeof(ushort)] = Boxed(Gen.UShort),
        [typeof(int)] = Boxed(Gen.Int),
        [typeof(uint)] = Boxed(Gen.UInt),
        [typeof(long)] = Boxed(Gen.Long),
        [typeof(ulong)] = Boxed(Gen.ULong),
        [typeof(float)] = Boxed(Gen.Float.Where(float.IsFinite)),
        [typeof(double)] = Boxed(Gen.Double.Where(double.IsFinite)),
        [typeof(string)] = Boxed(_text),
        [typeof(DateTime)] = Boxed(_date),
    };

    /// <summary>Only uses the given values for fields of this type.</summary>
    public RandomRecords With<T>(params T[] values)
    {
        // Call this before the first record is generated, because a RecordGen keeps the field
        // generators it has built.
        _scalars[typeof(T)] = Boxed(OneOf(values));
        return this;
    }

    public Gen<object> Of(Type type) => new RecordGen(this, type, Depth);

    /// <summary>Returns a generator for any type that a field can have. In place of a record, it sometimes creates null.</summary>
    public Gen<object?> Value(Type type, int depth = Depth)
    {
        if (_scalars.TryGetValue(type, out var scalar)) return scalar;
        if (type.IsEnum) return OneOf<object?>([.. Enum.GetValues(type)]);
        // A list does not use up depth. At depth 0 a list of records can still have items, but
        // they are null.
        if (type.IsGenericType) return List(type, depth);

        // An abstract type or object cannot be filled itself, so a registered type that fits is
        // chosen instead.
        var types = type.IsAbstract || type == typeof(object) ? Derived(type) : [type];
        if (depth == 0 || types.Length == 0) return _null;
        // Both bounds are included, and 0 stands for null. With one type, null comes up half of
        // the time; with three types, once in four.
        return Gen.Int[0, types.Length].SelectMany(i => i == 0 ? _null : Boxed(new RecordGen(this, types[i - 1], depth - 1)));
    }

    static Gen<T> OneOf<T>(params T[] values) => Gen.Int[0, values.Length - 1].Select(i => values[i]);

    static Gen<object?> Boxed<T>(Gen<T> gen) => gen.Select(value => (object?)value);

    /// <summary>
    /// Items are added through IList, so the field's type must be a list class that can be created
    /// without arguments. Lists have zero to three items.
    /// </summary>
    Gen<object?> List(Type type, int depth) => Value(type.GetGenericArguments()[0], depth).Array[0, 3].Select(items =>
    {
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (var item in items) list.Add(item);
        return (object?)list;
    });

    /// <summary>
    /// Takes at most 20 types, in the order of the families, and leaves out those without a reader.
    /// </summary>
    static Type[] Derived(Type type) =>
        [.. ObjectType.Families.SelectMany(family => family.TypeInfos).OfType<ClassTypeInfo>()
            .Where(info => info.Reader != null && !info.IsPrimitive() && info.Type.IsAssignableTo(type))
            .Select(info => info.Type).Take(20)];

    sealed class RecordGen(RandomRecords records, Type type, int depth) : Gen<object>
    {
        /// <summary>
        /// The fields are looked up at the first Generate, not when the generator is created, so
        /// With still has an effect between Of and that moment.
        /// </summary>
        readonly Lazy<(string Name, Gen<object?> Value)[]> _fields = new(() =>
            [.. RecordFields.Of(type).Select(field => (field.Name, records.Value(field.FieldType, depth)))]);

        /// <summary>
        /// The size is the sum of the field sizes, which CsCheck uses to look for smaller failing
        /// samples. Fields get null as their limit and are generated in full.
        /// </summary>
        public override object Generate(PCG pcg, Size? min, out Size size)
        {
            var record = Activator.CreateInstance(type)!;
            size = new Size(0);
            foreach (var (name, value) in _fields.Value)
            {
                ObjectType.SetProperty(record, name, value.Generate(pcg, null, out var fieldSize));
                size.Add(fieldSize);
            }
            return record;
        }
    }
}
