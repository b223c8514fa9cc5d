/*
 * Aimed at a cell, so GameMagicItemList gives it a grey button without a click handler.
 */
namespace Tavrik.Game;

public sealed class ClearKindComponent : ClearCellComponent;
