/*
 * Compares a text description of the record families with Records.txt, which lies beside this
 * source. Describe reflects over the formatters and writes out each family, its types and their
 * fields or enum names. The test then compares that text line by line with the file.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;
using Halvex;

namespace Tavrik.Tests.Records;

/// <summary>
/// Messages and files depend on the names, keys and order of all fields. Records.txt lists them, so that every change
/// is visible in its diff. To update the file, run <c>RECORDS=write ./test RecordShape</c>.
/// </summary>
public class RecordShapeTests : ModelTest
{
    [Fact]
    public void RecordsKeepTheirShape()
    {
        var file = Path.Combine(Path.GetDirectoryName(ThisFile())!, "Records.txt");
        var shape = Describe();
        // Writing comes before the comparison, so a run in write mode compares the file with what
        // it has just written.
        if (System.Environment.GetEnvironmentVariable("RECORDS") == "write") File.WriteAllText(file, shape);

        // Split would yield an empty last element after the final line break, which ReadAllLines
        // doesn't, hence the TrimEnd.
        Assert.True(File.ReadAllLines(file).SequenceEqual(shape.TrimEnd().Split('\n')),
            "The records have changed. Run `RECORDS=write ./test RecordShape`, and check the diff of Records.txt.");
    }

    static string Describe()
    {
        var text = new StringBuilder();
        foreach (var formatter in Formatters)
        {
            var family = ObjectType.GetFamily(formatter.GetCustomAttribute<RecordFamilyAttribute>()!.Key)!;
            text.Append($"{family.GetName()} {family.Key}\n");
            foreach (var info in family.TypeInfos)
            {
                text.Append($"  {info.GetName()} {info.Key}\n");
                if (info.IsEnum()) text.Append($"    {string.Join(' ', Enum.GetNames(info.Type))}\n");
                else
                    foreach (var field in ObjectType.GetPropertyNames(Activator.CreateInstance(info.Type)!))
                        text.Append($"    {field}: {NameOf(info.Type.GetField(field)!.FieldType)}\n");
            }
        }
        return text.ToString();
    }

    /// <summary>
    /// Calls itself for the element type, so a list of lists of int becomes "list of list of
    /// Int32".
    /// </summary>
    static string NameOf(Type type) =>
        type.IsGenericType ? $"list of {NameOf(type.GetGenericArguments()[0])}" : type.Name;

    /// <summary>
    /// The compiler fills in the caller's path, so Records.txt is found in the source tree and not
    /// in the output folder.
    /// </summary>
    static string ThisFile([CallerFilePath] string path = "") => path;
}
