namespace Tavrik.Game;

// Animates the change of sticks. The board waits meanwhile.
partial class StickComponent
{
    const float Seconds = 0.5f;

    PieceAction? _changeStickAction;

    /// <summary>The drawing of the stick.</summary>
    public required RandomSprite Shape { get; init; }

    /// <summary>Whether a stick is moving in or out.</summary>
    public bool IsChanging => _changeStickAction != null;

    public void SetupStick(StickInfo? info, bool animate, Action? outAction, Action? inAction)
    {
        StopChange();
        if (!animate)
        {
            Change();
            SetInitialPosition();
            inAction?.Invoke();
            return;
        }
        DisableStick(true, () =>
        {
            Change();
            Move(GetStickInitialY, Ease.OutQuad, inAction);
        });

        void Change()
        {
            outAction?.Invoke();
            Shape.UpdateIndex(info?.ImageIndex ?? 0);
        }
    }

    public void DisableStick(bool animate, Action? done)
    {
        StopChange();
        if (animate) Move(GetStickInvisibleY, Ease.InQuad, done);
        else
        {
            SetInvisiblePosition();
            done?.Invoke();
        }
    }

    /// <summary>Moves the stick in when a battle starts. Nothing waits for it.</summary>
    public void RaiseStick() => this.MoveY(GetStickInitialY, Seconds, Ease.OutQuad);

    void Move(float y, Ease ease, Action? done)
    {
        this.MoveY(y, Seconds, ease);
        _changeStickAction = Board.BoardMain.CreatePopperTimer(OriginPositionTypes.None, PlayerSides.MySide, Seconds, () =>
        {
            _changeStickAction = null;
            done?.Invoke();
        });
    }

    void StopChange()
    {
        this.StopMotions();
        _changeStickAction?.Kill();
        _changeStickAction = null;
    }
}
