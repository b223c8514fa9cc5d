namespace Halvex.EngineVuz;

/// <summary>Lets the service mapper find what lives on the stage, though nobody registered it.</summary>
public sealed class EngineObjectResolver : IServiceProvider
{
    public static readonly EngineObjectResolver Instance = new();

    EngineObjectResolver() { }

    public object? GetService(Type serviceType) => EngineVuzDevice.Instance.GetService(serviceType);
}
