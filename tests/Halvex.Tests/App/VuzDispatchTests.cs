/*
 * Writes values and actions to a small tree and compares what its listeners record in a list. The
 * first test covers which types of listeners hear which kinds of events. The others cover changes
 * to the listeners during a call, nested writes, exceptions, stages and removal by handle,
 * delegate or tag. The order of the recorded entries matters in nearly all of them, since it shows
 * the order of the calls.
 */
using Halvex.Vuz;
using Halvex.Vuz.VirtualDom;

namespace Halvex.Tests.App;

/// <summary>Tests which listeners are called, and in which order. The listeners of "a" record their calls.</summary>
public class VuzDispatchTests : StaticStateTest
{
    enum Colour { Red }

    readonly VuzTree _tree = new();
    readonly List<string> _heard = [];

    /// <summary>
    /// Each row has a name, the event and the entries expected from the listeners below. Types must
    /// match: a long of 5 reaches only the object listener, not the one for int. An action reaches
    /// the action listeners with just its own arguments, so DoAction("a", 5) calls "act 5" but not
    /// the plain "act". Data listeners for object get the arguments packed, as "(5)".
    /// </summary>
    public static TheoryData<string, Action<VuzTree>, string> Kinds => new()
    {
        { "int", t => t.SetData("a", 5), "int 5, object 5" },
        { "enum", t => t.SetData("a", Colour.Red), "enum Red, object Red" },
        { "long", t => t.SetData("a", 5L), "object 5" },
        { "string", t => t.SetData("a", "x"), "string x, object x" },
        { "none", t => t.SetData("a", null), "string , object " },
        { "action", t => t.DoAction("a"), "object (), act" },
        { "packed action", t => t.DoAction("a", ActionArgument.Empty), "object (), act" },
        { "action of int", t => t.DoAction("a", 5), "object (5), act 5" },
        { "action of long", t => t.DoAction("a", 5L), "object (5)" },
        { "action of two", t => t.DoAction("a", 5, (string?)null), "object (5, ), act 5 and " },
        { "below", t => t.SetData("a.b", 5), "" },
    };

    [Theory]
    [MemberData(nameof(Kinds))]
    public void ListenersHearWhatTheyUnderstand(string _, Action<VuzTree> happen, string heard)
    {
        _tree.AddDataListener<int>("a", v => _heard.Add($"int {v}"));
        _tree.AddDataListener<Colour>("a", v => _heard.Add($"enum {v}"));
        _tree.AddDataListener<string?>("a", v => _heard.Add($"string {v}"));
        // No row expects this entry. Even null, which reaches the listeners for string and object,
        // doesn't reach one for an interface.
        _tree.AddDataListener<IComparable<Guid>>("a", _ => _heard.Add("interface"));
        _tree.AddDataListener<object?>("a", v => _heard.Add($"object {v}"));
        _tree.AddActionListener("a", () => _heard.Add("act"));
        _tree.AddActionListener<int>("a", v => _heard.Add($"act {v}"));
        _tree.AddActionListener<int, string?>("a", (v, w) => _heard.Add($"act {v} and {w}"));
        happen(_tree);
        Assert.Equal(heard, string.Join(", ", _heard));
    }

    [Fact]
    public void LastListenerMayHandOverWhereEmptyTablesGo()
    {
        // With this setting, a set drops its table when its last listener goes. The test makes
        // that happen during a call.
        VuzNodeListenerSet.SetNullWhenEmtpy = true;
        var listeners = _tree.EnsureListener("a");
        IDisposable? first = null;
        first = listeners.AddDataListener<int>(value =>
        {
            _heard.Add($"first {value}");
            first!.Dispose();
            Assert.Equal(0, listeners.ListenerCount);
            // Added to a set that is empty but still in the middle of a call. The new listener
            // must not hear the value 1, but must hear 2.
            listeners.AddDataListener<int>(next => _heard.Add($"second {next}"));
        });
        _tree.SetData("a", 1);
        _tree.SetData("a", 2);
        Assert.Equal(["first 1", "second 2"], _heard);
    }

