/*
 * Passes the choice of the shield on to the base class's healing.
 */
namespace Tavrik.Game;

public sealed class DSkill_AddHp(bool holyShield) : BaseSkill_AddHp(holyShield);
