namespace Tavrik.Game;

/// <summary>The counter for one kind of piece that the player has to collect.</summary>
public sealed partial class LevelGoal_PieceCountComponent : Component
{
    Image? _iconDisplay;

    public int RestCount { get; private set; }
    public SizerTypes SizeCondition { get; private set; }
    public SceneObject? IconDisplay => _iconDisplay.Alive()?.Object;

    Vector2 IconScale => new((SizeCondition == SizerTypes.Small ? 0.65f : 1) * (_standsAlone ? 1.5f : 1));

    public void SetCondition(PopPieceCondition condition, SizerTypes sizeCondition)
    {
        ArgumentNullException.ThrowIfNull(condition);
        SizeCondition = sizeCondition;
        _iconDisplay.Alive()?.Object.Destroy();
        _iconDisplay = CreateIcon(condition.Piece_Object);
        _iconDisplay.Object.Scale = IconScale;
        SetRestCount(condition.Count, true);
    }

    /// <summary>Sets the number of remaining pieces.</summary>
    /// <param name="update">Whether to show the number now. Otherwise, it is shown when the collected pieces arrive.</param>
    public void SetRestCount(int value, bool update)
    {
        RestCount = Math.Max(value, 0);
        if (!update) return;
        TextCount.Text = $"{RestCount}";
        TextCount.Active = RestCount > 0;
        ImageFinish.Active = RestCount == 0;
    }

    /// <summary>Returns the position to which collected pieces fly, or null if no more are needed.</summary>
    public Vector3? GetPiecePosition() => RestCount > 0 && IconDisplay is { } icon ? icon.WorldPosition with { Z = 0 } : null;

    public void PreviewScaleUpEffect(float delay)
    {
        if (IconDisplay is not { } icon) return;
        icon.Scale = default;
        icon.ScaleTo(IconScale, 0.3f, Ease.OutBack).Delay(delay);
    }

    /// <summary>Called when a collected piece has arrived.</summary>
    public void PieceScaleEffect()
    {
        var wasOpen = TextCount.Active;
        SetRestCount(RestCount, true);
        if (!Theatre.IsWatched || IconDisplay is not { } icon) return;
        icon.StopMotions();
        icon.Scale = IconScale;
        icon.ScaleTo(IconScale * 1.5f, 0.1f).Loop(2, Repeat.BackAndForth);
        // Several pieces can arrive at the same time, so the last animation may still be running.
        TextCount.StopMotions();
        TextCount.Object.Scale = Vector2.One;
        TextCount.Pulse(0.35f, 0.25f);
        if (!wasOpen || RestCount > 0) return;
        ImageFinish.Object.Scale = default;
        ImageFinish.ScaleTo(1, 0.35f, Ease.OutBack);
        Rexes.PlaySound.Invoke(Sounds.Game_GoalDone);
    }
}
