/*
 * Replaces each piece the energy search returns with a rainbow that is wrapped as requested.
 * OnStart starts the replacements and counts them, and OnPiecePlaced announces each rainbow.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Turns pieces into rainbows.</summary>
public sealed class RainbowPlacer(QuorlBoard board, PieceActionRequest request) : PieceAction(board, request)
{
    protected override void OnStart()
    {
        var targets = FindPiecesToReplaceEnergy(piece => !Board.GetIsLocked(piece.U, piece.V), static _ => true);
        // Set before the loop, so that the key is on the request when the replacements start.
        Request.EffectActorKey = "EffectActor.DishBonusRainbow";
        foreach (var target in targets)
        {
            var rainbow = Create(Rules.RainbowPiece);
            rainbow.SetWrap(Request.WrapType, true);
            ReplacePiece(target, rainbow, 1, Sounds.Game_PieceFly, Sounds.Game_PieceReplace);
            // Counted when the replacement starts, not when it is placed, and only while the game
            // has no result.
            if (Board.GameResult == GameResults.None) Count(rainbow);
        }
    }

    void Count(QuorlPiece rainbow)
    {
        Board.Count(static stats => stats.RainbowMade++);
        AnnounceMade(rainbow, GuiTypes.RainbowMadeInStick, GuiTypes.RainbowMadeInBoard, GuiTypes.RainbowMadeInSkill);
    }

    protected override void OnPiecePlaced(QuorlPiece piece) => Announce(piece, GuiTypes.RainbowPlaced);
}
