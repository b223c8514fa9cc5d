using Tavrik.Helpers;

namespace Quorl.Desktop;

/// <summary>Thrown if the player has a saved game that can't be opened. The player can begin anew.</summary>
sealed class LostSaveException(string folder, Action beginAnew) : IOException(InternalLocalization.GetLostSave(folder))
{
    /// <summary>Makes room for a new saved game and starts it. No file is deleted or overwritten.</summary>
    public Action BeginAnew => beginAnew;
}
