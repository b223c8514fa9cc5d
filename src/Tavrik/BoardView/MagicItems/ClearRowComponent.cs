/*
 * Uses the base unchanged: with stock left, UseMagicItem sends the request without asking.
 */
namespace Tavrik.Game;

public sealed class ClearRowComponent : MagicBaseComponent;
