/*
 * Decides whether a cell suits an action, from the piece in the main layer, one find option and a
 * set of flags. PieceFindFilter joins the two tests: MeetsOption looks up the single condition of
 * the option, and MeetsFlags then rejects the cell if one of the set flags is violated.
 * PieceAction hands this filter to the board's searches as their condition.
 */
namespace Tavrik.Game.PieceActions;

public static class PieceActionHelper
{
    /// <summary>Whether a cell meets an action's conditions. A piece that another action is changing never does.</summary>
    public static bool PieceFindFilter(QuorlBoard board, Int2 pos, PieceFindOptions placeOption, PieceFindAdditonalFlags placeFlag)
    {
        var piece = board.LayerMain.GetPiece(pos.U, pos.V);
        // An empty cell passes the first test, since null isn't true. It can still suit options
        // such as None that need no piece.
        return piece?.IsOperating != true && MeetsOption(board, pos.U, pos.V, piece, placeOption)
            && MeetsFlags(board, pos.U, pos.V, piece, placeFlag);
    }

    static bool MeetsOption(QuorlBoard board, int u, int v, QuorlPiece? piece, PieceFindOptions option)
    {
        // Rows count from 0, so FoodUp7 accepts rows 0 to 6. FoodBottom tests the last row first,
        // so that the row below is only looked up while it is on the board.
        var isFood = piece?.IsFood == true;
        return option switch
        {
            PieceFindOptions.None => true,
            PieceFindOptions.FoodAll => isFood,
            PieceFindOptions.FoodUp7 => isFood && v <= 6,
            PieceFindOptions.FoodUp5 => isFood && v <= 4,
            PieceFindOptions.FoodUp4 => isFood && v <= 3,
            PieceFindOptions.FoodBottom => isFood && (v == board.BoardSizeV - 1 || board.GetIsAreaClosed(u, v + 1)),
            PieceFindOptions.FoodOnDefendAreaBoundary => isFood && board.GetIsBesideAttackArea(u, v),
            PieceFindOptions.FoodOnAttackAreaBoundary => isFood && board.GetIsBesideDefendArea(u, v),
            PieceFindOptions.Target => IsTarget(),
            PieceFindOptions.TargetNotLocked => IsTarget() && !board.GetIsLocked(u, v),
            PieceFindOptions.TargetUp7 => IsTarget() && v <= 6,
            PieceFindOptions.BesideTarget => board.GetIsBesideTargetPoppable(u, v) && !board.GetIsTargetMain(u, v),
            PieceFindOptions.EnergyPiece => piece?.IsEnergyPiece == true,
            PieceFindOptions.Dish => piece?.IsCompondDish == true,
            PieceFindOptions.LineDish => piece?.CompondDishType is DishTypes.Horizontal or DishTypes.Vertical,
            PieceFindOptions.CrossDish => piece?.CompondDishType == DishTypes.Cross,
            _ => false,
        };

        // A target can also lie in the Down layer, below a piece that is none itself.
        bool IsTarget() => board.GetIsTargetPiece(piece) || board.GetIsTargetPiece(board.LayerDown.GetPiece(u, v));
    }

    static bool MeetsFlags(QuorlBoard board, int u, int v, QuorlPiece? piece, PieceFindAdditonalFlags flag)
    {
        // A hole has nothing to cover.
        if (flag.HasFlag(PieceFindAdditonalFlags.LayerUpEmpty)
            && (board.LayerUp.GetPiece(u, v) != null || board.LayerDown.GetIsOutSide(u, v))) return false;
        // The remaining flags describe a piece, so an empty cell meets them all.
        if (piece == null) return true;
        // A flag only matters if it is set. NotEnergy with Small, for example, needs a small piece
        // that is no energy piece, whether it floats or not.
        return !(flag.HasFlag(PieceFindAdditonalFlags.NotEnergy) && piece.IsEnergyPiece)
            && !(flag.HasFlag(PieceFindAdditonalFlags.Floating) && !piece.IsFloating)
            && !(flag.HasFlag(PieceFindAdditonalFlags.Small) && !piece.IsSmall);
    }
}
