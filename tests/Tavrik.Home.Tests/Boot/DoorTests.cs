using CsCheck;
using Stage;
using static Stage.Widgets;

namespace Tavrik.Tests.Boot;

public class DoorTests : StageTest
{
    /// <summary>However quickly the requests follow each other, the last one decides whether the gate ends open or closed.</summary>
    [Fact]
    public void TheLastRequestCounts() => Gen.Select(Gen.Bool, Gen.Int[0, 100]).Array[1, 8].Sample(requests =>
    {
        Theatre.Scenes.Add("door", static () => Make<DoorComponent>());
        Theatre.Scenes.Load("door");
        Theatre.Step();
        var told = 0;
        foreach (var (close, steps) in requests)
        {
            (close ? Rexes.CloseDoor : Rexes.OpenDoor).Invoke(() => told++);
            Theatre.Step(steps);
        }
        Theatre.Step(600);
        Assert.InRange(told, 1, requests.Length);
        Assert.Equal(requests[^1].Item1, Theatre.Find<DoorComponent>()!.IsClosed);
    }, iter: 200, threads: 1);
}
