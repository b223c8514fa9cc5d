namespace Tavrik.Server;

/// <summary>Why the database can't be opened. The file stays as it is.</summary>
public enum StorageProblems
{
    /// <summary>The game is already running.</summary>
    InUse,

    /// <summary>The file was written by a newer version of the game.</summary>
    Newer,

    /// <summary>The file has no valid content. It can be set aside with <see cref="GameServers.SetAside"/>.</summary>
    Damaged,

    /// <summary>The file can't be written, for example because the disk is full or the user doesn't have the rights.</summary>
    NotWritable,
}

/// <summary>Thrown if the database can't be opened. The message is meant for the operator of the servers.</summary>
public sealed class StorageException(StorageProblems problem, string path, Exception? inner = null) : IOException(problem switch
{
    StorageProblems.InUse => $"{path} is in use: the game or its servers are running already.",
    StorageProblems.Newer => $"{path} was written by a newer version of the game, which can still open it.",
    StorageProblems.Damaged => $"{path} is damaged: move it away to begin with an empty one, or replace it with an older copy.",
    _ => $"{path} can't be written: {inner?.Message}",
}, inner)
{
    public StorageProblems Problem => problem;
}
