namespace Tavrik;

/// <summary>How a tutorial message opens and what closes it.</summary>
/// <param name="IsTip">Lets the player go on: it dims nothing and counts as no open window.</param>
/// <param name="HasButton">Only its button closes it.</param>
/// <param name="CanBeClosed">The player can close it at all.</param>
/// <param name="HoldsBoard">The board waits a moment after it, so that the press that closes it plays nothing.</param>
/// <param name="Seconds">After so many it closes by itself.</param>
public sealed record TutorialMode(
    bool IsTip = true, bool HasButton = false, bool CanBeClosed = true, bool HoldsBoard = true, float? Seconds = null)
{
    public static TutorialMode Of(TutorialDialogModes mode) => mode switch
    {
        TutorialDialogModes.ConfirmButton => new(IsTip: false, HasButton: true),
        TutorialDialogModes.Tips => new(HoldsBoard: false),
        TutorialDialogModes.TipsNoClose => new(CanBeClosed: false),
        TutorialDialogModes.TipsDelayClose => new(Seconds: 3),
        TutorialDialogModes.TipsDelayCloseFast => new(Seconds: 1.5f),
        _ => new(IsTip: false),
    };
}
