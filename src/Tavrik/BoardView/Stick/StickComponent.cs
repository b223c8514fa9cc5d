namespace Tavrik.Game;

/// <summary>
/// The view of the stick, which also handles the pointer on the board. Its position is in the cell that the stick has reached.
/// </summary>
public sealed partial class StickComponent : Component
{
    // A longer move to the side counts as a leap. On its way back to the centre, the stick never moves that far in a step.
    const float Leap = 0.9f;

    float _stickZ;

    public StickComponent() => StickMain = new(this);

    public QuorlStick StickMain { get; }

    // Set later: the stick and its view refer to each other.
    public BoardComponent Board { get; set; } = null!;

    /// <summary>The position of the top piece, relative to the stick's object.</summary>
    public float PieceOffsetX { get; set; } = -0.5f;
    public float PieceOffsetY { get; set; } = 0.34f;
    public float PieceSpan { get; set; } = 0.6f;
    public float PieceMoveDuration { get; set; } = 0.1f;
    public float PierceScale { get; set; } = 1.5f;
    public float PierceScaleDuration { get; set; } = 0.12f;

    /// <summary>Creates the effect that is shown in a cell whose piece was skewered.</summary>
    public Func<SceneObject>? PierceEffect { get; set; }
    public float PierceEffectDuration { get; set; } = 0.6f;

    /// <summary>The last cell that the stick has entered.</summary>
    public int LastU { get; private set; }
    public int LastV { get; private set; }

    /// <summary>The piece below the pointer, which has a frame.</summary>
    public QuorlPiece? FocusPiece { get; set; }

    public int GetStickU => Cells.GetU(Object.X);
    public int GetStickV => Cells.GetV(Object.Y);
    public float GetStickInitialY => Cells.GetY(Board.BoardMain.StickInitialV + 2) - 0.5f;
    public float GetStickInvisibleY => Cells.GetY(Board.BoardMain.StickInitialV + 8);

    BoardLayer Cells => Board.BoardMain.LayerMain;
    float RestX => Cells.GetX(Board.BoardSizeU / 2 - 1) + Board.CellWidth;

    public void SetLastUV(int u, int v) => (LastU, LastV) = (u, v);

    public void HideFocus()
    {
        if (FocusPiece is not { } piece) return;
        FocusPiece = null;
        piece.PieceView.Alive()?.HideFocus();
    }

    public void SetInitialPosition()
    {
        if (Board != null) UpdateLocalPosition(RestX, GetStickInitialY);
    }

    public void SetInvisiblePosition()
    {
        if (Board?.BoardMain.LayerMain != null) UpdateLocalPosition(RestX, GetStickInvisibleY);
    }

    public void UpdateLocalPosition(float x, float y)
    {
        if (Theatre.IsWatched)
        {
            PlayMoveSound(y);
            if (MathF.Abs(x - Object.X) > Leap) ShowLeap(x);
        }
        Object.Position = new(x, y, _stickZ);
    }

    /// <summary>Arranges the pieces on the stick, from top to bottom.</summary>
    public void UpdatePiecesPosition(bool tween)
    {
        var y = PieceOffsetY;
        foreach (var piece in StickMain.Pieces)
        {
            var place = new Vector3(PieceOffsetX, y, Board.LayerMainZ);
            y -= PieceSpan;
            piece.PieceView.StopMotions();
            if (tween) piece.PieceView.MoveTo(place, PieceMoveDuration);
            else piece.PieceView.Object.Position = place;
        }
    }

    public void SetupStickPiece(QuorlPiece piece)
    {
        var view = piece.PieceView;
        view.Object.SetParent(Object, keepWorldPlace: true);
        view.HideFocus();
        view.HideLessonFrame();
        view.ScaleUpDownEffect(PierceScale, PierceScaleDuration, 2, 0);
        view.StopMotions();
    }

    public void UnsetStickPiece(QuorlPiece piece)
    {
        piece.PieceView.StopMotions();
        piece.PieceView.Object.SetParent(Board.Object, keepWorldPlace: true);
    }

    /// <summary>Shakes all pieces on the stick to show that it is full.</summary>
    public void ShakeEffect()
    {
        foreach (var piece in StickMain.Pieces) piece.PieceView.StartShakeEffect(0.05f, 5, 0.03f);
    }

    public void StartMatchPopParticleEffect()
    {
        if (!Theatre.IsWatched) return;
        var particles = Board.EffectTypes.MatchPopParticleType();
        particles.Parent = Object;
        particles.Position = new(0, -1, -7);
    }

    /// <summary>Moves a light from each piece of a match on the board to the stick, whose foods of the same kind then pop, too.</summary>
    public void StickPopBackEffect(PieceMatch match)
    {
        if (!Theatre.IsWatched) return;
        foreach (var matched in match.MatchedPieces)
        {
            var dummy = EffectHelper.CreateImageEffect(Board.BoardMain, Board.EffectTypes.StandardEffectType,
                PieceComponent.PieceFlyingRenderOrder, -1);
            dummy.WorldPosition = matched.PieceView.Object.WorldPosition + PieceComponent.ShapeOffset;
            EffectHelper.CurveMoveToGoal(Board.BoardMain, dummy, Object, 0.8f, 0.5f, 3, dummy.Destroy);
        }
    }

    protected override void OnCreate() => _stickZ = Object.Z;

    protected override void OnStart() => SetInvisiblePosition();

    /// <summary>Shows a shadow that follows the stick when it jumps to another column.</summary>
    void ShowLeap(float x)
    {
        var shadow = Shape.Object.Parent!.CopyLook(Board.Object);
        shadow.Position = Object.Position + Shape.Object.Parent.Position;
        shadow.Alpha = 0.5f;
        shadow.MoveX(x, 0.12f);
        shadow.FadeTo(0, 0.16f, Ease.Linear).Then(shadow.Destroy);
    }

    void PlayMoveSound(float y)
    {
        if (Cells == null || !StickMain.StickEnabled) return;
        var rest = GetStickInitialY;
        if (Object.Y <= rest && y > rest) Rexes.PlaySound.Invoke(Sounds.Game_StickRise);
    }
}
