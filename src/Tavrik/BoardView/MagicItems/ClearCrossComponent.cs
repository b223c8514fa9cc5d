/*
 * Takes its aim from the base, which stores the cell before checking the stock.
 */
namespace Tavrik.Game;

public sealed class ClearCrossComponent : ClearCellComponent;
