namespace Tavrik.Model;

/// <summary>Why a piece pops.</summary>
[Record("7fd7ee62-a4e7-4683-bbd0-48061189f863")]
public enum PopIntent
{
    Any, Normal, Attack, Sibling, MatchInStick, MatchInBoard, Blast, StickTouch, Bomb, Replace, Skill,
}

/// <summary>Why a special piece is made.</summary>
[Record("0a179075-342b-4fe7-af5c-09c014fb5167")]
public enum MakeIntent
{
    Any, Normal, MatchInStick, MatchInBoard, Skill,
}
