namespace Halvex.Networking;

/// <summary>
/// Sends requests on numbered channels and matches each reply to its request by the channel alone; whatever else arrives
/// is a notification. A transport derives from it, and reports through <see cref="Report"/>.
/// </summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.LockedSecure)]
public abstract partial class NetworkClient : NetworkRequest, IDisposable
{
    readonly int _channelSize;
    readonly int _resultChannelSize;
    // Callbacks run while it is held; a transport's threads take it only when their reports are not queued.
    readonly Lock _lock = new();
    readonly Dictionary<string, NetworkUpdater> _updaters = [];
    readonly Dictionary<Type, object?> _services = [];
    string? _clientName;

    /// <param name="channelSize">The number of channels.</param>
    /// <param name="resultChannelSize">How many of them, from the first, wait for replies.</param>
    protected NetworkClient(int channelSize, int resultChannelSize)
    {
        if (channelSize < 1) throw new ArgumentException("channelSize value invalid", nameof(channelSize));
        if (resultChannelSize < 0 || resultChannelSize > channelSize)
            throw new ArgumentException("sendOnlyIndexStart value invalid", nameof(channelSize));
        _channelSize = channelSize;
        _resultChannelSize = resultChannelSize;
        _sendFutures = new ISendFuture?[resultChannelSize];
    }

    /// <summary>Encodes what is sent and reads what arrives.</summary>
    public PacketFormatter Formatter
    {
        get;
        set
        {
            field = value;
            OnPacketFormatterUpdated();
        }
    } = PacketFormatter.CreatePacketFormatter(PacketFormats.Binary);

    /// <summary>Measures pauses and time-outs.</summary>
    public TimeProvider Timers { get; set; } = TimeProvider.System;

    /// <summary>Lets received messages pass by the updaters.</summary>
    public bool DisableUpdater { get; set; }

    /// <summary>Whether what the transport reports waits for the main thread; otherwise it runs on the transport's threads.</summary>
    protected bool QueuesReports { get; init; } = true;

    public override string? GetName() => _clientName;
    public override void SetName(string? name) => _clientName = name;

    /// <summary>Takes over all updaters of a protocol.</summary>
    public void RegisterUpdaterFamily(NetworkUpdaterFamily family)
    {
        ArgumentNullException.ThrowIfNull(family);
        lock (_lock)
            foreach (var updater in family.Updaters) AddUpdater(updater);
    }

    /// <summary>Adds an updater, in place of one for the same messages.</summary>
    public void AddUpdater(NetworkUpdater updater)
    {
        ArgumentNullException.ThrowIfNull(updater);
        lock (_lock)
        {
            if (!string.IsNullOrEmpty(updater.Name)) _updaters[updater.Name] = updater;
            if (updater.ResultType?.FullName is { } type) _updaters[type] = updater;
        }
    }

    /// <summary>Keeps an object for whoever asks this client for a <typeparamref name="T"/>.</summary>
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
        const string reason = "Client shutdown";
        Close(reason);
        lock (_lock) ClientShutdown(reason);
        GC.SuppressFinalize(this);
    }

    /// <summary>Processes a transport's reports in order.</summary>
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
