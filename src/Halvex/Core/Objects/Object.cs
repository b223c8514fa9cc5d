namespace Halvex;

/// <summary>The base of most framework classes: a name and an end of life.</summary>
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

/// <summary>An object that is started and stopped; it stops before it goes.</summary>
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

/// <summary>An object with a 64-bit id.</summary>
public abstract class ObjectWithId : Object
{
    public abstract long Id { get; }
}

/// <summary>An object with a text key whose accesses can be reported.</summary>
public abstract class ResourceObject : Object
{
    public string? Key { get; set; }

    public void MarkAccess(string? message = null)
    {
        if (!string.IsNullOrEmpty(Key)) Logs.AddResourceLog(Key, message);
    }
}
