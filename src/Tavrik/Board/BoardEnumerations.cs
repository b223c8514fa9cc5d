namespace Tavrik.Game;

public enum StickTouchState
{
    None, TouchFinishStep, TouchOnly,
}

/// <summary>Whether a pop also hits the neighbouring cells.</summary>
public enum PopSiblingMode
{
    None, ByPiece, Sibling, PowerSibling,
}

/// <summary>Places in the scene between which effects fly.</summary>
public enum OriginPositionTypes
{
    None, BoardCenter, Stick, Tower, Step, Base, ScoreReduce, EnergyBall, FixedPosition, Skill1, Skill2,
    Skill3, SkillFocus, Buff1, Buff2, Buff3, Buff4, Buff5, Buff6, Buff7, Buff8, Buff9, Buff10, Buff11, Buff12,
}

public enum TargetFindModes
{
    All, BlockPiece, StickThrough,
}
