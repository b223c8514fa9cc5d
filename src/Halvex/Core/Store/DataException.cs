namespace Halvex;

/// <summary>Data that cannot be read.</summary>
public class DataException(string message, Exception? inner = null) : Exception(message, inner);
