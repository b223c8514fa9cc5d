/*
 * Turns the base class's gathering of foods into a concrete skill.
 */
namespace Tavrik.Game;

public sealed class DSkill_AbsorbAllFoodToEnergy : BaseSkill_AbsorbAllFoodToEnergy;
