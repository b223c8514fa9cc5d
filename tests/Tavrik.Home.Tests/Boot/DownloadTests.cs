/*
 * Serves a packed copy of the test content, lets the game download it, and reads from the log
 * which files were fetched. Between two starts, a test changes the client's download folder or
 * what the servers offer, and the next fetch shows how the game reacts. The packed folder is
 * shared by the tests, so whoever wants other resources has to go through Serve, which changes a
 * copy.
 */
using Tavrik.Data;

namespace Tavrik.Tests.Boot;

/// <summary>Tests how the game downloads its resources from a server.</summary>
public class DownloadTests() : GameTest(new() { ResourceFolder = _packed.Value })
{
    // Packed on first use and then kept for the whole process, so it can only be deleted when the
    // process exits.
    static readonly Lazy<string> _packed = new(() =>
    {
        var folder = Directory.CreateTempSubdirectory("packed-").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
        GameContent.Pack(Content.Folder("content"), folder);
        return folder;
    });

    [Fact]
    public void OnlyWhatHasChangedIsFetched()
    {
        LogIn();
        Assert.Equal(FilesOf(_packed.Value), Fetched());

        QuitGame();
        StartGame();
        LogIn();
        Assert.Empty(Fetched());

        QuitGame();
        // One more space gives this file another digest, while the digests of the others stay the
        // same.
        Serve(folder => File.AppendAllText(Path.Combine(folder, GameContent.Names), " "));
        StartGame();
        LogIn();
        Assert.Equal([GameContent.Names], Fetched());
    }

    [Fact]
    public void AfterADamageAllIsFetchedAnew()
    {
        LogIn();
        QuitGame();
        // The added character makes the file differ from its digest. One damaged file is enough
        // for the whole set to be fetched again.
        File.AppendAllText(Path.Combine(Folder("client"), "Download", GameContent.Board), "?");
        StartGame();
        Press("CommonDialog_Ok");
        LogIn();
        Assert.Equal(FilesOf(_packed.Value), Fetched());
    }

    /// <summary>Another server may have offered the same version with other files, which match their digests.</summary>
    [Theory]
    [InlineData(GameContent.Board)]
    [InlineData(GameContent.Tables)]
    public void FilesThatCantBeReadAreDownloadedAgain(string name)
    {
        LogIn();
        QuitGame();
        var file = Path.Combine(Folder("client"), "Download", name);
        var list = Path.Combine(Folder("client"), "Download", "Version", "VersionMD5.xml");
        var digest = MD5Helper.Generate(file);
        // Puts an intact file of another kind in the place of this one. The digest in the list is
        // then replaced to match, so the damage only shows when the file is read.
        File.Copy(Path.Combine(Folder("client"), "Download", "en_us"), file, overwrite: true);
        File.WriteAllText(list, File.ReadAllText(list).Replace(digest, MD5Helper.Generate(file)));
        StartGame();
        Press("CommonDialog_Ok");
        LogIn();
    }

    [Fact]
    public void ThePlayerIsAskedBeforeALargeDownload()
    {
        StartServers(static options => options with { PromptBeforeDownloads = true });
        Until(() => CanPress("YesNoDialog_Yes"));
        // The game's texts haven't been downloaded yet, so the dialog uses the ones that the program contains.
        Assert.Contains("OK", Texts);
        Press("YesNoDialog_Yes");
        LogIn();
    }

    [Fact]
    public void ABrokenDownloadCanBeTriedAgain()
    {
        // Waits for the first file, so that the servers stop after the download has begun.
        Until(() => Fetched().Length > 0);
        StopServers();
        Until(() => CanPress("CommonDialog_Ok"));
        StartServers();
        Press("CommonDialog_Ok");
        LogIn();
    }

    [Fact]
    public void AListThatCantBeStoredIsTold()
    {
        // A folder with the name of the list makes writing the list fail. Once it is gone,
        // confirming the message starts another attempt.
        var obstacle = Directory.CreateDirectory(Path.Combine(Folder("client"), "Download", "Version", "VersionNum.xml"));
        Until(() => CanPress("CommonDialog_Ok"));
        obstacle.Delete();
        Press("CommonDialog_Ok");
        LogIn();
    }

    /// <summary>If a single name in the server's list leads out of the download folder, the game downloads nothing.</summary>
    [Fact]
    public void AHostileListIsRefusedWhole()
    {
        // Where a backslash doesn't separate folders, this creates a file inside the served folder
        // whose name is a way out of it elsewhere.
        Serve(static folder => File.WriteAllText(Path.Combine(folder, @"..\x"), "evil"));
        Until(() => CanPress("CommonDialog_Ok"));
        Assert.Empty(Fetched());
        Assert.Contains(Log, static line => line.Contains(@"Not the name of a downloaded file: ""..\x"""));
    }

    // The cases hold on every system: a drive letter or a backslash must be refused even where it
    // has no special meaning.
    [Theory]
    [InlineData("../x")]
    [InlineData(@"..\x")]
    [InlineData("/etc/x")]
    [InlineData("C:x")]
    [InlineData("..")]
    [InlineData("")]
    [InlineData("a\0b")]
    public void NoNameLeadsElsewhere(string name) => Assert.Throws<InvalidDataException>(() => PathConfig.FileFor(name));

    // Takes what follows the last slash of each download line and drops names that aren't packed,
    // such as those of version lists. Repeated names are kept, so a file fetched twice makes a
    // comparison with FilesOf fail.
    string[] Fetched()
    {
        var files = FilesOf(_packed.Value);
        return [.. Log.Where(static line => line.StartsWith("Debug: Download: ", StringComparison.Ordinal))
            .Select(static line => line[(line.LastIndexOf('/') + 1)..]).Where(files.Contains).Order()];
    }

    /// <summary>Serves a copy of the resources with a change.</summary>
    void Serve(Action<string> change)
    {
        var folder = Directory.CreateDirectory(Folder("changed")).FullName;
        // File.Copy doesn't overwrite, so a second call with the same folder would fail.
        foreach (var file in FilesOf(_packed.Value)) File.Copy(Path.Combine(_packed.Value, file), Path.Combine(folder, file));
        change(folder);
        StartServers(options => options with { ResourceFolder = folder });
    }

    static string[] FilesOf(string folder) => [.. Directory.GetFiles(folder).Select(static file => Path.GetFileName(file)).Order()];
}
