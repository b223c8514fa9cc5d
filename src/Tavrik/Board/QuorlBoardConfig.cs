/*
 * Holds switches that the board and the stick read while a game runs; all start as false, except
 * AutoCastMySkill, which starts as null.
 */
namespace Tavrik.Game;

/// <summary>Settings of a game that scripts can change.</summary>
public sealed partial class QuorlBoardConfig
{
    public bool StickPierceDisabled { get; set; }
    public bool StickPopDisabled { get; set; }
    public bool StickTouchDisabled { get; set; }
    public bool SkillDisabled { get; set; }
    /// <summary>
    /// Lessons also write this: highlighting pieces sets it and cancelling the highlight clears it,
    /// whatever a script chose before.
    /// </summary>
    public bool PieceMoveDisabled { get; set; }
    public bool PopButtonDisabled { get; set; }
    public bool FinishStepDisabled { get; set; }
    public bool UndoDisabled { get; set; }
    /// <summary>
    /// Bonus dishes of the win show ignore this.
    /// </summary>
    public bool DisableMakeDish { get; set; }
    public bool DisableMakeMoveArea { get; set; }
    public bool DisableCloseArea { get; set; }
    public bool DisableStickSiblingPop { get; set; }
    public bool DisableEnergyBall { get; set; }
    public bool DisableTurnDialog { get; set; }
    public bool PreventZeroStep { get; set; }
    public bool CustomGameLose { get; set; }
    /// <summary>
    /// Stops the win show at its final check, without a result.
    /// </summary>
    public bool CustomGameWin { get; set; }
    public bool ClocksDisabled { get; set; }
    public bool StepRedTextDisabled { get; set; }
    /// <summary>
    /// Null leaves the choice to the player.
    /// </summary>
    public bool? AutoCastMySkill { get; set; }

    /// <summary>Whether skills are cast automatically: the script's setting, else the player's.</summary>
    public bool GetAutoCastMySkill() => AutoCastMySkill ?? !Rexes.ManualSkillCasting.Value;
}
