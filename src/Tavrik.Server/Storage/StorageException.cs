namespace Tavrik.Server;

/// <summary>Why the players' file can't be opened. It stays as it is.</summary>
public enum StorageProblems
{
    /// <summary>The game is running already.</summary>
    InUse,

    /// <summary>A newer version of the game has written it.</summary>
    Newer,
}

public sealed class StorageException(StorageProblems problem, string path, Exception? inner = null)
    : IOException($"{path}: {problem}", inner)
{
    public StorageProblems Problem => problem;
}
