namespace Halvex.Networking;

/// <summary>
/// Sends requests on numbered channels and recognises replies by their channel. All other incoming messages are
/// notifications. Transports derive from this class and report events with <see cref="Report"/>.
/// </summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.LockedSecure)]
public abstract partial class NetworkClient : NetworkRequest, IDisposable
{
    readonly int _channelSize;
    readonly int _resultChannelSize;
    // Held while callbacks run. The transport's threads only take it if their reports aren't queued.
    readonly Lock _lock = new();
    readonly Dictionary<string, NetworkUpdater> _updaters = [];
    readonly Dictionary<Type, object?> _services = [];
    string? _clientName;

    /// <param name="channelSize">The number of channels.</param>
    /// <param name="resultChannelSize">How many of them can have replies, counted from the first.</param>
    protected NetworkClient(int channelSize, int resultChannelSize)
    {
        if (channelSize < 1) throw new ArgumentException("channelSize value invalid", nameof(channelSize));
        if (resultChannelSize < 0 || resultChannelSize > channelSize)
            throw new ArgumentException("sendOnlyIndexStart value invalid", nameof(channelSize));
        _channelSize = channelSize;
        _resultChannelSize = resultChannelSize;
        _sendFutures = new ISendFuture?[resultChannelSize];
    }

    /// <summary>Encodes and decodes the messages.</summary>
    public PacketFormatter Formatter
    {
        get;
        set
        {
            field = value;
            OnPacketFormatterUpdated();
        }
    } = PacketFormatter.CreatePacketFormatter(PacketFormats.Binary);

    /// <summary>Creates the timers for pauses and time-outs. Tests can replace it.</summary>
    public TimeProvider Timers { get; set; } = TimeProvider.System;

    /// <summary>Whether received messages skip the updaters.</summary>
    public bool DisableUpdater { get; set; }

    /// <summary>
    /// Whether the transport's reports are queued for the main thread. Otherwise, they are handled on the transport's threads.
    /// </summary>
    protected bool QueuesReports { get; init; } = true;

    public override string? GetName() => _clientName;
    public override void SetName(string? name) => _clientName = name;

    public void RegisterUpdaterFamily(NetworkUpdaterFamily family)
    {
        ArgumentNullException.ThrowIfNull(family);
        lock (_lock)
            foreach (var updater in family.Updaters) AddUpdater(updater);
    }

    /// <summary>Adds an updater and replaces any other for the same type of message.</summary>
    public void AddUpdater(NetworkUpdater updater)
    {
        ArgumentNullException.ThrowIfNull(updater);
        lock (_lock)
        {
            if (!string.IsNullOrEmpty(updater.Name)) _updaters[updater.Name] = updater;
            if (updater.ResultType?.FullName is { } type) _updaters[type] = updater;
        }
    }

    /// <summary>Registers the object that <see cref="GetService{T}"/> returns for <typeparamref name="T"/>.</summary>
    public void AddService<T>(T service)
    {
        lock (_lock) _services[typeof(T)] = service;
    }

    public virtual T? GetService<T>()
    {
        lock (_lock) return (T?)_services.GetValueOrDefault(typeof(T));
    }

    public void Dispose()
    {
        const string Reason = "Client shutdown";
        Close(Reason);
        lock (_lock) ClientShutdown(Reason);
        GC.SuppressFinalize(this);
    }

    /// <summary>Handles an event of the transport, on the main thread if reports are queued.</summary>
    protected void Report(Action report)
    {
        if (QueuesReports) QueuedAction.Do(Run);
        else Run();

        void Run()
        {
            lock (_lock) Guard.Run(report);
        }
    }

    protected virtual void OnPacketFormatterUpdated() { }
}
