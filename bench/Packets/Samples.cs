/*
 * Builds an object of a given type by reflection, and fills its public fields and lists
 * recursively from one random generator with a fixed seed.
 */
using System.Collections;
using System.Reflection;
using Halvex;

namespace Bench.Packets;

/// <summary>Creates records with a value in every field. The values are the same in every run.</summary>
static class Samples
{
    const int ListLength = 8;

    public static T Create<T>() => (T)Value(typeof(T), new Random(1))!;

    /// <summary>
    /// A type must not contain itself through fields or lists, or the recursion wouldn't end.
    /// </summary>
    static object? Value(Type type, Random random)
    {
        if (type == typeof(string)) return $"{(random.Next(2) == 0 ? "Card" : "Pet")}_{random.Next(200)}";
        // Gives times from 1970 to 2038, as Next stays below 2^31 seconds.
        if (type == typeof(DateTime)) return DateTime.UnixEpoch.AddSeconds(random.Next());
        if (type == typeof(bool)) return random.Next(2) == 0;
        if (type.IsEnum) return Enum.GetValues(type).GetValue(random.Next(Enum.GetValues(type).Length));
        // Values from 0 to 99 fit into a byte too. Bool is handled earlier, since a conversion
        // would make nearly all values true.
        if (type.IsPrimitive) return Convert.ChangeType(random.Next(100), type);
        if (type.IsAbstract || type == typeof(object)) return null;

        var value = Activator.CreateInstance(type)!;
        // The element type is the list type's first generic argument.
        if (value is IList list)
            for (var i = 0; i < ListLength; i++) list.Add(Value(type.GetGenericArguments()[0], random));
        else
            foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
                if (!field.IsDefined(typeof(NotInRecordAttribute))) field.SetValue(value, Value(field.FieldType, random));
        return value;
    }
}
