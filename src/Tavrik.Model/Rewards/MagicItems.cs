namespace Tavrik.Model;

/// <summary>The items that help the player on the board.</summary>
[Record("3dcac09a-bfd7-47d8-8d74-a1522a843a82")]
public enum MagicItemTypes
{
    ClearStick, ClearOne, ClearKind, AddStep, AllPieceRandom, ClearCross,
}

/// <summary>The number of magic items of one kind that the player has.</summary>
[Record("7fcb2e58-c787-4759-94ee-b85be79c6f74")]
public partial class MagicItemState
{
    public MagicItemTypes MagicItemType;
    public int CardNum;
}

/// <summary>The price for using a magic item that the player doesn't have.</summary>
[Record("8c9c5a49-b11c-4764-bd08-b168821dfefa")]
public partial class MagicItemDiamondConsume
{
    public MagicItemTypes MagicItemType;
    public int Diamond;
}
