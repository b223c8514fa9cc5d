namespace Tavrik.Data;

public enum AbilityTypes
{
    Stick = 1, Step, Chest, StickItem, PetItem,
}

/// <summary>How empty cells are refilled.</summary>
public enum BoardFillOption
{
    None, PushDown, FillAll, SlideDown,
}

public enum BombTypes
{
    None = 1, Bomb, GarbageBomb,
}

public enum BuffAutoAttackLevels
{
    None = 1, Tower, AllTargets,
}

/// <summary>The chests of the board's tables. The player's chests have <see cref="Model.ChestTypes"/>.</summary>
public enum ChestTypes
{
    Timer = 1, Challenge, Silver,
}

public enum CrystalColor
{
    None = 1, Red, Blue, Yellow,
}

public enum DirectionType
{
    None, Dir_Up, Dir_Down, Dir_Left, Dir_Right,
}

/// <summary>How a piece stops a dish's blast: before its cell, or after it.</summary>
public enum DishBlockMode
{
    None, Full, After,
}

public enum DishTypes
{
    None, Line, Horizontal, Vertical, Cross, Around,
}

public enum LayerId
{
    None, Main, Down, Up, Direction, Area,
}

public enum LevelIconType
{
    Normal, Tower, Boss, Flag,
}

/// <summary>The magic items of the board's tables. The player's items have <see cref="Model.MagicItemTypes"/>.</summary>
public enum MagicItemTypes
{
    ClearStick = 1, ClearRow, ClearColumn, ClearOne, ClearKind, AddStep, AllPieceRandom,
}

public enum PieceCloneModes
{
    None = 1, EmptyNeignborOne, EmptyNeignbor, FoodNeignbor, FoodNeignborOne, EmptyAll4, EmptyAll8, Random,
}

public enum PieceEnterEffect
{
    SizeUp, SizeDown,
}

public enum PopStyles
{
    Standard = 1, Food, Tower, Garbage, Plant, Gravity, Unlock, Custom,
}

/// <summary>How readily a piece is replaced when a special piece is made. The highest level is replaced first.</summary>
public enum ReplacementLevels
{
    None, Level1, Level2, Level3,
}

public enum PieceSides
{
    None, Attacker, Defender,
}

public enum SpecialPieceType
{
    None, Void, Garbage, RainBow, Power, Dish, Stake, Bubble, Water, BombBubble, MovableBomb, FloatButton,
    PlaceButton, DeliverButton, DirectionChain, DirectionSlider, SwapArea, DragArea, LineArea, DefendArea,
    RotationButton, SmallButton, StoneHot, TianGou, Crystal, CrystalLock, Seedling, LightTower,
}

public enum SpawnLibraryType
{
    None, Default, A, B, C, D,
}

public enum SizerTypes
{
    None, Small, Large,
}

public enum RotationModes
{
    None, Clockwise, CounterClockwise, InCCOutC, InCOutCC, Clockwise4x4, CounterClockwise4x4,
    Clockwise13CounterClockwise24, Clockwise24CounterClockwise13, Clockwise1CounterClockwise3_13,
    CounterClockwise1Clockwise3_13, Clockwise1CounterClockwise3_31, CounterClockwise1Clockwise3_31, UpDown,
    UpDown4,
}

public enum PieceWrapType
{
    None, Ice, SleepOneStep, Jam, Light, Dark,
}

public enum RowLogicTypes
{
    None = 1, WindLeft, WindRight, Small, Large,
}

public enum SceneColorMode
{
    Normal, Dawn, Dark,
}

public enum UVMode
{
    None, U, V,
}
