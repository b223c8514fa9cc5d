using System.Security.Cryptography;
using System.Text;

namespace Tavrik;

/// <summary>Calculates digests, which show whether a download is complete. They don't prove who has created the file.</summary>
public static class MD5Helper
{
    /// <summary>
    /// Returns a file's digest in the format of the manifests, such as "0F-A2-...". It is empty if the file can't be read.
    /// </summary>
    public static string Generate(string file)
    {
        try
        {
            using var stream = File.OpenRead(file);
            return BitConverter.ToString(MD5.HashData(stream));
        }
        catch (Exception e) when (e is FileNotFoundException or DirectoryNotFoundException)
        {
            return "";
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            e.LogError();
            return "";
        }
    }

    public static string ComputeMD5(string text) => Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(text)));
}
