using Halvex;
using Halvex.EngineVuz;
using Stage;
using Stage.Hosting;
using Tavrik.SubSystems;

namespace Tavrik.Tests;

/// <summary>
/// The base class of tests on a stage without a window, with an application that has a tree and a mapper. Each test
/// gets new ones.
/// </summary>
public abstract class StageTest : IDisposable
{
    /// <param name="hasServices">Whether the application has all modules of the game.</param>
    protected StageTest(bool hasServices = false)
    {
        ProcessState.Reset();
        Theatre = TestTheatre.Start();
        Theatre.Pictures.OnMissing = static _ => { };
        if (hasServices) QuorlStartup.Initialize(Theatre);
        else
        {
            // Lists and slots get their items from this module.
            _ = new ResourceSubSystem();
            EngineVuzApplication.Initialize(new StageHost(Theatre));
        }
    }

    protected Theatre Theatre { get; }

    public virtual void Dispose() => ProcessState.Reset();
}
