using System.Diagnostics;

namespace Stage.Desktop.Tests;

/// <summary>The real program in a process of its own, followed by what it writes to the console.</summary>
public sealed class RunningProgram : IDisposable
{
    // Only ends a test that would hang; a busy machine may take its time.
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);

    readonly Process process;
    readonly string data = Directory.CreateTempSubdirectory("quorl-").FullName;
    readonly System.Threading.Channels.Channel<string> lines = System.Threading.Channels.Channel.CreateUnbounded<string>();

    public RunningProgram(VirtualScreen? screen, params string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Quorl.Desktop.dll"), .. arguments])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = screen?.Name, ["WAYLAND_DISPLAY"] = null, ["QUORL_DATA"] = data, ["LC_ALL"] = "C.UTF-8" },
        };
        process = Process.Start(start)!;
        process.OutputDataReceived += (_, e) => lines.Writer.TryWrite(e.Data ?? "(the end)");
        process.BeginOutputReadLine();
        Errors = process.StandardError.ReadToEndAsync();
    }

    public Task<string> Errors { get; }

    /// <summary>Waits until it says so; gives all it has said since the last time.</summary>
    public async Task<List<string>> Says(string text)
    {
        using var limit = new CancellationTokenSource(Patience);
        var heard = new List<string>();
        try
        {
            do heard.Add(await lines.Reader.ReadAsync(limit.Token));
            while (heard[^1] != text && heard[^1] != "(the end)");
        }
        catch (OperationCanceledException)
        {
        }
        Assert.True(heard.Contains(text), $"Waited for \"{text}\" and heard: {string.Join(", ", heard)}");
        return heard;
    }

    public async Task<int> Ends()
    {
        await process.WaitForExitAsync().WaitAsync(Patience);
        return process.ExitCode;
    }

    public void Dispose()
    {
        if (!process.HasExited) process.Kill();
        process.Dispose();
        Directory.Delete(data, recursive: true);
    }
}
