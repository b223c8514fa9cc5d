[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Halvex.Views.Tests;

/// <summary>The base class of tests with an application and a stage without a window. Both are new for each test.</summary>
public abstract class ViewTest : IDisposable, IVuzHost
{
    protected ViewTest()
    {
        ProcessState.Reset();
        Theatre = new() { OnError = (e, where) => Errors.Add($"{where}: {e.Message}") };
        Theatre.Pictures.OnMissing = _ => { };
        EngineVuzApplication.Initialize(this);
    }

    protected Theatre Theatre { get; }

    /// <summary>All errors that the application or the stage has logged.</summary>
    protected List<string> Errors { get; } = [];

    protected static VuzTree Tree => VuzTree.Global;

    float IVuzHost.Time => (float)Theatre.Time;
    object? IVuzHost.FindObject(Type type) => new StageHost(Theatre).FindObject(type);

    void IVuzHost.WriteLog(LogMessageType type, object? message)
    {
        if (type == LogMessageType.Error) Errors.Add((message as Exception)?.Message ?? $"{message}");
    }

    public void Dispose()
    {
        ProcessState.Reset();
        GC.SuppressFinalize(this);
    }
}
