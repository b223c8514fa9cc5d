/*
 * Shows one side's stored energy as a bobbing ball with a number, and previews what a skill would
 * use. UpdateValue sets the stored amount; SetUsePreview moves the ball beside a card and may show
 * the rest, while the stored amount stays untouched so that CancelUsePreview can restore it.
 * During a preview, OnUpdate sends one spark after another towards the card. Board must be set
 * before a preview starts.
 */
using static Stage.Widgets;

namespace Tavrik.Game;

/// <summary>The energy balls that one side has in store.</summary>
public sealed partial class EnergyBallComponent : Component
{
    /// <summary>
    /// The picture swings 5 units up and down, as sin(time * 2).
    /// </summary>
    const float SinSpeed = 2, Bobbing = 5;

    static readonly Color _full = Color.Rgb(0xFFE45A);

    // The position of the energy balls beside a card whose skill would use them.
    static readonly Vector3 _besideCard = new(-0.4f, -0.85f, 0);

    Image _shape = null!;
    Label _energyText = null!;
    Vector3 _initPosition;
    int _currentValue;
    bool _previewing;
    /// <summary>
    /// Not null while a spark is flying, which keeps a second one from starting.
    /// </summary>
    IFxUpdater? _previewUpdater;
    (OriginPositionTypes Place, PlayerSides Side) _previewGoal;

    public BoardComponent Board { get; set; } = null!;
    public required string Picture { get; init; }

    public void UpdateValue(int value)
    {
        // A negative value counts as 0, and at 0 the ball is hidden. The colour changes once the
        // value reaches StorageEnergyMax.
        _currentValue = Math.Max(value, 0);
        Active = _currentValue > 0;
        _energyText.Text = $"{_currentValue}";
        _energyText.Color = _currentValue < GameConfigInfo.Default.StorageEnergyMax ? Palette.Paper : _full;
    }

    /// <summary>Moves the energy balls beside a card, because its skill would use them.</summary>
    /// <param name="doRestPreview">Whether to show how many balls would be left.</param>
    public void SetUsePreview(int value, OriginPositionTypes posType, PlayerSides side, bool doRestPreview)
    {
        // Without a window _previewing stays false, so a later cancel does nothing either.
        if (!Theatre.IsWatched) return;
        _previewGoal = (posType, side);
        _previewing = true;
        if (doRestPreview)
        {
            // With 5 stored, a cost of 3 shows 2 and a cost of 7 shows 0; _currentValue remains 5.
            _energyText.Text = $"{Math.Max(_currentValue - value, 0)}";
            _energyText.Color = Palette.Chilli;
        }
        // Needs _previewGoal, which is therefore set first.
        StartPreviewFlight();
        Object.ToFront();
        this.WorldMoveTo(Board.GetOriginPosition(posType, side, true) + _besideCard, 0.5f);
    }

    public void CancelUsePreview()
    {
        if (!_previewing) return;
        _previewing = false;
        // Brings back both the number and the colour that the preview may have replaced.
        UpdateValue(_currentValue);
        this.MoveTo(_initPosition, 0.5f);
    }

    public void EnergyBallScaleUpDownEffect()
    {
        if (!Theatre.IsWatched) return;
        this.StopMotions(MotionKinds.Size);
        // An interrupted pulse would otherwise leave its size as the start of the next one.
        Object.Scale = Vector2.One;
        this.ScaleTo(1.2f, 0.15f).Loop(2, Repeat.BackAndForth);
    }

    protected override void Build()
    {
        Object.Size = new(56, 56);
        Object.With(_shape = Image("Effects/EnergyBall", 56, 56).Center(),
            _energyText = Label("", 26).Outlined(4).Center(right: 16, down: 14));
        // Stays hidden until UpdateValue gets a value above 0.
        Active = false;
    }

    protected override void OnStart()
    {
        _shape.Key = Picture;
        // Cancelling returns the ball to this position, so it must have its final place before it
        // starts.
        _initPosition = Object.Position;
    }

    protected override void OnUpdate()
    {
        if (!Theatre.IsWatched) return;
        // Only the picture bobs; the number and the object's own position, which the preview
        // animates, are not affected.
        _shape.Object.Y = Bobbing * (float)Math.Sin(Theatre.Time * SinSpeed);
        // Starts the next spark once the last has cleared _previewUpdater. After a cancel, a
        // flying spark finishes but no new one follows.
        if (_previewing && _previewUpdater == null) StartPreviewFlight();
    }

    void StartPreviewFlight()
    {
        var board = Board.BoardMain;
        // If no spark could be created, _previewUpdater stays null and OnUpdate tries again.
        if (_previewUpdater != null || EffectHelper.CreateProjectile(board, EffectActorKeys.FillEnergy, true) is not { } spark)
            return;
        spark.Parent = Board.EffectSpace;
        spark.WorldPosition = Object.WorldPosition;
        // Both callbacks clear the field, because a leftover updater would block later sparks;
        // only the first destroys the spark.
        _previewUpdater = EffectHelper.CurveMoveToOriginPosition(board, spark, _previewGoal.Place, _previewGoal.Side, 1, 0.5f, 1.5f, () =>
        {
            spark.Destroy();
            _previewUpdater = null;
        }, () => _previewUpdater = null);
    }
}
