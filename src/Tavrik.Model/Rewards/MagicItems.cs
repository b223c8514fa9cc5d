namespace Tavrik.Model;

/// <summary>What a player can use to help himself on the board.</summary>
[Record("3dcac09a-bfd7-47d8-8d74-a1522a843a82")]
public enum MagicItemTypes
{
    ClearStick, ClearOne, ClearKind, AddStep, AllPieceRandom, ClearCross,
}

/// <summary>How many of one kind the player holds.</summary>
[Record("7fcb2e58-c787-4759-94ee-b85be79c6f74")]
public partial class MagicItemState
{
    public MagicItemTypes MagicItemType;
    public int CardNum;
}

/// <summary>What using one costs when the player holds none.</summary>
[Record("8c9c5a49-b11c-4764-bd08-b168821dfefa")]
public partial class MagicItemDiamondConsume
{
    public MagicItemTypes MagicItemType;
    public int Diamond;
}
