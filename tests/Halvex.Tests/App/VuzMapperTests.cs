/*
 * Tests how the mapper finds objects by type, and how it finds handlers, producers and mediators.
 * Most tests register several candidates and check which one answers, then dispose or disable some
 * and ask again. Counters and lists of mappings show how an answer came about, and the list of
 * heard entries shows which handler or mediator was called.
 */
using Halvex.Vuz.Mapping;

namespace Halvex.Tests.App;

public class VuzMapperTests : StaticStateTest
{
    interface IStove;

    class Stove(string name = "made") : IStove, IUseVuzMapper
    {
        public VuzMapper? Mapper { get; set; }
        public override string ToString() => name;
    }

    sealed class GasStove() : Stove("gas");

    readonly VuzMapper _mapper = new();
    readonly List<string> _heard = [];

    [Fact]
    public void OldestRegistrationAnswersUntilItIsDisposed()
    {
        var (first, second) = (new Stove(), new Stove());
        // The same object is registered again in the next line. One Dispose of this handle is
        // still enough to let the second stove answer, so the repetition adds no further entry.
        var handle = _mapper.Provide<IStove>(first);
        _mapper.Provide<IStove>(first);
        _mapper.Provide(typeof(IStove), second);
        Assert.Same(first, _mapper.Get<IStove>());
        // The mapper sets itself on objects that implement IUseVuzMapper when they are registered.
        Assert.Same(_mapper, first.Mapper);

        handle.Dispose();
        Assert.Same(second, _mapper.Get<IStove>());
        // Objects are found under the type of their registration, here IStove, and not under their
        // own class.
        Assert.Null(_mapper.Get<Stove>());

        var error = Assert.Throws<ArgumentException>(() => _mapper.Provide(typeof(IStove), "no stove"));
        Assert.StartsWith("Value is not a IStove", error.Message);
    }

    [Fact]
    public void ModesAnswerInTheirOwnWay()
    {
        // Three modes: an existing object, one that is created once and then kept, and one that is
        // created for each request.
        var ready = new VuzMappingInfo(new Stove("ready"));
        var single = new VuzMappingInfo(typeof(GasStove), isSingleton: true);
        var fresh = new VuzMappingInfo(typeof(Random), isSingleton: false);
        var mappings = new VuzMappingCollection(typeof(object));
        foreach (var info in new[] { ready, single, fresh }) mappings.Add(info);

        Assert.Equal([fresh, single, ready], mappings.Infos);
        Assert.Same(ready.GetObject<Stove>(), ready.GetObject<IStove>());
        Assert.Same(single.GetObject<Stove>(), single.GetObject<IStove>());
        Assert.NotSame(fresh.GetObject<object>(), fresh.GetObject<object>());
        // Each was asked twice. The ready object was never created, the single one once and the
        // fresh one twice.
        Assert.Equal([(2, 0), (2, 1), (2, 2)], new[] { ready, single, fresh }.Select(i => (i.Counter, i.NewCounter)));
        Assert.Null(ready.GetObject<Random>());
        // A ready object of the wrong type gives null, but a created one of the wrong type throws.
        Assert.Throws<InvalidCastException>(() => fresh.GetObject<IStove>());
        // Random already has a mapping in this collection, and a second one for the same type is
        // refused.
        Assert.Throws<InvalidOperationException>(() => mappings.Add(new(typeof(Random), isSingleton: true)));
    }

    [Fact]
    public void DisabledTypeIsNeitherRegisteredNorFound()
    {
        _mapper.Provide<Stove>(new GasStove());
        // Also affects the stove that is already registered. Providing another one afterwards
        // still returns a handle that can be disposed.
        _mapper.DoNotProvide<GasStove>();
        _mapper.Provide<Stove>(new GasStove()).Dispose();
        // The ban also covers objects from resolvers, judged by their actual class and not by the
        // requested type.
        _mapper.AddResolver(new Outside(new GasStove()));
        Assert.Null(_mapper.Get<Stove>());
        Assert.Empty(_mapper.ObjectTypes.Single().Infos);

        var other = new Stove();
        _mapper.AddResolver(new Outside(other));
        Assert.Same(other, _mapper.Get<Stove>());
        Assert.Equal("[External]", _mapper.ObjectTypes.Single().Infos.Single().ToString());
        // The mapper's own registration goes before the external object that was found earlier.
        _mapper.Provide(new Stove("inside"));
        Assert.Equal("inside", _mapper.Get<Stove>()!.ToString());
    }

    sealed class Outside(object service) : IServiceProvider
    {
        public object GetService(Type serviceType) => service;
    }

    sealed class Window(string name, List<string> heard) : IVuzHandler<int>, IVuzProducer<string>
    {
        public void Handle(int value) => heard.Add($"{name} shows {value}");
        public string? Produce(string? name) => name == "soup" ? "hot soup" : null;
        public bool Recycle(string? name, string product) => false;
    }

    [Fact]
    public void OneHandlerAndOneProducerAnswer()
    {
        _mapper.HandlerUnsolved += (_, e) => _heard.Add($"nobody takes {e.RequestType.Name}");
        _mapper.Handle(1);
        _mapper.ProvideHandler(new Window("first", _heard));
        _mapper.ProvideHandler(new Window("second", _heard));
        _mapper.Handle(2);
        Assert.Equal(["nobody takes Int32", "first shows 2"], _heard);
        Assert.Throws<ArgumentNullException>("value", () => _mapper.Handle<string?>(null));

        _mapper.ProvideProducer(new Window("kitchen", _heard));
        // Only "soup" has a product. The request without a name gives null and leaves no entry
        // among the resolved names below.
        Assert.Equal(["hot soup", null, null], new[] { "soup", "rice", null }.Select(_mapper.Produce<string>));
        Assert.Equal([("soup", 1, 0), ("rice", 0, 1)],
            _mapper.ProducerTypes.Single().Infos.Single().ResolvedNames.Select(n => (n.Name, n.CounterSuccess, n.CounterFailed)));
    }

    sealed class Cook : VuzMediator<List<string>>
    {
        List<string>? _view;

        protected override void OnInitialize()
        {
            // The view is already set as Target here, and it is still there in OnDispose. It only
            // becomes null after that.
            _view = Target;
            _view!.Add("bound");
            Provide(this);
        }

        protected override void OnDispose() => Target!.Add("left");
    }

    [Fact]
    public void ViewGetsItsOwnMediatorsAndDestroysThem()
    {
        Assert.Empty(_mapper.GetMediators(_heard));
        _mapper.ProvideMediator<List<string>, Cook>();
        // Registering the same pair again must not create a second mediator, so "bound" is heard
        // once.
        _mapper.ProvideMediator<List<string>, Cook>();

        DisposeCollector? listeners = null;
        listeners += _mapper.GetMediators(_heard);
        var cook = _mapper.Get<Cook>()!;
        listeners!.Dispose();
        // The collector has already disposed the cook, so this call adds no second "left".
        cook.Dispose();
        Assert.Equal(["bound", "left"], _heard);
        Assert.Null(cook.Target);
        // Disposing the mediator also takes back what it has provided itself.
        Assert.Null(_mapper.Get<Cook>());
    }
}
