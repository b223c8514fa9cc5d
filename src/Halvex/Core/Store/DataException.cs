namespace Halvex;

/// <summary>Thrown if data can't be read.</summary>
public class DataException(string message, Exception? inner = null) : Exception(message, inner);
