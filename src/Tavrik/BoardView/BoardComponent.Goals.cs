/*
 * Chooses and fills the view of a level's goal, shows the progress towards the stars, and switches
 * the board between assessment, battle and defense setup. SetupAssessment hides or disables what
 * belongs to play and opens a window for the game mode; SetupBattleStart then brings back the
 * pieces and raises the stick. The views are made by the scene and only switched on and off here.
 * The reward preview is instead found through the global mapper and may be missing.
 */
namespace Tavrik.Game;

// Shows the goal, the score and the stars, and prepares the view before a battle.
partial class BoardComponent
{
    public required LevelGoalPopPieceComponent LevelGoalPopPiece { get; init; }
    public required LevelGoalTowerComponent LevelGoalTower { get; init; }
    public required LevelGoalBossComponent LevelGoalBoss { get; init; }
    public required LevelGoalFreeBattleComponent LevelGoalFreeBattle { get; init; }
    public required GoalProgressBar GoalBar { get; init; }
    public required ChallengerProgressBar MyBar { get; init; }
    public required Label MyInfoText { get; init; }
    public required Label OpponentInfoText { get; init; }
    public required Label DebugInfoText { get; init; }

    /// <summary>Whether a collected piece is still flying to the goal.</summary>
    public bool IsCollecting
    {
        get
        {
            // Looks only at the direct children of the board's object, so a collected piece counts
            // as long as it hangs there.
            foreach (var child in Object.Children)
                if (child.Get<PieceComponent>() is { PieceMain.Collected: true }) return true;
            return false;
        }
    }

    /// <summary>
    /// Looked up anew on each use, so every caller has to accept null.
    /// </summary>
    static ChallengeRewardPreviewPanel? RewardPreview => VuzMapper.Global.Get<ChallengeRewardPreviewPanel>();

    public ILevelGoal? SetupLevelGoal(LevelInfo level) => SetupLevelGoal(level.WinCondition);

    /// <summary>Shows the view of a win condition and returns it, or returns null if there is no view for this type.</summary>
    public ILevelGoal? SetupLevelGoal(LevelWinCondition? condition)
    {
        // Hiding all views first leaves at most one visible, and none if the condition is null or
        // of another type.
        HideLevelGoal();
        ILevelGoal? goal = condition switch
        {
            LevelWinCondition_PopPiece => LevelGoalPopPiece,
            LevelWinCondition_Battle => LevelGoalTower,
            LevelWinCondition_DefeatBoss => LevelGoalBoss,
            LevelWinCondition_FreeBattle => LevelGoalFreeBattle,
            _ => null,
        };
        // The cast is needed because ILevelGoal is the type of the result, while Active is set
        // through Component. A null goal fails it too.
        if (goal is not Component view) return null;
        view.Active = true;
        goal.SetupGoal(BoardMain, condition);
        return goal;
    }

    public void HideLevelGoal() =>
        LevelGoalPopPiece.Active = LevelGoalTower.Active = LevelGoalBoss.Active = LevelGoalFreeBattle.Active = false;

    public void HideGoalRewardPreview() => RewardPreview?.SetGoalRewardVisible(false);

    /// <summary>Shows the opponent's board and opens the window in which the player starts the battle.</summary>
    public void SetupAssessment()
    {
        Rexes.StopSoundLoop.Invoke(Sounds.Game_PieceInitialize);
        // Comparing with true makes a missing configuration count as no preview, so the pieces are
        // hidden.
        PieceSpace.Active = BattleConfig.Default?.BoardPreview == true;
        var setup = GamePlays.Setup;
        var isChallenge = setup.GameMode == GameModeEnum.ChallengeBattle;
        // Only a challenge with a known match fills the preview and the bar, while the reward's
        // visibility below depends on the mode alone.
        if (isChallenge && setup.BattleMatch is { } match)
        {
            RewardPreview?.InitializeBattleMatch(match);
            GoalBar.InitializeBattleMatch();
        }
        RewardPreview?.SetGoalRewardVisible(isChallenge);
        Indicator.SetSettingButtonVisible(false);
        Indicator.UpdateStickNumVisible(false);
        Stick.DisableStick(false, null);

        // Each of these modes opens its own window. In any other mode none is opened here.
        if (isChallenge) VuzMapper.Global.Handle(new AssessmentChallengeVo { Match = setup.BattleMatch });
        else if (setup.GameMode == GameModeEnum.ResourceIsland)
            VuzMapper.Global.Handle(new AssessmentResourceIslandVo { Data = setup.ResourceIsland });
        else if (setup.GameMode == GameModeEnum.GuildAdventure)
            VuzMapper.Global.Handle(new AssessmentGuildAdventureVo { Data = setup.GuildAdventure });
    }

    public void SetupBattleStart()
    {
        PieceSpace.Active = true;
        Stick.RaiseStick();
        RewardPreview?.SetGoalRewardVisibleAnimated(false);
    }

    public void SetupDefenseSetup()
    {
        HideGoalRewardPreview();
        // The component is added only once, so the setup can be opened repeatedly without a second
        // one.
        if (Object.Get<DefenseSetupComponent>() == null) Object.Add(new DefenseSetupComponent { Board = this });
        VuzMapper.Global.Handle(DefenseSetupVo.Empty);
    }

    public void HideMyBar() => MyBar.Active = false;
    public void HideGoalBar() => GoalBar.Active = false;

    public void ShowGoalBar()
    {
        GoalBar.Active = true;
        // The stars are placed before the bar is shrunk to zero and grows back. Without a watcher
        // it simply appears at its present scale.
        GoalBar.PlaceStars();
        if (!Theatre.IsWatched) return;
        GoalBar.Object.Scale = default;
        GoalBar.ScaleTo(1, 0.5f);
    }

    public void UpdateScore()
    {
        var setup = GamePlays.Setup;
        // The lower limit of 1 prevents a division by zero if the third star has no score. With a
        // star score of 0, full is 1, and the third star below also needs a total of 1.
        var full = Math.Max(setup.GetStarScore(3), 1);
        var total = BoardMain.TotalScore;
        // The bar gets two shares of the same full score, one for the total and one for the score
        // alone. The stars go by the total, but the number shown is the score.
        GoalBar.UpdateScoreProgress(total / full, BoardMain.Score / full);
        GoalBar.UpdateScore((int)BoardMain.Score);
        GoalBar.UpdateStar(1, total >= setup.GetStarScore(1));
        GoalBar.UpdateStar(2, total >= setup.GetStarScore(2));
        GoalBar.UpdateStar(3, total >= full);
    }

    public void ShowMyInfoText(string text)
    {
        MyInfoText.Text = text;
        MyInfoText.Object.Parent!.Active = true;
    }

    public void ShowOpponentInfoText(string text) => Show(OpponentInfoText, text);
    public void ShowDebugLevelText(string text) => Show(DebugInfoText, text);
    public void HideMyInfoText() => MyInfoText.Object.Parent!.Active = false;
    public void HideOpponentInfoText() => OpponentInfoText.Active = false;

    /// <summary>
    /// Activates the label itself, since the scene creates these labels hidden.
    /// </summary>
    static void Show(Label label, string text)
    {
        label.Active = true;
        label.Text = text;
    }
}
