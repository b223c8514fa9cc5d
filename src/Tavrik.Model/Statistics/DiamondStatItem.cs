namespace Tavrik.Model;

/// <summary>An amount of diamonds that a player has earned or spent.</summary>
[Record("6f731db7-6f3a-4665-89d3-5fa05e327626")]
public partial class DiamondStatItem
{
    public DateTime Time;
    public string Type;
    public int Value;
}

/// <summary>The reasons for earning or spending diamonds.</summary>
[Record("56966976-71e1-4a4f-abbc-fbf39b223e7d")]
public enum DiamondActionTypes
{
    None, IncomeReward, IncomeHotpot, ConsumeVitality, GoldBuyingChest, StickLevelUp, PetLevelUp, PetStrengthen,
    GetCookingReward, OpenHotpotSlot, OpenCookingSlot, RefreshBattleMatch, EquipPetOpenSlot, ShopCardLevelUp,
    ShopCardStrengthen, ShopClearStrengthenCD, ShopOpenChest, ShopOpenChestLevel1, ShopOpenChestLevel2,
    ShopOpenChestLevel3, ShopOpenChestLevel4, ShopOpenChestLevel5, ShopOpenLimitedChest,
}
