namespace Halvex.EngineVuz;

/// <summary>Lets the service mapper find components on the stage that aren't registered.</summary>
public sealed class EngineObjectResolver : IServiceProvider
{
    public static readonly EngineObjectResolver Instance = new();

    EngineObjectResolver() { }

    public object? GetService(Type serviceType) => EngineVuzDevice.Instance.GetService(serviceType);
}
