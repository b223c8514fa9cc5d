/*
 * Only passes holyShield on to BaseSkill_AddHp, which contains the skill itself.
 */
namespace Tavrik.Game;

public sealed class ASkill_AddHp(bool holyShield) : BaseSkill_AddHp(holyShield);
