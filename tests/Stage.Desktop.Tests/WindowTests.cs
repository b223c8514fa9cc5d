namespace Stage.Desktop.Tests;

/// <summary>
/// Tests the real program in a real window, with synthetic clicks and keys. Its scene "echo" writes all input to the console.
/// </summary>
public class WindowTests(VirtualScreen screen) : IClassFixture<VirtualScreen>
{
    [Fact]
    public async Task EveryQuickClickCountsAndChineseCanBeTyped()
    {
        using var program = new RunningProgram(screen, "--scene", "echo");
        await program.Says("Window 540 x 960");
        var window = $"{screen.FindWindow("Quorl")}";

        screen.Do("mousemove", "--window", window, "270", "240", "click", "--repeat", "60", "--delay", "5", "1");
        await program.Says("Clicks 60");

        screen.Do("windowfocus", window, "mousemove", "--window", window, "270", "490", "click", "1");
        await program.Says("Ready to write");
        screen.Do("key", "U4F60", "key", "U597D");
        await program.Says("Text 你好");
    }

    [Fact]
    public async Task AResizedWindowFindsItsButtonsAndClosesCleanly()
    {
        using var program = new RunningProgram(screen, "--scene", "echo");
        await program.Says("Window 540 x 960");
        var window = screen.FindWindow("Quorl");

        screen.Do("windowsize", $"{window}", "900", "890");
        await program.Says("Window 900 x 890");
        // The page now fills the middle 500 pixels of the width.
        screen.Do("mousemove", "--window", $"{window}", "450", "223", "click", "1");
        await program.Says("Clicks 1");

        X11.Close(screen.Name, window);
        await program.Says("Close it again");
        X11.Close(screen.Name, window);
        Assert.Equal(0, await program.Ends());
    }

    /// <summary>The system ends programs with a signal, and nobody would be there to answer a question.</summary>
    [Fact]
    public async Task ASignalEndsItWithoutAQuestion()
    {
        using var program = new RunningProgram(screen, "--scene", "echo");
        await program.Says("Window 540 x 960");
        program.Terminate();
        Assert.DoesNotContain("Close it again", await program.Says("(the end)"));
    }

    [Fact]
    public async Task AWindowThatComesBackTakesTheFirstClick()
    {
        using var program = new RunningProgram(screen, "--scene", "echo");
        await program.Says("Window 540 x 960");
        var window = $"{screen.FindWindow("Quorl")}";

        screen.Do("windowunmap", window);
        await program.Says("Hidden");
        screen.Do("windowmap", window);
        await program.Says("Back");

        // The window must get the focus together with the click, so the first command takes the focus away from it: 1
        // means the screen behind all windows.
        screen.Do("windowfocus", "1", "windowfocus", window, "mousemove", "--window", window, "270", "240", "click", "1");
        Assert.Equal(["Clicks 1"], await program.Says("Clicks 1"));
    }

    [Fact]
    public async Task WithoutADisplayItSaysWhatIsMissing()
    {
        using var program = new RunningProgram(null);
        Assert.Equal(1, await program.Ends());
        Assert.Contains("no display", await program.Errors);
    }

    [Theory]
    [InlineData("players.db", "rubbish")]
    [InlineData("backup.json", """{"HasSave":"1"}""")]
    [InlineData("preferences.json", """{"HasSave":"1"}""")]
    public async Task ALostSaveIsToldAndThePlayerCanBeginAnew(string file, string text)
    {
        using var program = new RunningProgram(screen, AppContext.BaseDirectory, [], (file, text));
        var window = screen.FindWindow("Quorl");
        // Only the login writes this, and it only comes after a press on "Begin anew".
        await program.Writes("secrets.json", "HasSave\":\"1", () =>
            screen.Do("mousemove", "--window", $"{window}", "370", "583", "click", "1"));
        X11.Close(screen.Name, window);
        Assert.Equal(0, await program.Ends());
        Assert.Contains("You can begin anew", await program.Errors);
    }

    /// <summary>The game starts itself again for each battle of a neighbour. It can end before it has sent the battle.</summary>
    [Fact]
    public async Task ANeighbourWithoutABattleEndsQuietly()
    {
        using var program = new RunningProgram(null, "--neighbour");
        Assert.Equal((1, ""), (await program.Ends(), await program.Errors));
    }

    /// <summary>The login data can be repaired, as long as the game doesn't replace it with a backup that is of no use, either.</summary>
    [Fact]
    public async Task LoginDataOfALostSaveStays()
    {
        const string Own = """{"InstallationId":"mo","HasSave":"1"}""", Others = """{\u0022InstallationId\u0022:\u0022lin\u0022}""";
        using var program = new RunningProgram(screen, AppContext.BaseDirectory, [],
            ("preferences.json", Own), ("backup.json", $$"""{"preferences.json":"{{Others}}"}"""));
        var window = screen.FindWindow("Quorl");
        await program.Writes("secrets.json", "HasSave\":\"1", () =>
            screen.Do("mousemove", "--window", $"{window}", "370", "583", "click", "1"));
        await program.Writes("preferences.json", "\"mo\"", static () => { });
    }

    [Fact]
    public async Task ARelativePathBeginsInTheFolderOfTheCaller()
    {
        using var program = new RunningProgram(screen, AppContext.BaseDirectory, ["--replay", "game.json"], ("game.json", "no game"));
        Assert.Equal(2, await program.Ends());
        Assert.StartsWith("game.json can't be shown: It is no record", await program.Errors);
    }

    [Fact]
    public async Task MissingContentIsNamed()
    {
        var folder = Directory.CreateTempSubdirectory("quorl-program-");
        foreach (var file in new DirectoryInfo(AppContext.BaseDirectory).GetFiles("*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(folder.FullName, Path.GetRelativePath(AppContext.BaseDirectory, file.FullName));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            file.CopyTo(copy);
        }
        using (var program = new RunningProgram(screen, folder.FullName, []))
        {
            Assert.Equal(1, await program.Ends());
            Assert.Equal("The game's folder content/sounds is missing.", (await program.Errors).TrimEnd());
        }
        folder.Delete(recursive: true);
    }

    [Theory]
    [InlineData("--seed", "99999999999", "--seed 99999999999 is invalid.")]
    [InlineData("--size", "0x900", "--size 0x900 is invalid.")]
    [InlineData("--language", "jp", "--language jp is invalid.")]
    [InlineData("--player", "nobody", "--player nobody is invalid.")]
    [InlineData("--serve", "70000", "--serve 70000 is invalid.")]
    [InlineData("--serve", "-1", "--serve -1 is invalid.")]
    [InlineData("--server", "127.0.0.1", "--server 127.0.0.1 is invalid.")]
    [InlineData("--replay", "nothing.json", "nothing.json can't be shown: ")]
    [InlineData("--level", "Level_0", "There is no level \"Level_0\"")]
    public async Task AnOptionThatMakesNoSenseIsNamed(string option, string value, string message)
    {
        using var program = new RunningProgram(screen, option, value);
        Assert.Equal(2, await program.Ends());
        Assert.StartsWith(message, await program.Errors);
    }
}
