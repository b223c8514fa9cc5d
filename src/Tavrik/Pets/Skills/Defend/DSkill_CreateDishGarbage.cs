/*
 * Creates dishes that contain the configured primary garbage.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateDishGarbage : DSkill_BaseDishSkill
{
    protected override string? ContentKey => GameConfigInfo.Default.PrimaryGarbageKey;
}
