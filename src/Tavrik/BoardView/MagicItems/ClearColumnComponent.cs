/*
 * Adds nothing to the base, whose GUI_UseMagic is empty; UseMagicItem must be called directly.
 */
namespace Tavrik.Game;

public sealed class ClearColumnComponent : MagicBaseComponent;
