namespace Tavrik.ClientModel;

/// <summary>Opens a site with its quests.</summary>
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

    /// <summary>The player may buy the quest.</summary>
    public bool OfferMode;

    /// <summary>The player hasn't seen it before.</summary>
    [Local] public bool IsFirstLook;

    /// <summary>Leads to where the quest is played.</summary>
    [Local] public Action? NavigateCallBack;

    [Local] public Action? ClaimCallBack;

    /// <summary>Claims the reward with more of it.</summary>
    [Local] public Action? ClaimAdditionalCallBack;

    [Local] public Action? BuyCallBack;
}

/// <summary>Opens the preview of the pets that a site's chest may hold.</summary>
[Record("16f30efb-3db1-4eed-b7c4-5091dd2a78f2")]
public partial class SiteChestPreviewDialogVo
{
    /// <summary>The food that these pets like.</summary>
    public PetFoodType FoodType;

    public List<string> Pets = [];
}
