using System.Diagnostics;

namespace Stage.Desktop.Tests;

/// <summary>The real program in its own process. Tests follow what it does by the lines that it writes to the console.</summary>
public sealed class RunningProgram : IDisposable
{
    // The limit only ends tests that would hang. It is generous, because the machine may be busy.
    static readonly TimeSpan _patience = TimeSpan.FromMinutes(2);

    readonly Process _process;
    readonly string _data;
    readonly System.Threading.Channels.Channel<string> _lines = System.Threading.Channels.Channel.CreateUnbounded<string>();

    public RunningProgram(VirtualScreen? screen, params string[] arguments) : this(screen, AppContext.BaseDirectory, arguments) { }

    /// <param name="program">The folder that contains the program.</param>
    /// <param name="files">The names and texts of files in the folder where the program is started.</param>
    public RunningProgram(VirtualScreen? screen, string program, string[] arguments, params (string Name, string Text)[] files)
    {
        _data = Directory.CreateTempSubdirectory("quorl-").FullName;
        foreach (var (name, text) in files) File.WriteAllText(Path.Combine(_data, name), text);
        var start = new ProcessStartInfo("dotnet", [Path.Combine(program, "Quorl.Desktop.dll"), .. arguments])
        {
            WorkingDirectory = _data,
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = screen?.Name, ["WAYLAND_DISPLAY"] = null, ["QUORL_DATA"] = _data, ["LC_ALL"] = "C.UTF-8" },
        };
        _process = Process.Start(start)!;
        _process.StandardInput.Close();
        _process.OutputDataReceived += (_, e) => _lines.Writer.TryWrite(e.Data ?? "(the end)");
        _process.BeginOutputReadLine();
        Errors = _process.StandardError.ReadToEndAsync();
    }

    public Task<string> Errors { get; }

    /// <summary>Waits until the program writes this line. Returns all lines since the previous call.</summary>
    public async Task<List<string>> Says(string text)
    {
        using var limit = new CancellationTokenSource(_patience);
        var heard = new List<string>();
        try
        {
            do heard.Add(await _lines.Reader.ReadAsync(limit.Token));
            while (heard[^1] != text && heard[^1] != "(the end)");
        }
        catch (OperationCanceledException)
        {
        }
        Assert.True(heard.Contains(text), $"Waited for \"{text}\" and heard: {string.Join(", ", heard)}");
        return heard;
    }

    /// <summary>Repeats an action until a file in the program's data folder contains this text.</summary>
    public async Task Writes(string file, string text, Action act)
    {
        using var limit = new CancellationTokenSource(_patience);
        var path = Path.Combine(_data, file);
        while (!File.Exists(path) || !File.ReadAllText(path).Contains(text))
        {
            act();
            await Task.Delay(100, limit.Token);
        }
    }

    /// <summary>Sends the signal with which the system asks a program to end.</summary>
    public void Terminate() => Process.Start("kill", $"{_process.Id}").WaitForExit();

    public async Task<int> Ends()
    {
        await _process.WaitForExitAsync().WaitAsync(_patience);
        return _process.ExitCode;
    }

    public void Dispose()
    {
        if (!_process.HasExited) _process.Kill();
        // The window must be gone before the next test looks for its own.
        _process.WaitForExit();
        _process.Dispose();
        Directory.Delete(_data, recursive: true);
    }
}
