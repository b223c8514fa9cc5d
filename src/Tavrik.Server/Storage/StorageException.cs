namespace Tavrik.Server;

/// <summary>Why the database can't be opened. The file stays as it is.</summary>
public enum StorageProblems
{
    /// <summary>The game is already running.</summary>
    InUse,

    /// <summary>The file was written by a newer version of the game.</summary>
    Newer,
}

public sealed class StorageException(StorageProblems problem, string path, Exception? inner = null)
    : IOException($"{path}: {problem}", inner)
{
    public StorageProblems Problem => problem;
}
