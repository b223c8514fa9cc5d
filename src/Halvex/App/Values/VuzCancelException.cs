namespace Halvex.Vuz;

/// <summary>Thrown by a listener of the first stage to stop the dispatch of this value or action.</summary>
public sealed class VuzCancelException : Exception;
