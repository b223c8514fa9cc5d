/*
 * Adds nothing to BaseSkill_AbsorbAllFoodToEnergy, from which it inherits all its behaviour.
 */
namespace Tavrik.Game;

public sealed class ASkill_AbsorbAllFoodToEnergy : BaseSkill_AbsorbAllFoodToEnergy;
