namespace Tavrik.Game.PieceActions;

/// <summary>Lets a light fly to a cell and calls an action when it arrives.</summary>
public sealed class PositionAction(QuorlBoard board, PieceActionRequest request, int u, int v, Action<Int2>? action)
    : PieceAction(board, request)
{
    protected override void OnStart()
    {
        var view = Board.BoardView;
        var effect = EffectHelper.CreateImageEffectAtOriginPosition(Board,
            view.EffectTypes.StandardEffectType, Request.OriginPosition, Request.Side, 2);
        FlyTo(u, v, effect, 0.4f, () =>
        {
            effect.Destroy();
            action?.Invoke(new(u, v));
        });
    }
}
