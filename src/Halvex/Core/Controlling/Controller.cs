namespace Halvex.Controlling;

/// <summary>The base of script controllers.</summary>
public abstract class Controller : ResourceObject;
