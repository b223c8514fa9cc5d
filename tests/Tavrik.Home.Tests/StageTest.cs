using Halvex;
using Halvex.EngineVuz;
using Stage;
using Stage.Hosting;

namespace Tavrik.Tests;

/// <summary>The base of tests on a stage without a window, with the application's tree and mapper. Each starts from nothing.</summary>
public abstract class StageTest : IDisposable
{
    /// <param name="hasServices">With all modules of the game, too.</param>
    protected StageTest(bool hasServices = false)
    {
        ProcessState.Reset();
        Theatre = TestTheatre.Start();
        Theatre.Pictures.OnMissing = static _ => { };
        if (hasServices) QuorlStartup.Initialize(Theatre);
        else EngineVuzApplication.Initialize(new StageHost(Theatre));
    }

    protected Theatre Theatre { get; }

    public virtual void Dispose() => ProcessState.Reset();
}
