/*
 * Checks a content folder or packs it into an output folder, depending on the first argument. The
 * exit code is 0 on success, 1 for findings or a failure to read or write, and 2 for arguments
 * that match no command.
 */
using Halvex.Extensions;
using Tavrik;
using Tavrik.Data;

try
{
    return Run(args);
}
catch (Exception e) when (e is InvalidDataException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}

static int Run(string[] args)
{
    switch (args)
    {
        case ["check", var content]:
            var documents = ContentDocuments.Read(content, JsControllerManager.Environment.GetType, MapLayout.PlaceNames, MapLayout.MaxLevels);
            var (findings, warnings) = ContentCheck.Run(documents);
            foreach (var warning in warnings) Console.WriteLine($"warning: {warning}");
            // WithoutKnownChoices runs once, before the loop, so all findings share one set and a
            // repeated list of choices is printed only the first time.
            foreach (var finding in findings.Select(WithoutKnownChoices(new()))) Console.WriteLine(finding);
            Console.WriteLine($"{Count(findings.Count, "fault")}, {Count(warnings.Count, "warning")}");
            // Warnings alone don't fail the check.
            return findings.Count == 0 ? 0 : 1;
        case ["pack", var content, var output]:
            GameContent.Pack(content, output);
            foreach (var file in new DirectoryInfo(output).GetFiles().OrderBy(file => file.Name, StringComparer.Ordinal))
                Console.WriteLine($"{file.Name}: {file.Length} bytes");
            return 0;
        default:
            return 2;
    }
}

// Removes the list of valid values from a finding if the same list was printed before.
static Func<string, string> WithoutKnownChoices(HashSet<string> known) => finding =>
    finding.IndexOf(Choices.Start, StringComparison.Ordinal) is var start and >= 0 && !known.Add(finding[start..])
        ? finding[..start] : finding;

// Gives "0 faults", "1 fault" and "2 faults".
static string Count(int count, string what) => $"{count} {what}{(count == 1 ? "" : "s")}";
