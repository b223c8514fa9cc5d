namespace Tavrik.Game;

public enum BoardActionStates
{
    None, OpenDoor, LevelGoalPreview, Initialize, ActionInit, BattleAssessment, GameStart, Idle, InNewStep,
    InNextStep, BlastIndicate, BlastPop, MoveDown, MatchPop, Direction, DirectionFinish, Reshuffle,
    StepTimeUp, SwapBegin, SwapAction, CastMySkillAuto, UpdateMySkillAuto, UpdateMySkill, CastDefenderSkill,
    UpdateDefenderSkill, MyBuffAttackCheck, MyBuffAttack, MyPieceAttack, DefenderBuffAttack,
    DefenderPieceAttack, DefendStickAttack, GameResult, DefenderTurn, Undo, Lose_Final, Clear,
    Win_CreateBonus, Win_Blast, Win_CheckFinal, Win_Final, DefenseSetup, Replay,
}

/// <summary>The part of the game that is running. It decides what comes next when the board has settled.</summary>
public enum BoardActionPhase
{
    Initialize, FirstStep, SecondStep, Win,
}
