namespace Tavrik.ClientModel;

/// <summary>Opens the window of a site with its quests.</summary>
[Record("1d3fe3fa-178e-4976-91dc-809d48751c00")]
public partial class SiteDialogVo
{
    public SiteInfo? Site;
}

/// <summary>Opens the window of a quest.</summary>
[Record("b51eae52-cedd-4761-aad5-ba3a83d5ea36")]
public partial class QuestDetailDialogVo
{
    public PlayerQuest? Quest;

    /// <summary>Whether the quest is for sale.</summary>
    public bool OfferMode;

    /// <summary>Whether the player sees the quest for the first time.</summary>
    [NotWritten] public bool IsFirstLook;

    /// <summary>Leads the player to the place of the quest.</summary>
    [NotWritten] public Action? NavigateCallBack;

    [NotWritten] public Action? ClaimCallBack;

    /// <summary>Claims a larger reward in exchange for an advertisement.</summary>
    [NotWritten] public Action? ClaimAdditionalCallBack;

    [NotWritten] public Action? BuyCallBack;
}

/// <summary>Opens the window with the pets whose cards a site's chest can contain.</summary>
[Record("16f30efb-3db1-4eed-b7c4-5091dd2a78f2")]
public partial class SiteChestPreviewDialogVo
{
    /// <summary>The favourite food of these pets.</summary>
    public PetFoodType FoodType;

    public List<string> Pets = [];
}
