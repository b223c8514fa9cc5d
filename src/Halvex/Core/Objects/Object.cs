namespace Halvex;

/// <summary>The base class of most classes in the framework. Objects can have a name, and can be destroyed.</summary>
public abstract class Object
{
    protected Object() => Environment.Device.ObjectCreate(this);

    public string? Name
    {
        get => GetName();
        set => SetName(value);
    }

    public override string ToString() => GetName() ?? GetType().FullName!;

    public virtual void Destroy() => (this as IDisposable)?.Dispose();

    public virtual string? GetName() => null;

    public virtual void SetName(string? name) { }

    public static void DestroyObject(Object? obj) => obj?.Destroy();
}

/// <summary>An object that can be started and stopped. If necessary, it is stopped before it is destroyed.</summary>
public abstract class SystemObject : Object
{
    public abstract bool IsStarted { get; }
    public abstract void Start();
    public abstract void Stop();

    public override void Destroy()
    {
        if (IsStarted) Stop();
        base.Destroy();
    }
}

public abstract class ObjectWithId : Object
{
    public abstract long Id { get; }
}

/// <summary>An object with a key. Whenever it is used, this can be reported to the resource log.</summary>
public abstract class ResourceObject : Object
{
    public string? Key { get; set; }

    public void MarkAccess(string? message = null)
    {
        if (!string.IsNullOrEmpty(Key)) Logs.AddResourceLog(Key, message);
    }
}
