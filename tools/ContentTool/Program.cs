using Tavrik.Data;

switch (args)
{
    case ["pack", var content, var output]:
        GameContent.Pack(content, output);
        foreach (var file in new DirectoryInfo(output).GetFiles().OrderBy(file => file.Name, StringComparer.Ordinal))
            Console.WriteLine($"{file.Name}: {file.Length} bytes");
        return 0;
    default:
        Console.Error.WriteLine("tools/content pack FOLDER");
        return 2;
}
