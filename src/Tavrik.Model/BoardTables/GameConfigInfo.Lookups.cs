/*
 * Turns the keys stored in the rules into the records they name, and answers small questions that
 * need several fields at once. Default gives access to the rules in use, and the other members
 * work on the record they are called on. Nothing is cached here: each access looks the key up
 * again in the global tables, so those must be loaded first, and a reload takes effect at once. A
 * single key without a record gives null, which callers have to handle.
 */
using Tavrik.Model;

namespace Tavrik.Data;

partial class GameConfigInfo
{
    /// <summary>The rules in use.</summary>
    public static GameConfigInfo Default => GameConfigInfoManager.Global.Default;

    /// <summary>
    /// The whole group, for callers that need more than one thickness. The key methods below build
    /// on these properties and pass a missing group on as null.
    /// </summary>
    public PieceGroup? StonePieces_Object => Group(StonePieces);
    public PieceGroup? LockPieces_Object => Group(LockPieces);
    public PieceGroup? GarbagePieces_Object => Group(GarbagePieces);
    public PieceGroup? IcePieces_Object => Group(IcePieces);
    public PieceGroup? VinePieces_Object => Group(VinePieces);

    public PieceInfo? LeafPiece_Object => Piece(LeafPiece);
    public PieceInfo? StoneHotPiece_Object => Piece(StoneHotPiece);
    public PieceInfo? EggClosedPiece_Object => Piece(EggClosedPiece);
    public PieceInfo? EggOpenedPiece_Object => Piece(EggOpenedPiece);
    public PieceInfo? PowerPieceDummy_Object => Piece(PowerPieceDummy);
    public PieceInfo? RainbowPiece_Object => Piece(RainbowPiece);
    public PieceInfo? DonutPiece_Object => Piece(DonutPiece);
    public PieceInfo? DishHori_Object => Piece(DishHori);
    public PieceInfo? DishVert_Object => Piece(DishVert);
    public PieceInfo? DishAutoLine_Object => Piece(DishAutoLine);
    public PieceInfo? DishAround_Object => Piece(DishAround);
    public PieceInfo? BombPiece_Object => Piece(BombPiece);
    public PieceInfo? BombGarbagePiece_Object => Piece(BombGarbagePiece);
    public PieceInfo? BubblePiece_Object => Piece(BubblePiece);
    public PieceInfo? StovePiece_Object => Piece(StovePiece);
    public PieceInfo? LightSourcePiece_Object => Piece(LightSourcePiece);
    public PieceInfo? TianGouPiece_Object => Piece(TianGouPiece);
    public PieceInfo? RobotPieceBlue_Object => Piece(RobotPieceBlue);
    public PieceInfo? RobotPieceRed_Object => Piece(RobotPieceRed);
    public PieceInfo? BoarPiece_Object => Piece(BoarPiece);
    public PieceInfo? MushroomPiece_Object => Piece(MushroomPiece);
    public PieceInfo? VinePiece_Object => Piece(VinePiece);
    public PieceInfo? AttackAreaPiece_Object => Piece(AttackAreaPiece);
    public PieceInfo? DefendAreaPiece_Object => Piece(DefendAreaPiece);
    public PieceInfo? ClosedAreaPiece_Object => Piece(ClosedAreaPiece);

    public LevelInfo? TestLevel_Object => LevelInfoManager.Global.GetInfo(TestLevel);
    public int AllLevels_Count => AllLevels.Length;
    /// <summary>
    /// An index outside the array throws an exception, while a valid index whose key has no record
    /// returns null. Stay below the matching count; the two pairs below work alike.
    /// </summary>
    public LevelInfo? GetAllLevels_Object(int index) => LevelInfoManager.Global.GetInfoAt(AllLevels, index);
    public int MainLevels_Count => MainLevels.Length;
    public LevelInfo? GetMainLevels_Object(int index) => LevelInfoManager.Global.GetInfoAt(MainLevels, index);
    public int FavorateFoods_Count => FavorateFoods.Length;
    public PieceInfo? GetFavorateFoods_Object(int index) => PieceInfoManager.Global.GetInfoAt(FavorateFoods, index);

    /// <summary>
    /// The key of the thinnest member, whatever the group's FirstIsPrimary says, unlike
    /// PrimaryStackPiece of a piece.
    /// </summary>
    public string? PrimaryStoneKey => StonePieces_Object?.PrimaryKey;
    public string? PrimaryLockKey => LockPieces_Object?.PrimaryKey;
    public string? PrimaryGarbageKey => GarbagePieces_Object?.PrimaryKey;

    /// <summary>
    /// Returns the stone with the given thickness, or with the nearest one that exists. The next methods do the same
    /// for other groups.
    /// </summary>
    public string? GetStoneKey(int stack) => StonePieces_Object?.GetPieceKeyMinMax(stack);
    /// <summary>
    /// Thickness counts from 1, so in a group of three, 0 gives the first member and 5 the third.
    /// Null means that the group itself is missing or has no members.
    /// </summary>
    public string? GetLockKey(int stack) => LockPieces_Object?.GetPieceKeyMinMax(stack);
    public string? GetGarbageKey(int stack) => GarbagePieces_Object?.GetPieceKeyMinMax(stack);
    public string? GetIceKey(int stack) => IcePieces_Object?.GetPieceKeyMinMax(stack);
    public string? GetVineKey(int stack) => VinePieces_Object?.GetPieceKeyMinMax(stack);

    /// <summary>Converts an index in AllLevels to an index in MainLevels. Returns -1 if the level isn't a main level.</summary>
    public int MainLevelIndex(int allLevel) => Array.IndexOf(MainLevels, AllLevels.GetArrayItemSafe(allLevel));

    /// <summary>
    /// The reverse of MainLevelIndex, matching by key. With AllLevels a, b, c, d and MainLevels b,
    /// d, main level 1 is d and gives 3. A key missing from AllLevels gives -1.
    /// </summary>
    public int MainToAllLevel(int mainLevel) => Array.IndexOf(AllLevels, MainLevels.GetArrayItemSafe(mainLevel));

    public bool IsMainLevel(int allLevel) => MainLevelIndex(allLevel) >= 0;

    /// <summary>
    /// Any rarity without a case of its own gets the normal amount.
    /// </summary>
    public int GetEnergyAdd(RareValue rare) => rare switch
    {
        RareValue.Rare => PetDefeatedAddEnergy_Rare,
        RareValue.Epic => PetDefeatedAddEnergy_Epic,
        RareValue.Legend => PetDefeatedAddEnergy_Legend,
        _ => PetDefeatedAddEnergy_Normal,
    };

    /// <summary>
    /// Skips null entries. The first entry of a type wins, and a type without one gives null.
    /// </summary>
    public AbilityLevelUpInfo? FindAbilityLevelUp(AbilityTypes type) => AbilityLevelUp.FirstOrDefault(table => table?.AbilityType == type);

    static PieceInfo? Piece(string key) => PieceInfoManager.Global.GetInfo(key);

    static PieceGroup? Group(string key) => PieceGroupManager.Global.GetInfo(key);
}
