namespace Halvex.EntitySystem.Networking;

/// <summary>A remote user with whom entities are shared.</summary>
public class UserHandler;
