/*
 * Fills an instance of each record class in the assembly of GameData, sends it through one of
 * three formats and compares the copy with it. Filled and Value call each other to build nested
 * records, and Reopen writes a record and returns a reader over the result.
 */
using System.Collections;
using System.Reflection;
using Halvex;
using Halvex.Json;
using Tavrik.Model;

namespace Tavrik.Tests.Records;

/// <summary>Every record, with every field filled, comes back from every format as it was.</summary>
public class RoundTripTests : ModelTest
{
    static readonly Type[] Records = [.. typeof(GameData).Assembly.GetTypes().Where(t => t.IsClass && t.GetCustomAttribute<RecordAttribute>() != null)];

    [Theory]
    [InlineData("binary")]
    [InlineData("bson")]
    [InlineData("json")]
    public void RecordsComeBackAsTheyWere(string format) => Assert.All(Records, type =>
    {
        var record = Filled(type, depth: 3);
        var copy = ObjectType.ReadObject(Reopen(format, record));

        Assert.IsType(type, copy);
        // The text also shows what equality leaves out: single fields of an abstract type.
        Assert.Equal(Json(record), Json(copy!));
        Assert.True(ObjectType.ObjectEquals(record, copy));
        Assert.True(ObjectType.ObjectEquals(record, ObjectType.CloneObject(record)));
    });

    static IDataReader Reopen(string format, object record)
    {
        if (format == "json") return JsonDataReader.Create(Json(record));
        if (format == "bson")
        {
            var bson = new BsonDataWriter();
            ObjectType.WriteObject(bson, record);
            return new BsonDataReader(bson.ToBytes());
        }
        var binary = new BinaryDataWriter();
        ObjectType.WriteObject(binary, record);
        return new BinaryDataReader(binary.ToBytes());
    }

    static string Json(object record)
    {
        var json = new JsonDataWriter();
        ObjectType.WriteObject(json, record);
        // The pattern includes the closing quote, so a Z elsewhere in a text stays.
        return json.ToString()!.Replace("Z\"", "\""); // not every format keeps a date's kind
    }

    static object Filled(Type type, int depth)
    {
        var record = Activator.CreateInstance(type)!;
        // The number rises before each use, so the first plain field gets 2 and the next 3. Two
        // fields of the same numeric type that were swapped by a format would therefore show up.
        var number = 1;
        foreach (var name in ObjectType.GetPropertyNames(record))
        {
            var field = type.GetField(name)!;
            // Only a list that the constructor has created is filled in place. Null items, as they
            // come at depth 0, are left out.
            if (field.GetValue(record) is IList list)
            {
                for (var i = 0; i < 2; i++)
                    if (Value(field.FieldType.GetGenericArguments()[0], ++number, depth) is { } item) list.Add(item);
            }
            else field.SetValue(record, Value(field.FieldType, ++number, depth));
        }
        return record;
    }

    static object? Value(Type type, int number, int depth)
    {
        if (type == typeof(string)) return "text " + number;
        if (type == typeof(DateTime)) return new DateTime(2030, 1, 1, 0, 0, 0, DateTimeKind.Utc).AddSeconds(number);
        if (type == typeof(bool)) return true;
        // The remainder keeps the index in range: with three enum values, number 4 picks index 1.
        if (type.IsEnum) return Enum.GetValues(type).GetValue(number % Enum.GetValues(type).Length);
        if (type.IsPrimitive) return Convert.ChangeType(number, type);
        // A field of a base type gets the first record type that can be assigned to it.
        var concrete = Records.FirstOrDefault(type.IsAssignableFrom);
        // The depth falls with each nested record, which ends types that contain themselves.
        // Starting from 3, there are at most three levels below the outermost record.
        return depth == 0 || concrete == null ? null : Filled(concrete, depth - 1);
    }
}
