/*
 * Runs the record generator on small source texts and compares the errors with marks in those
 * texts. A case puts the expected id behind "// " on the line at fault, so ids and line numbers
 * come from the same string that is compiled. Errors builds a compilation in memory, runs the
 * generator and returns pairs of id and line. A case without marks expects an empty list, which
 * also proves that the generated code compiles.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Halvex.Generators.Tests;

/// <summary>Tests that each invalid declaration causes a compile error on its own line.</summary>
public class DeclarationTests
{
    /// <summary>
    /// The blank last line makes this text end with a line break, so the declarations start at
    /// index 5, on a line of their own.
    /// </summary>
    const string Family = """
        using System;
        using System.Collections.Generic;
        using Halvex;
        namespace Pantry;
        [RecordFamily("f1ffb7b8-0f3e-4a6b-9dfb-5a3cfa7f1b1c")] public partial class PantryFormatter;

        """;

    // Each invalid line ends with the id of the expected error.
    [Theory]
    [InlineData("""
        [Record] public enum Shelf { Low, High }
        [Record] public partial class Jar
        {
            [Key<Jar>] public string Next;
            public Shelf Shelf;
            public List<Jar> Jars = [];
            [NotWritten] public Action OnOpen;
            [NotInRecord] public Dictionary<string, int> Index;
        }
        """)]
    [InlineData("""
        [Record] public partial class Jar
        {
            public int Size;
            public Dictionary<string, int> Sizes; // HX1002
            public int[] Numbers; // HX1002
            public int? Number; // HX1002
            public List<List<int>> Grid = []; // HX1002
        }
        """)]
    [InlineData("""
        [Record] public partial class Jar
        {
            public List<int> Empty = [];
            public List<int> Missing; // HX1003
        }
        """)]
    [InlineData("""
        [Record("0b9a3b0e-2f52-4a52-8a3c-0a5f4f9b7a11")] public partial class Jar;
        [Record("0b9a3b0e-2f52-4a52-8a3c-0a5f4f9b7a11")] public partial class Lid; // HX1004
        """)]
    [InlineData("""
        [Record] public partial class Jar(int size) // HX1001
        {
            public int Size = size;
        }
        [Record] public class Lid; // HX1001
        """)]
    public void ErrorsStandAtTheirLines(string declarations)
    {
        var source = Family + declarations;
        // Lines count from 0. In the second case, the mark behind Sizes stands at index 5 + 3,
        // which gives ("HX1002", 8). Lines without a mark give null and drop out.
        var expected = source.Split('\n').Select((line, i) => (line.Split("// ").ElementAtOrDefault(1), i)).Where(e => e.Item1 != null);

        Assert.Equal(expected, Errors(source));
    }

    [Fact]
    public void RecordNeedsAFamily() =>
        Assert.Equal([("HX1005", 0)], Errors("[Halvex.Record] public partial class Jar;".Insert(0, "namespace Pantry; ")));

    static IEnumerable<(string?, int)> Errors(string source)
    {
        // The runtime lists the assemblies of the test program here, including Halvex, whose
        // attributes the source texts use.
        var references = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator)
            .Select(path => MetadataReference.CreateFromFile(path));
        var compilation = CSharpCompilation.Create("Pantry", [CSharpSyntaxTree.ParseText(source, path: "Pantry.cs")], references,
            new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary));
        CSharpGeneratorDriver.Create(new RecordGenerator())
            .RunGeneratorsAndUpdateCompilation(compilation, out var result, out var findings);
        // If the generator reports no errors, the code that it has generated must compile.
        var errors = findings.IsEmpty ? [.. result.GetDiagnostics().Where(d => d.Severity == DiagnosticSeverity.Error)] : findings;
        // Roslyn also counts lines from 0. The comparison depends on the order, so the errors are
        // sorted into that of the source.
        return errors.Select(error => ((string?)error.Id, error.Location.GetLineSpan().StartLinePosition.Line))
            .OrderBy(error => error.Line);
    }
}
