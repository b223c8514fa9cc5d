/*
 * Names the events that windows and pages of the main screen report to scripts. The names travel
 * as plain strings through Rexes.DoControllerEvent, so the sender and the script must use exactly
 * the same text. Each value here is the prefix "Tavrik.Functions." followed by the name of its
 * constant.
 */
namespace Tavrik.Functions;

// Events in windows and on the pages of the main screen.
public static partial class GuiTypes
{
    /// <summary>
    /// A const is copied into the assemblies that use it when they are compiled, so a changed value
    /// reaches them only after a rebuild. Renaming the constant alone leaves the event as it was.
    /// </summary>
    public const string TutorialOK = "Tavrik.Functions.TutorialOK";
    public const string MainUIStarted = "Tavrik.Functions.MainUIStarted";
    public const string MainUIEntered = "Tavrik.Functions.MainUIEntered";
    public const string CloseLevelup = "Tavrik.Functions.CloseLevelup";
    public const string CloseCardInfo = "Tavrik.Functions.CloseCardInfo";
    public const string SetUsername = "Tavrik.Functions.SetUsername";
    public const string EquipSlotOpened = "Tavrik.Functions.EquipSlotOpened";
    public const string DialogSequenceOK = "Tavrik.Functions.DialogSequenceOK";
    public const string CharacterLevelUp = "Tavrik.Functions.CharacterLevelUp";
    public const string HotpotCanChest = "Tavrik.Functions.HotpotCanChest";
    public const string HotpotCooked = "Tavrik.Functions.HotpotCooked";
    public const string ChestHotpot = "Tavrik.Functions.ChestHotpot";
    public const string HotpotReady = "Tavrik.Functions.HotpotReady";
    public const string OnChestWindowClose = "Tavrik.Functions.OnChestWindowClose";
    public const string OnLevelUpWindowClose = "Tavrik.Functions.OnLevelUpWindowClose";
    public const string OnItemInfoWindowOpen = "Tavrik.Functions.OnItemInfoWindowOpen";
    public const string OnTweenToPage = "Tavrik.Functions.OnTweenToPage";
    public const string OnChallengeInvite = "Tavrik.Functions.OnChallengeInvite";
    public const string OnPlayerLogin = "Tavrik.Functions.OnPlayerLogin";
    public const string ButtonClick = "Tavrik.Functions.ButtonClick";
    public const string SiteClicked = "Tavrik.Functions.SiteClicked";
}
