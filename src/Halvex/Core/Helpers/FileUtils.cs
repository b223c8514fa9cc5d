using System.Text;

namespace Halvex.Helpers;

/// <summary>Reads and writes whole text files.</summary>
public static class FileUtils
{
    public static string Read(string fileName, Encoding? encoding = null)
    {
        if (!File.Exists(fileName)) throw new IOException("File not found:" + fileName);
        return File.ReadAllText(fileName, encoding ?? Encoding.UTF8);
    }

    /// <summary>Writes a new file and then replaces the old one by it. If anything fails, the old file is still complete.</summary>
    public static void Write(string fileName, string code, Encoding? encoding = null)
    {
        if (Path.GetDirectoryName(fileName) is { Length: > 0 } directory) Directory.CreateDirectory(directory);
        var written = fileName + ".new";
        try
        {
            using (var stream = File.Create(written))
            using (var writer = new StreamWriter(stream, encoding ?? Encoding.UTF8))
            {
                writer.Write(code);
                writer.Flush();
                stream.Flush(flushToDisk: true);
            }
            File.Move(written, fileName, overwrite: true);
        }
        finally
        {
            File.Delete(written);
        }
    }

    /// <summary>Returns the name with the extension. If this file exists, adds the first free number, starting with 1.</summary>
    public static string GetAutoNewFileName(string fileName, string extension)
    {
        var name = $"{fileName}.{extension}";
        for (var i = 1; File.Exists(name); i++) name = $"{fileName}{i}.{extension}";
        return name;
    }
}
