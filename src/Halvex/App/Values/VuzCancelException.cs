namespace Halvex.Vuz;

/// <summary>Thrown by a listener of the first stage: nobody else hears of this value or action.</summary>
public sealed class VuzCancelException : Exception;
