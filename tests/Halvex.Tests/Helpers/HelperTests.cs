/*
 * Tests the helpers for files, directories, paths and texts against a real directory. Each test
 * gets its own temporary directory, because xUnit creates a new instance per test, and Dispose
 * removes it with all its content.
 */
using Halvex.Helpers;

namespace Halvex.Tests.Helpers;

public sealed class HelperTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void FailedWriteKeepsTheOldFile()
    {
        // The directory "new" does not exist yet, so writing has to create it.
        var file = Path.Combine(_folder, "new", "notes.txt");
        FileUtils.Write(file, "old");
        // This encoding rejects half a surrogate pair, so that the write fails. The old text must remain.
        Assert.ThrowsAny<Exception>(() =>
            FileUtils.Write(file, "broken \ud800", new System.Text.UTF8Encoding(false, throwOnInvalidBytes: true)));
        Assert.Equal("old", FileUtils.Read(file));

        FileUtils.Write(file, "newer");
        // By default, a file starts with the three bytes of the UTF-8 byte order mark.
        Assert.Equal([0xEF, 0xBB, 0xBF, (byte)'n'], File.ReadAllBytes(file)[..4]);
        // The failed write must not leave a temporary file beside the real one.
        Assert.Equal([file], DirectoryUtility.GetAllFiles(_folder, true));
    }

    [Fact]
    public void FileNamesAreNumbered()
    {
        var name = Path.Combine(_folder, "log");
        // The name depends on the files that exist, so each one is written before the next name is
        // requested: first without a number, then with 1 and 2.
        for (var i = 0; i < 3; i++) FileUtils.Write(FileUtils.GetAutoNewFileName(name, "txt"), "");
        Assert.Equal(["log.txt", "log1.txt", "log2.txt"], Directory.GetFiles(_folder).Select(Path.GetFileName).Order());
    }

    [Fact]
    public void DirectoriesAreCopiedIntoThemselves()
    {
        FileUtils.Write(Path.Combine(_folder, "a", "1.txt"), "one");
        FileUtils.Write(Path.Combine(_folder, "2.old"), "two");
        // The target lies inside the source, so a copy that followed its own output would never
        // end or would nest "copy" within itself.
        var target = Path.Combine(_folder, "copy");

        Assert.True(DirectoryUtility.CopyDirectory(_folder, target, false, path => !path.EndsWith(".old")));
        // The second call copies nothing. It has no filter and would otherwise have brought
        // "2.old" into the target.
        Assert.False(DirectoryUtility.CopyDirectory(_folder, target, false));
        Assert.Equal([Path.Combine(target, "a", "1.txt")], DirectoryUtility.GetAllFiles(target, true));

        DirectoryUtility.CleanUpDirectory(target);
        // Listing a missing directory would throw, so this also shows that cleaning up keeps the
        // directory itself.
        Assert.Empty(Directory.GetFileSystemEntries(target));
        DirectoryUtility.EnsureDirectory(target);
        Assert.True(PathUtility.DirectoryExists(target));
    }

    /// <summary>
    /// Both separators are understood. An id uses slashes and drops the one at the end, while a
    /// directory name uses backslashes and ends with one. The root comes without its leading
    /// separator, but the parent keeps it.
    /// </summary>
    [Theory]
    [InlineData("a/b/", "b", "a", "a", "a/b", @"a\b\")]
    [InlineData(@"\A\B", "B", "A", @"\A", "/A/B", @"\A\B\")]
    [InlineData("a", "a", "a", "", "a", @"a\")]
    public void PathsAreTakenApart(string path, string terminal, string root, string parent, string id, string directory)
    {
        Assert.Equal((terminal, root, parent),
            (PathUtility.GetPathTerminal(path), PathUtility.GetPathRoot(path), PathUtility.GetParentPath(path)));
        Assert.Equal((id, directory), (PathUtility.GetPathId(path), PathUtility.NormalizeDirectoryName(path)));
    }

    [Fact]
    public void TextsAreCut()
    {
        // A text that does not contain the part to remove comes back unchanged.
        Assert.Equal(("report", "report.new"), ("report.old".RemoveFromLast(".old"), "report.new".RemoveFromLast(".old")));
        Assert.Equal(("ab", "a", null), ("ab".Limit(5), "ab".Limit(1), ((string?)null).Limit(1)));
        Assert.Equal("a, null", ToStringHelper.ToString(new[] { "a", null }, ", "));
    }
}
