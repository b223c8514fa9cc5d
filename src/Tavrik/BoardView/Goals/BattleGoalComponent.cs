namespace Tavrik.Game;

/// <summary>A goal with a single counter, for towers or bosses. Collected pieces fly to it.</summary>
public abstract partial class BattleGoalComponent : VuzBehaviour, ILevelGoal
{
    int _restDisplay;
    Vector3 _goalPosGlobal;

    protected QuorlBoard? Board { get; private set; }
    public DefeatMonsterPreviewComponent? Preview { get; set; }

    /// <summary>The number of remaining targets.</summary>
    protected int Rest { get; set; }

    public bool BattleMode => true;
    public int RestTargetCount => Rest;
    public virtual int RestTowerCount => 0;
    public bool IsLevelCleared => Rest == 0;

    public void SetupGoal(QuorlBoard board, LevelWinCondition? condition)
    {
        Board = board;
        SetCondition(condition);
        _goalPosGlobal = board.BoardView.GetOriginPosition(OriginPositionTypes.Tower, PlayerSides.MySide, true);
        _restDisplay = Rest;
    }

    public virtual void SetupCounter()
    {
        Count();
        ShowRest(Rest);
    }

    public virtual void ShowPreview(float delay)
    {
        Count();
        ShowRest(Rest);
    }

    public void HidePreview() { }

    public bool HandleCollect(QuorlPiece piece)
    {
        if (Board is not { } board || !IsTargetPiece(piece)) return false;
        GoalFlight.Start(board, piece, _goalPosGlobal, 1, () =>
        {
            Count();
            ShowRest(Math.Max(_restDisplay - 1, Rest));
            Bounce();
        });
        CountCollected();
        Rexes.DoControllerEvent.Invoke(GuiTypes.TowerCollected);
        Count();
        return true;
    }

    public abstract bool IsTargetPiece(QuorlPiece? piece);
    public abstract bool IsTargetPieceType(string? typeId, bool isSmall);

    public bool CalculateLevelClear()
    {
        Count();
        return Rest == 0;
    }

    public bool CheckScoreWin() => GoalFlight.HasEnoughScore(Board);

    /// <summary>Sets the win condition. Throws an exception if it is of another type.</summary>
    protected abstract void SetCondition(LevelWinCondition? condition);

    /// <summary>
    /// Counts the remaining targets on the board. If not all targets are there from the start, override
    /// <see cref="CountCollected"/> instead.
    /// </summary>
    protected virtual void Count() { }

    /// <summary>Subtracts one target that has just been collected.</summary>
    protected virtual void CountCollected() { }

    protected static T CastOrThrow<T>(LevelWinCondition? condition) where T : class, LevelWinCondition =>
        condition as T ?? throw new InvalidOperationException($"This goal takes a {typeof(T).Name} only.");

    void ShowRest(int rest)
    {
        _restDisplay = rest;
        GoalText.Text = $"{rest}";
        GoalText.Active = rest > 0;
        _done.Active = rest == 0;
    }
}
