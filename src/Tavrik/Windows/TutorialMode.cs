namespace Tavrik;

/// <summary>Defines how the message of a lesson opens and closes.</summary>
/// <param name="IsTip">
/// Whether the player can continue while the message is shown. It doesn't dim the page and doesn't count as an open window.
/// </param>
/// <param name="HasButton">Whether only a button closes the message.</param>
/// <param name="CanBeClosed">Whether the player can close the message.</param>
/// <param name="HoldsBoard">
/// Whether the board waits for a moment afterwards, so that the press that closes the message has no effect on the game.
/// </param>
/// <param name="Seconds">The time after which the message closes automatically.</param>
public sealed record TutorialMode(
    bool IsTip = true, bool HasButton = false, bool CanBeClosed = true, bool HoldsBoard = true, float? Seconds = null)
{
    public static TutorialMode Create(TutorialDialogModes mode) => mode switch
    {
        TutorialDialogModes.ConfirmButton => new(IsTip: false, HasButton: true),
        TutorialDialogModes.Tips => new(HoldsBoard: false),
        TutorialDialogModes.TipsNoClose => new(CanBeClosed: false),
        TutorialDialogModes.TipsDelayClose => new(Seconds: 3),
        TutorialDialogModes.TipsDelayCloseFast => new(Seconds: 1.5f),
        _ => new(IsTip: false),
    };
}
