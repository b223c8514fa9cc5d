/*
 * Checks what a theatre keeps on disk and how it copes with damaged, locked or blocked files.
 * Every test works in its own temporary folder. Open starts a new theatre over that folder, so
 * calling it again plays the part of a restart. Changes are set on the theatre and then stored by
 * Step, so a test that wants to find a value after a restart has to step first. Two further tests
 * cover opening web addresses and looking up drawings.
 */
using Stage.Hosting;

namespace Stage.Tests;

public sealed class PlatformTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for every test and every theory case, so no two of
    /// them share this folder.
    /// </summary>
    readonly string _folder = Directory.CreateTempSubdirectory("stage").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// Brings a new MemoryPlatform each time, so only the files in the folder pass from one theatre
    /// to the next.
    /// </summary>
    Theatre Open() => TestTheatre.Start(new() { Platform = new MemoryPlatform { DataFolder = _folder } });

    [Fact]
    public void PreferencesSurviveAKillInTheMiddleOfWriting()
    {
        var theatre = Open();
        theatre.Preferences.Set("Sound", 5);
        theatre.Preferences.Set("Name", "小猫");
        var id = theatre.InstallationId;
        theatre.Step();

        File.WriteAllText(Path.Combine(_folder, "preferences.json.new"), "{\"Sound\":\""); // left behind by a program that was killed
        // The half-written text lies in the ".new" file, so the values must come from the complete
        // preferences.json beside it.
        theatre = Open();
        Assert.Equal(5, theatre.Preferences.GetInt("Sound"));
        Assert.Equal(id, theatre.InstallationId);
        // Saving once more shows that the leftover ".new" file doesn't block later writes either.
        theatre.Preferences.Set("Name", "cat");
        theatre.Step();
        Assert.Equal("cat", Open().Preferences.GetText("Name"));
    }

    [Fact]
    public void BrokenFilesAreSetAside()
    {
        var file = Path.Combine(_folder, "preferences.json");
        // Both rounds use the same file. The first leaves "preferences.json.broken" behind, so the
        // second must pick ".broken2" instead of replacing it. An empty file counts as broken,
        // too.
        foreach (var (text, kept) in new[] { ("{ nonsense", ".broken"), ("", ".broken2") })
        {
            File.WriteAllText(file, text);
            var preferences = new Preferences(file);
            Assert.Equal(3, preferences.GetInt("Level", 3));
            preferences.Set("Level", 4);
            preferences.Save();
            Assert.Equal(text, File.ReadAllText(file + kept));
        }
    }

    [Fact]
    public void ANullInAFileIsAMissingValue()
    {
        var file = Path.Combine(_folder, "preferences.json");
        File.WriteAllText(file, """{"Name":null,"Level":"4"}""");
        var preferences = new Preferences(file);
        // The null gives way to the default "cat", while the text "4" is still read as the number
        // 4.
        Assert.Equal((false, "cat", 4),
            (preferences.Has("Name"), preferences.GetText("Name", "cat"), preferences.GetInt("Level")));
    }

    /// <summary>
    /// Combines three files with four kinds of loss, which makes twelve cases: deleted, emptied,
    /// filled with nonsense, and replaced by a folder.
    /// </summary>
    public static TheoryData<string, Action<string>> Losses
    {
        get
        {
            var losses = new TheoryData<string, Action<string>>();
            foreach (var file in new[] { "preferences.json", "secrets.json", "backup.json" })
            {
                losses.Add(file, File.Delete);
                losses.Add(file, path => File.WriteAllText(path, ""));
                losses.Add(file, path => File.WriteAllText(path, "{ nonsense"));
                // A folder with the file's name can neither be read as a file nor simply be
                // written over.
                losses.Add(file, path =>
                {
                    File.Delete(path);
                    Directory.CreateDirectory(path);
                });
            }
            return losses;
        }
    }

    /// <summary>If the game is started twice, the second program must not overwrite the login data that the first one stores.</summary>
    [Fact]
    public void ADetachedTheatreOverwritesNothing()
    {
        var (first, second) = (Open(), Open());
        // Must come before the second theatre's Step, which would otherwise store its own state
        // over that of the first.
        second.DetachPreferences();
        var id = first.InstallationId;
        first.Secrets.Set("Token", "1234");
        first.Step();
        second.Preferences.Set("Language", "en_us");
        second.Step();
        Assert.Equal((id, "1234"), (Open().InstallationId, Open().Secrets.GetText("Token")));
    }

    [Theory, MemberData(nameof(Losses))]
    public void EachFileCanBeLost(string file, Action<string> lose)
    {
        var theatre = Open();
        var id = theatre.InstallationId;
        theatre.Secrets.Set("Token", "1234");
        theatre.Step();
        lose(Path.Combine(_folder, file));
        // The first round shows that the values are recovered from what is left. The second shows
        // that the Step after the recovery left files that can be read again.
        for (var i = 0; i < 2; i++)
        {
            theatre = Open();
            Assert.Equal((id, "1234"), (theatre.InstallationId, theatre.Secrets.GetText("Token")));
            theatre.Step();
        }
    }

    [Fact]
    public void AFileThatCantBeReadNowIsNotOverwritten()
    {
        var theatre = Open();
        theatre.Preferences.Set("Name", "cat");
        theatre.Step();
        // FileShare.None keeps the theatre from opening the file until the block ends.
        using (File.Open(Path.Combine(_folder, "preferences.json"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            theatre = Open();
            // The file is locked, so this value has to come from another copy in the folder.
            Assert.Equal("cat", theatre.Preferences.GetText("Name"));
            theatre.Preferences.Set("Name", "dog");
            theatre.Step();
        }
        // "dog" is given up: a theatre that couldn't read the file at its start must not replace
        // it, even after the lock is gone.
        Assert.Equal("cat", Open().Preferences.GetText("Name"));
    }

    [Fact]
    public void AFileThatCantBeWrittenNowIsWrittenLater()
    {
        // A folder in the place of the temporary file makes the write fail.
        var blocked = Directory.CreateDirectory(Path.Combine(_folder, "preferences.json.new"));
        var theatre = Open();
        theatre.Preferences.Set("Name", "cat");
        theatre.Step();
        blocked.Delete();
        // Nothing is set between the two steps, so the failed write must have been remembered.
        theatre.Step();
        // Reads the file directly, because a new theatre might get the value from a backup.
        Assert.Equal("cat", new Preferences(Path.Combine(_folder, "preferences.json")).GetText("Name"));
    }

    [Fact]
    public void OnlyTheUserReadsSecrets()
    {
        var file = Path.Combine(_folder, "secrets.json");
        // This file has the default access rights. If it were reused for the new secrets, they
        // would inherit those rights.
        File.WriteAllText(file + ".new", "left behind, readable by all");
        var theatre = Open();
        theatre.Secrets.Set("Token", "1234");
        theatre.Step();
        Assert.Equal("1234", Open().Secrets.GetText("Token"));
        // File.GetUnixFileMode throws on Windows.
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
    }

    [Theory]
    [InlineData("https://example.org/news", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("calc.exe", false)]
    public void OnlyWebAddressesAreOpened(string address, bool opens)
    {
        var platform = new MemoryPlatform();
        Assert.Equal(opens, TestTheatre.Start(new() { Platform = platform }).OpenAddress(address));
        Assert.Equal(opens ? 1 : 0, platform.OpenedAddresses.Count);
    }

    [Fact]
    public void DrawingsAreKnownByKeyAndMissingOnesAreReportedOnce()
    {
        Directory.CreateDirectory(Path.Combine(_folder, "Ui"));
        File.WriteAllText(Path.Combine(_folder, "Ui", "Panel.svg"),
            """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 192 100" data-border="64 60 64 62"><rect width="1" height="1"/></svg>""");
        var index = PictureIndex.Scan(_folder);
        var missing = new List<string>();
        index.OnMissing = missing.Add;
        // The key is the path below the scanned folder without its extension. Sizes are half of
        // those in the drawing: 192 by 100 becomes 96 by 50, and the border 64 60 64 62 becomes 32
        // 30 32 31.
        Assert.Equal((new(96, 50), new Borders(32, 30, 32, 31)), (index.Get("Ui/Panel").Size, index.Get("Ui/Panel").Borders));
        Assert.Same(index.Placeholder, index.Get("../Ui/Panel"));
        // The second request gets the placeholder again but adds no second report.
        Assert.Same(index.Placeholder, index.Get("../Ui/Panel"));
        Assert.Equal(["../Ui/Panel"], missing);
    }
}
