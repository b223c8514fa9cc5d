using Halvex.EngineVuz;
using Stage;
using Stage.Hosting;
using Tavrik.SubSystems;

namespace Tavrik.Tests.Server;

/// <summary>The base class of tests that press buttons on the main screen, with the real servers.</summary>
public abstract class MainScreenTest : ServersTest
{
    protected MainScreenTest()
    {
        Content.LoadBoard();
        Theatre = TestTheatre.Start();
        Theatre.Pictures.OnMissing = static _ => { };
        _ = new AppSubSystem();
        _ = new MappingSubSystem();
        _ = new ResourceSubSystem();
        _ = new CardImageSubSystem();
        _ = new GuiSubSystem();
        _ = new DataSubSystem();
        _ = new SupportSubSystem();
        VuzModule.AwakeAction.Invoke();
        VuzModule.StartAction.Invoke();
        VuzModule.DataReloadedAction.Invoke();
        GameScenes.AddTo(Theatre, () => Servers.EndPoint);
        Open();
    }

    protected Theatre Theatre { get; }

    /// <summary>Opens the main screen from any scene.</summary>
    protected void Open()
    {
        Theatre.Scenes.Load(AppSubSystem.MainScene);
        RunScreen(3);
    }

    /// <summary>Runs the screen for a while, and then until all its requests are answered.</summary>
    protected void RunScreen(float seconds)
    {
        for (var step = 0; step < seconds * 60; step++) Step();
        Until(() =>
        {
            Step();
            return Requests.AreAnswered;
        });
        Step();
    }

    /// <summary>Lets time pass while the player waits or is away. The screen is updated afterwards.</summary>
    protected void Wait(TimeSpan time)
    {
        Device.Now += time;
        Rexes.SecondAction.Invoke();
        RunScreen(0.1f);
    }

    protected INode? Find(string id) =>
        Theatre.FindAll<VuzComponent>().Find(component => component.Id == id && component.Object.ActiveInTree);

    protected void Press(string id)
    {
        Theatre.ClickOn(Find(id) ?? throw new InvalidOperationException($"There is no \"{id}\" to press."));
        RunScreen(0.5f);
    }

    void Step()
    {
        Theatre.Step();
        Device.Queue.Update();
        Servers.Update();
    }
}
