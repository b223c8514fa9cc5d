/*
 * Each record type of an assembly becomes one test case, found by reflection and passed on by
 * name. A case draws pairs of random records and sends them through the data formats, cloning,
 * comparison and description. RecordFields serves as the independent judge, so an error in
 * ObjectType.ObjectEquals cannot hide itself.
 */
using System.Reflection;
using CsCheck;
using Halvex.NodeQuery;

namespace Halvex.Tests.Records;

/// <summary>
/// Tests all records of an assembly, including those that will be added later. To use it, add one line to a test
/// project: <c>public class EveryRecordTests : EveryRecord&lt;OneOfItsTypes&gt;;</c>
/// </summary>
public abstract class EveryRecord<TInAssembly>
{
    /// <summary>
    /// Runs before the test cases are listed, because Records reads this field. The tests later
    /// look up the same names in ObjectType.
    /// </summary>
    static readonly string[] _names = Register();

    public static TheoryData<string> Records => [.. _names];

    [Theory]
    [MemberData(nameof(Records))]
    public void ComesBackFromEveryFormatAndIsClonedAndCompared(string name)
    {
        var type = ObjectType.GetClassTypeInfo(name)!.Type;
        Gen.Select(new RandomRecords().Of(type), new RandomRecords().Of(type)).Sample((record, other) =>
        {
            foreach (var format in Enum.GetValues<PacketFormats>()) ComesBack(format, record);
            IsCloned(record, other);
            IsCompared(record, other);
            IsDescribed(record);
        }, iter: 20, threads: 1);
    }

    static void ComesBack(PacketFormats format, object record)
    {
        var writer = new BinaryDataWriter();
        var formatter = PacketFormatter.CreatePacketFormatter(format);
        formatter.Encode(writer, record);

        // Offset limits decoding to the part of the buffer that has been written.
        Assert.True(formatter.Decode(writer.Buffer, 0, writer.Offset, out _, out var copy));
        Assert.Null(RecordFields.Difference(record, copy));
        Assert.True(ObjectType.ObjectEquals(record, copy));
    }

    static void IsCloned(object record, object other)
    {
        // The target starts as a copy of a different record. A field that cloning forgets keeps
        // its old value and shows up as a difference, which an empty target could hide.
        var target = ObjectType.CloneObject(other)!;

        Assert.Same(target, ObjectType.CloneObject(record, target));
        Assert.Null(RecordFields.Difference(record, target));
        Assert.True(ObjectType.ObjectEquals(record, target));
    }

    static void IsDescribed(object record)
    {
        var writer = new RawNodeWriter("Root");
        writer.WriteObjectInfo(record, "Record");
        var fields = writer.Result[0]!;

        // The description must contain the serialized fields, by name and in the same order, and
        // no node at any depth may have a status attribute.
        Assert.Equal(RecordFields.Of(record.GetType()).Select(field => field.Name), fields.NodeNames);
        Assert.DoesNotContain(Below(fields), node => node.GetAttribute("status") != null);

        static IEnumerable<INodeReader> Below(INodeReader node) => node.Nodes().SelectMany(Below).Prepend(node);
    }

    static void IsCompared(object record, object other)
    {
        // Changes one field at a time in a fresh clone. If ObjectEquals still reports equality, it
        // ignores exactly that field, which the failure message then names.
        foreach (var field in RecordFields.Of(record.GetType()))
        {
            var value = ObjectType.GetProperty(other, field.Name);
            // Where both records happen to have the same value, the change would prove nothing.
            // Other samples usually differ.
            if (RecordFields.Difference(ObjectType.GetProperty(record, field.Name), value) == null) continue;
            var changed = ObjectType.CloneObject(record)!;
            ObjectType.SetProperty(changed, field.Name, value);
            Assert.False(ObjectType.ObjectEquals(record, changed), field.Name + " is not compared.");
        }
    }

    static string[] Register()
    {
        var types = typeof(TInAssembly).Assembly.GetTypes();
        // Creates the formatters first, since the tests need the record types to be known to
        // ObjectType.
        foreach (var formatter in types.Where(type => type.IsDefined(typeof(RecordFamilyAttribute)))) Activator.CreateInstance(formatter);
        return [.. types.Where(type => type.IsClass && type.IsDefined(typeof(RecordAttribute))).Select(type => type.FullName!)];
    }
}
