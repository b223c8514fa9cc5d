/*
 * Aimed like ClearKindComponent; the request itself carries no cell, which stays readable in Cell.
 */
namespace Tavrik.Game;

public sealed class ClearOneComponent : ClearCellComponent;
