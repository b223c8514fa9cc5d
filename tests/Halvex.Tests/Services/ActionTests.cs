/*
 * Deferred actions, grouped disposal and the installed device are tested here. Actions note what
 * happened in _ran, and exceptions that the queue or the collector catches arrive in
 * Device.Errors. Nothing in a queue runs until Update is called, so each test decides when that
 * happens.
 */
using System.Security;

namespace Halvex.Tests.Services;

public class ActionTests : StaticStateTest
{
    readonly List<string> _ran = [];

    [Fact]
    public void QueueRunsInOrderWithoutItsLock()
    {
        var queue = new ActionQueue();
        // The inner action is posted while Update is running. It has to wait for the next Update,
        // which keeps actions that post themselves again from running forever.
        queue.QueueAction(() => queue.QueueAction(() => _ran.Add("posted meanwhile")));
        queue.QueueAction(() => throw new InvalidOperationException("broken"));
        // Posts an action from another thread and waits for it. If the queue were locked while actions run, this would never end.
        queue.QueueAction(() => _ran.Add(Task.Run(() => queue.QueueAction(() => { })).Wait(TimeSpan.FromSeconds(30)) ? "free" : "locked"));

        queue.Update();
        Assert.Equal(["free"], _ran);
        Assert.Equal(["broken"], Device.Errors);

        queue.Update();
        Assert.Equal(["free", "posted meanwhile"], _ran);
    }

    [Fact]
    public void QueueOnceActionIsPostedOnceAtATime()
    {
        var once = new QueueOnceAction(() => _ran.Add("run"));
        // Three calls before the update lead to one run. Once it has run, the action can be posted
        // again, as the second half shows.
        for (var i = 0; i < 3; i++) once.DoQueuedAction();
        Device.Queue.Update();
        Assert.Single(_ran);

        once.DoQueuedAction();
        Device.Queue.Update();
        Assert.Equal(2, _ran.Count);
    }

    sealed class Handle(Action release) : IDisposable
    {
        public void Dispose() => release();
    }

    [Fact]
    public void CollectorComesAndGoesWithItsHandles()
    {
        var handle = new Handle(() => { });
        DisposeCollector? collector = null;
        // Adding null to nothing creates no collector. The cast picks the operator for a single
        // object.
        collector += (object?)null;
        Assert.Null(collector);

        collector += handle;
        // The handle is now held twice, and the null is ignored. Each removal takes away one
        // entry, and the last one turns the collector back into null.
        collector += [handle, null];
        collector -= handle;
        Assert.NotNull(collector);
        collector -= [handle];
        Assert.Null(collector);
    }

    [Fact]
    public void CollectorReleasesAllInSpiteOfAFailure()
    {
        DisposeCollector? collector = null;
        collector += new Handle(() => throw new InvalidOperationException("broken"));
        collector += new Handle(() => _ran.Add("released"));
        collector!.Dispose();
        // The second call must release nothing again: both lists below would otherwise have two
        // entries.
        collector.Dispose();

        Assert.Equal(["released"], _ran);
        Assert.Equal(["broken"], Device.Errors);
    }

    [Fact]
    public void DeviceIsInstalledOnceUntilTheReset()
    {
        Environment.InitializeDevice(Device);
        Assert.Throws<SecurityException>(() => Environment.InitializeDevice(new RecordingDevice()));
        Assert.Equal("Test", Environment.Location);
        Assert.Null(Environment.GetService<string>()); // the device returns an object of another type

        ProcessState.Reset();
        // Without a device there is no queue to wait for, so the action runs within the call and
        // needs no Update.
        QueuedAction.Do(() => _ran.Add("at once"));
        Assert.Equal(["at once"], _ran);
    }
}
