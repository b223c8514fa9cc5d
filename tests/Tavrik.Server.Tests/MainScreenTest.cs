using Halvex.EngineVuz;
using Stage;
using Stage.Hosting;
using Tavrik.SubSystems;

namespace Tavrik.Tests.Server;

/// <summary>The base of tests that play the main screen by hand, against the real servers.</summary>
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

    /// <summary>Comes to the main screen, from wherever.</summary>
    protected void Open()
    {
        Theatre.Scenes.Load(AppSubSystem.MainScene);
        Play(3);
    }

    /// <summary>Lets the screen run, and waits for what it has asked the server.</summary>
    protected void Play(float seconds)
    {
        for (var step = 0; step < seconds * 60; step++) Step();
        Until(() =>
        {
            Step();
            return Requests.AreAnswered;
        });
        Step();
    }

    /// <summary>Lets the player be away, or just wait: the screen learns of it within a second.</summary>
    protected void Wait(TimeSpan time)
    {
        Device.Now += time;
        Rexes.SecondAction.Invoke();
        Play(0.1f);
    }

    protected INode? Find(string id) =>
        Theatre.FindAll<VuzComponent>().Find(component => component.Id == id && component.Object.ActiveInTree);

    protected void Press(string id)
    {
        Theatre.ClickOn(Find(id) ?? throw new InvalidOperationException($"There is no \"{id}\" to press."));
        Play(0.5f);
    }

    void Step()
    {
        Theatre.Step();
        Device.Queue.Update();
        Servers.Update();
    }
}
