/*
 * Links the running game with its skill panels and its lessons. The properties hold state that can
 * be read later, whereas the actions only mark a moment. The paths of the lessons begin with
 * "Tutortial.", and that spelling is part of the key.
 */
namespace Tavrik;

// The running game and its lessons.
partial class Rexes
{
    /// <summary>The speed of the game. 1 is normal.</summary>
    public static readonly VuzPropertyCached<float> TimeScale = new(VuzTree.Global, "GameSystem.TimeScale", 1);

    public static readonly VuzProperty<bool> IsMySkillPanelOpened = new(VuzTree.Global, "GameSystem.IsMySkillPanelOpened");
    public static readonly VuzProperty<bool> IsDefenderSkillPanelOpened = new(VuzTree.Global, "GameSystem.IsDefenderSkillPanelOpened");
    /// <summary>
    /// Carries no argument, so a listener has to find out by itself which skill is current.
    /// </summary>
    public static readonly VuzAction UseCurrentSkill = new(VuzTree.Global, "GameSystem.UseCurrentSkill");
    public static readonly VuzAction CloseSkillPanel = new(VuzTree.Global, "GameSystem.CloseSkillPanel");
    public static readonly VuzProperty<bool> ManualSkillCasting = new(VuzTree.Global, "GameSystem.ManualSkillCasting");
    /// <summary>
    /// Gets true as its starting value, while ManualSkillCasting is given none.
    /// </summary>
    public static readonly VuzProperty<bool> ManualSkillSettingEnabled = new(VuzTree.Global, "GameSystem.ManualSkillSettingEnabled", true);
    public static readonly VuzAction<float> TutorialHoldOn = new(VuzTree.Global, "Tutortial.Board.TutorialHoldOn");
    public static readonly VuzPropertyCached<bool> ChallengeInvite = new(VuzTree.Global, "Tutortial.ChallengeInvite");
    public static readonly VuzAction TutorialShowStickUpgrade = new(VuzTree.Global, "Tutortial.TutorialShowStickUpgrade");
}
