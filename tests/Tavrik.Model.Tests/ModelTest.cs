using System.Reflection;
using Halvex;
using Halvex.Tests;
using Tavrik.Model;

namespace Tavrik.Tests;

/// <summary>The base class of tests that need records in the data store.</summary>
public abstract class ModelTest : StaticStateTest
{
    protected static readonly Type[] Formatters =
        [.. typeof(GameData).Assembly.GetTypes().Where(type => type.GetCustomAttribute<RecordFamilyAttribute>() != null)
            .OrderBy(type => type.FullName, StringComparer.Ordinal)];

    protected ModelTest()
    {
        foreach (var formatter in Formatters) Activator.CreateInstance(formatter);
    }

    /// <summary>Adds records to the data store. Records with the same key belong to the same object.</summary>
    protected static void Load(params (string Key, object Record)[] records)
    {
        var table = new DataCollection(null, null);
        foreach (var entry in records.GroupBy(record => record.Key))
        {
            var data = new DataObject(entry.Key, entry.Key);
            foreach (var (_, record) in entry) data.Add(record);
            table.AddDataObject(data);
        }
        DataStorage.AddCollection(table, DataConflictMode.Override);
        Tavrik.Model.Model.CreateCache();
    }

    protected static ValueLevelUpInfo Values(params float[] values) => new() { LevelUps = [.. values] };
}

/// <summary>A random source that returns the given numbers.</summary>
sealed class Draws(params double[] values) : Random
{
    readonly Queue<double> _values = new(values);

    /// <summary>Returns a source with a single number, or without any.</summary>
    public static Draws Of(double? value) => value is { } drawn ? new(drawn) : new();

    public int Left => _values.Count;
    public override double NextDouble() => _values.Dequeue();
    public override int Next(int maxValue) => (int)(NextDouble() * maxValue);
    public override int Next(int minValue, int maxValue) => minValue + Next(maxValue - minValue);
}
