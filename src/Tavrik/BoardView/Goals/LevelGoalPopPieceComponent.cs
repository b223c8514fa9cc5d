/*
 * Keeps one counter per kind of piece and leads collected pieces to it. SetupGoal assigns the
 * counters, then SetupCounter shows the panel at once or ShowPreview presents it large first.
 * HandleCollect lowers the count immediately and starts a flight whose landing plays the counter's
 * effect, so the rules do not wait for the animation. The usual position and scale are stored
 * before the first preview moves the panel, so that it can return.
 */
namespace Tavrik.Game;

/// <summary>The goal to pop certain numbers of up to four kinds of pieces. Each kind has its own counter.</summary>
public sealed partial class LevelGoalPopPieceComponent : Component, ILevelGoal
{
    /// <summary>
    /// Holds just the counters in use, by piece type.
    /// </summary>
    readonly Dictionary<string, LevelGoal_PieceCountComponent> _popPieceCounters = new(StringComparer.Ordinal);
    QuorlBoard? _board;
    Vector3 _levelGoalPos;
    Vector2 _levelGoalScale;

    public bool BattleMode => false;
    public int RestTowerCount => 0;
    public bool IsLevelCleared => RestTargetCount == 0;

    public int RestTargetCount
    {
        get
        {
            // Without counters the sum is 0, so the goal counts as cleared before SetupGoal has
            // run.
            var rest = 0;
            foreach (var counter in _popPieceCounters.Values) rest += counter.RestCount;
            return rest;
        }
    }

    /// <summary>Shows a win condition. Without a board, the view is just a list that collects nothing.</summary>
    public void SetupGoal(QuorlBoard? board, LevelWinCondition? condition)
    {
        _board = board;
        var pieces = (condition as LevelWinCondition_PopPiece)?.Pieces
            ?? throw new InvalidOperationException("This goal counts popped pieces only.");
        _popPieceCounters.Clear();
        // Counters beyond the number of pieces are hidden, and pieces beyond the number of
        // counters are left out.
        for (var i = 0; i < Goals.Length; i++)
        {
            var isUsed = i < pieces.Length;
            Goals[i].Active = isUsed;
            if (!isUsed) continue;
            Goals[i].Share(pieces.Length);
            Goals[i].SetCondition(pieces[i], pieces[i].Sizer);
            // Each kind should occur once in the condition, because a later entry replaces the
            // earlier one here and the replaced counter no longer adds to the rest.
            _popPieceCounters[pieces[i].Piece] = Goals[i];
        }
    }

    public void SetupCounter()
    {
        StoreUsualPosition();
        Active = true;
    }

    /// <summary>Shows the goal in the centre of the page while the board fills, and then moves it to its usual position.</summary>
    public void ShowPreview(float delay)
    {
        // Has to come before the panel is moved and scaled to zero below.
        StoreUsualPosition();
        Active = true;
        if (!Theatre.IsWatched) return;
        // Ends motions left from an earlier preview, which would compete with the new ones. The
        // background's alpha is restored because the last fade left it at 0.
        this.StopMotions();
        BackGround.Active = LevelGoalText.Active = true;
        BackGround.StopMotions();
        BackGround.Object.Alpha = 1;
        Object.Position = PreviewPosition;
        Object.Scale = default;
        this.ScaleTo(PreviewScale, 0.4f, Ease.OutBack);
        // The counters pop up one after another, at 0.15, 0.25, 0.35 and 0.45.
        for (var i = 0; i < Goals.Length; i++) Goals[i].PreviewScaleUpEffect(0.15f + i * 0.1f);
        // The delay starts now and not after the animation, so that nothing covers the board when the player's first step begins.
        this.After(delay, () =>
        {
            LevelGoalText.Active = false;
            BackGround.FadeTo(0, 0.3f).Then(() => BackGround.Active = false);
            this.MoveTo(_levelGoalPos, 0.45f, Ease.InOutCubic);
            this.ScaleTo(_levelGoalScale, 0.45f, Ease.InOutCubic);
        });
    }

    public void HidePreview() => Active = false;

    public bool HandleCollect(QuorlPiece piece)
    {
        // All conditions are checked before anything changes, so a refused piece stays untouched.
        // A counter that gives no position refuses it too.
        if (_board is not { } board || FindCounter(piece.PrimaryTypeId, piece.IsSmall) is not { } counter
            || counter.GetPiecePosition() is not { } goal) return false;
        GoalFlight.Start(board, piece, goal, 1.5f, counter.PieceScaleEffect);
        counter.SetRestCount(counter.RestCount - 1, false);
        return true;
    }

    public bool IsTargetPiece(QuorlPiece? piece) => piece != null && IsTargetPieceType(piece.PrimaryTypeId, piece.IsSmall);
    /// <summary>
    /// A kind whose count has reached 0 is no longer a target.
    /// </summary>
    public bool IsTargetPieceType(string? typeId, bool isSmall) => FindCounter(typeId, isSmall) is { RestCount: > 0 };
    public bool CalculateLevelClear() => RestTargetCount == 0;
    public bool CheckScoreWin() => GoalFlight.HasEnoughScore(_board);

    public IEnumerable<string> GetTargets() => _popPieceCounters.Keys;
    public bool ContainsPieceCounter(string typeId) => _popPieceCounters.ContainsKey(typeId);
    /// <summary>
    /// An unknown type gives 0, the same as a finished one.
    /// </summary>
    public int GetTargetRest(string typeId) => _popPieceCounters.GetValueOrDefault(typeId)?.RestCount ?? 0;

    protected override void OnStart() => StoreUsualPosition();

    LevelGoal_PieceCountComponent? FindCounter(string? typeId, bool isSmall)
    {
        if (typeId == null || _popPieceCounters.GetValueOrDefault(typeId) is not { } counter) return null;
        // A counter for small pieces rejects large ones and the reverse; other size conditions
        // accept both.
        return counter.SizeCondition switch
        {
            SizerTypes.Small when !isSmall => null,
            SizerTypes.Large when isSmall => null,
            _ => counter,
        };
    }

    void StoreUsualPosition()
    {
        // A scale of zero means that nothing is stored yet. OnStart, SetupCounter and ShowPreview
        // may come in any order: the first call stores the place, and later ones must not
        // overwrite it with that of a running preview.
        if (_levelGoalScale != default) return;
        _levelGoalPos = Object.Position;
        _levelGoalScale = Object.Scale;
    }
}
