/*
 * Flies one light to each target the energy search returns and applies it if the target is still
 * on the board. Light opens the area at the cell, then takes the first case that fits: clear
 * darkness, pop a piece that absorbs light, or wrap a food in light.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Sends lights to foods. A light makes a food shine, or removes the darkness around it.</summary>
public sealed class LightSourcePlacer(QuorlBoard board, PieceActionRequest request) : PieceAction(board, request)
{
    protected override void OnStart()
    {
        foreach (var target in FindPiecesToReplaceEnergy(static piece => piece is { IsFood: true, WrapType: PieceWrapType.None }))
        {
            var light = Create(Rules.LightSourcePiece);
            ShowAtOrigin(light, Board.LayerMain);
            FlyOnto(target, light, DefaultDishPlaceDuration, () =>
            {
                if (target.IsInBoard) Light(target);
                light.Destroy();
            });
        }
    }

    void Light(QuorlPiece target)
    {
        OpenArea(target.U, target.V);
        // Darkness is tested first, so a dark food just loses its wrap and isn't made to shine by
        // the same light.
        if (target.WrapType == PieceWrapType.Dark)
        {
            PlaySound(Sounds.Game_ClearDark);
            target.PieceView.GarbageEffect(Board);
            target.SetWrap(PieceWrapType.None, true);
        }
        else if (target.Info.AbsorbLightSource)
        {
            PlaySound(Sounds.Game_ClearDark);
            Pop(target, PopIntent.Normal);
        }
        else if (target.IsFood)
        {
            PlaySound(Sounds.Game_PieceReplace);
            target.SetWrap(PieceWrapType.Light, true);
            Pulse(target);
        }
        Announce(target);
    }
}
