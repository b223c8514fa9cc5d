using System.Diagnostics;

namespace Stage.Desktop.Tests;

/// <summary>A virtual screen with a mouse and a keyboard that only these tests use.</summary>
public sealed class VirtualScreen : IDisposable
{
    readonly Process _server;

    public VirtualScreen()
    {
        // Xvfb chooses a free display number and writes it to its output. Without -noreset, it would forget the keys
        // whenever no program is connected.
        _server = Start("Xvfb", ["-displayfd", "1", "-screen", "0", "1280x1200x24", "-nolisten", "tcp", "-noreset"]);
        Name = ":" + _server.StandardOutput.ReadLine();
        X11.MapKeys(Name, "你好");
    }

    /// <summary>The value for the environment variable DISPLAY.</summary>
    public string Name { get; }

    /// <summary>Waits for the window with this title and returns its id.</summary>
    public long FindWindow(string title) =>
        long.Parse(Do("search", "--sync", "--onlyvisible", "--name", $"^{title}$").Split('\n')[0]);

    /// <summary>Runs a command of xdotool, for example to move the mouse or press a key. Returns its output.</summary>
    public string Do(params string[] command)
    {
        using var hands = Start("xdotool", command);
        var output = hands.StandardOutput.ReadToEnd();
        hands.WaitForExit();
        Assert.True(hands.ExitCode == 0, $"xdotool {string.Join(' ', command)} failed");
        return output;
    }

    public void Dispose()
    {
        _server.Kill();
        _server.Dispose();
    }

    Process Start(string program, IEnumerable<string> arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true };
        if (Name != null) start.Environment["DISPLAY"] = Name;
        return Process.Start(start)!;
    }
}
