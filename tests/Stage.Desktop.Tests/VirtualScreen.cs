using System.Diagnostics;
using System.Globalization;

namespace Stage.Desktop.Tests;

/// <summary>A screen, a mouse and a keyboard that exist only for these tests.</summary>
public sealed class VirtualScreen : IDisposable
{
    readonly Process _server;

    public VirtualScreen()
    {
        // The server chooses a free number itself and says which. It would forget its keys whenever nobody is connected.
        _server = Start("Xvfb", ["-displayfd", "1", "-screen", "0", "1280x1200x24", "-nolisten", "tcp", "-noreset"]);
        Name = ":" + _server.StandardOutput.ReadLine();
        X11.MapKeys(Name, "你好");
    }

    /// <summary>What DISPLAY has to be.</summary>
    public string Name { get; }

    /// <summary>The one window with that title.</summary>
    public long FindWindow(string title) =>
        long.Parse(Do("search", "--sync", "--onlyvisible", "--name", $"^{title}$").Split('\n')[0], CultureInfo.InvariantCulture);

    /// <summary>Lets the user's hands do something: a command of xdotool with its arguments.</summary>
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
        if (Name is not null) start.Environment["DISPLAY"] = Name;
        return Process.Start(start)!;
    }
}
