namespace Tavrik.Functions;

/// <summary>How the window of a lesson opens and closes.</summary>
[Record("d007cd25-9117-4abe-bb1c-4f19f64fc235")]
public enum TutorialDialogModes
{
    FullScreenClose, ConfirmButton, Tips, TipsNoClose, TipsDelayClose, TipsDelayCloseFast,
}

/// <summary>The picture of a lesson.</summary>
[Record("230401d0-90a0-4b4f-9449-581aca03cce9")]
public enum TutorialImgId
{
    None,
    Tower, StickTouch, UseSkill, BasicTowerTarget, StickFull, MoveArea, AutoStick, Seedling, DishAndRainbow,
    GoldCat, RingCat, ChallengeCat, ProtectionCat, ChallengeMode,
    StickSiblingPop, Grass, SmallTower, CrystalTower, SmallFood, FoodInStick,
}

/// <summary>The position of a lesson's picture. Nothing uses it.</summary>
[Record("6673fc7f-5e54-455f-bdb3-255ad514d7f0")]
public enum TutorialImagePositions
{
    None, Left, Top,
}

/// <summary>The direction of a finger. Scripts have to name one, but all fingers point the same way.</summary>
[Record("623593e0-fc3a-482e-b227-b95128c47820")]
public enum FingerDir
{
    None, Up, Down, Left, Right,
}

/// <summary>A cell of the board for scripts, or -1, -1 if there is none.</summary>
[Record("c13368c6-82fc-4929-8f42-ba9cd5510af2")]
public partial class UVPosition
{
    public int U;
    public int V;

    public UVPosition() { }
    public UVPosition(int u, int v) => (U, V) = (u, v);
}
