namespace Halvex.Vuz;

/// <summary>
/// Thrown by a listener of the stage <see cref="VirtualDom.VuzStage.Before"/>, so that the following listeners aren't called.
/// </summary>
public sealed class VuzCancelException : Exception;