    [Fact]
    public void EveryCallListensForItself()
    {
        // Both calls add the same delegate. This happens with every lambda that captures nothing, because it is only created once.
        Action<List<string>> callback = static heard => heard.Add("heard");
        var first = _tree.AddDataListener("a", callback);
        var second = _tree.AddDataListener("a", callback);
        _tree.SetData("a", _heard);
        Assert.Equal(2, _heard.Count);

        first.Dispose();
        // A second Dispose must not remove the other registration, though its delegate is the
        // same. One listener remains, so the count goes from 2 to 3.
        first.Dispose();
        _tree.SetData("a", _heard);
        Assert.Equal(3, _heard.Count);

        // Removes the remaining registration by its delegate. The second call finds nothing, and
        // the handle disposed afterwards has nothing left to remove.
        Assert.True(_tree.RemoveListener("a", callback));
        Assert.False(_tree.RemoveListener("a", callback));
        second.Dispose();
        _tree.SetData("a", _heard);
        Assert.Equal(3, _heard.Count);
    }

    [Fact]
    public void NestedWriteEndsBeforeTheOuterGoesOn()
    {
        _tree.AddDataListener<int>("a", v =>
        {
            _heard.Add($"first {v}");
            // The inner write calls both listeners with 2 before the outer one goes on. The second
            // listener therefore hears 2 first and the older value 1 last.
            if (v < 2) _tree.SetData("a", v + 1);
        });
        _tree.AddDataListener<int>("a", v => _heard.Add($"second {v}"));
        _tree.SetData("a", 1);
        Assert.Equal(["first 1", "first 2", "second 2", "second 1"], _heard);
    }

    [Fact]
    public void ComingAndGoingMeanwhileCountsFromTheNextTime()
    {
        IDisposable? self = null, next = null;
        self = _tree.AddActionListener("a", () =>
        {
            _heard.Add("once");
            self!.Dispose();
            // This listener has yet to be called in the current round. It is still heard once,
            // because a round keeps the listeners with which it began.
            next!.Dispose();
            _tree.AddActionListener("a", () => _heard.Add("new"));
        });
        next = _tree.AddActionListener("a", () => _heard.Add("next"));
        _tree.AddActionListener("a", () => _heard.Add("last"));

        _tree.DoAction("a");
        Assert.Equal(["once", "next", "last"], _heard);
        _heard.Clear();
        _tree.DoAction("a");
        // The two disposed listeners are gone, and the one added during the first round comes
        // last.
        Assert.Equal(["last", "new"], _heard);
    }

    [Fact]
    public void FailingListenerStopsAWriteButNoAction()
    {
        _tree.AddDataListener<int>("a", _ => throw new InvalidOperationException("value"));
        _tree.AddActionListener("a", () => throw new InvalidOperationException("action"));
        _tree.AddDataListener<object>("a", v => _heard.Add($"{v}"));

        Assert.Throws<InvalidOperationException>(() => _tree.SetData("a", 5));
        // The value is stored before the listeners are called, so it stays although the write
        // throws. The object listener, added after the failing one, hears nothing.
        Assert.Equal(5, _tree.GetData("a"));
        Assert.Empty(_heard);

        _tree.DoAction("a");
        Assert.Equal(["()"], _heard);
        // For an action, the exception goes to the log and the other listeners are still called.
        Assert.Equal(["action"], Device.Errors);
    }

    [Fact]
    public void FirstStageCanKeepTheOthersFromHearing()
    {
        // The listeners are added in the reverse order of their stages, so the result can only
        // come from the stages.
        var listeners = _tree.EnsureListener("a");
        listeners.AddDataListener<int>(_ => _heard.Add("after"), VuzStage.After);
        listeners.AddDataListener<int>(_ => _heard.Add("normal"));
        listeners.AddDataListener<int>(v =>
        {
            _heard.Add("before");
            // Ends the write quietly: the later stages don't hear -1, and SetData doesn't throw.
            if (v < 0) throw new VuzCancelException();
        }, VuzStage.Before);

        _tree.SetData("a", 1);
        _tree.SetData("a", -1);
        Assert.Equal(["before", "normal", "after", "before"], _heard);
    }

    [Fact]
    public void TaggedListenersGoTogetherAndLeaveNewerOnesAlone()
    {
        _tree.SetData("a.b", 0);
        Action<int> callback = v => _heard.Add($"{v}");
        var old = _tree.AddDataListener("a.b", callback, "view");
        _tree.AddDataListener<int>("a.b", v => _heard.Add($"untagged {v}"));
        _tree.AddDataListener<int>("a", _ => { }, "view");

        // Counts the listeners on both "a" and "a.b". The untagged one stays.
        Assert.Equal(2, _tree.RemoveListenersByTag("view"));
        _tree.AddDataListener("a.b", callback, "view");
        // The handle belongs to the removed registration. It must not take away the new one, which
        // has the same delegate and tag.
        old.Dispose();
        _tree.SetData("a.b", 1);
        Assert.Equal(["untagged 1", "1"], _heard);
    }
}
