using System.Security.Cryptography;
using System.Text;

namespace Tavrik;

/// <summary>Digests tell whether a download is whole. They prove nothing about who made it.</summary>
public static class MD5Helper
{
    /// <summary>The digest of a file as manifests write it, "0F-A2-..."; empty when it can't be read.</summary>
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
