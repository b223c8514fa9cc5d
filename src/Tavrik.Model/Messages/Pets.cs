/*
 * Declares the messages for raising a pet's level, strengthening it, ending its cooldown and
 * setting its new mark, and two notifications that carry a pet item or a stick item. Each request
 * names its reply type in the Request attribute; the two that need no data back name EmptyResult.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("84916717-1a10-4430-8800-f79a52b9f6b4"), Request<PetLevelUpResult>]
public partial class PetLevelUp
{
    [Key<PetInfo>] public string Key;
    public bool ConsumeDiamond;
}

[Record("29520ab7-587f-4065-97ab-6baf0f896a5d")]
public partial class PetLevelUpResult
{
    [Key<PetInfo>] public string Key;
    public int ExperienceAdd;
}

[Record("d12c840d-ddbe-4f65-b120-b2de0636926d"), Request<PetStrengthenResult>]
public partial class PetStrengthen
{
    [Key<PetInfo>] public string Key;
    public bool ConsumeDiamond;
}

[Record("eeafcec2-7b88-45a5-ba12-7672f43a7059")]
public partial class PetStrengthenResult
{
    [Key<PetInfo>] public string Key;
}

/// <summary>Ends the cooldown after a strengthening in exchange for diamonds.</summary>
[Record("188dd844-38e4-416d-ad70-25417eea29c5"), Request<EmptyResult>]
public partial class PetClearStrengthenCD
{
    public string Pet;
}

[Record("d37a600c-c566-4350-b90b-2b1a293d4d54"), Request<EmptyResult>(channel: 2)]
public partial class UpdatePetIsNew
{
    public string Key;
    /// <summary>
    /// The value to store, not a toggle, so the same message can set or clear the mark.
    /// </summary>
    public bool IsNew;
}

[Record("234c158b-2a4d-4e31-8114-c8e72fe3021e"), Notification]
public partial class PetItemNotify
{
    public PlayerPetItem Item;
}

[Record("96e66b3a-b77a-4eaa-952b-6e8be5474c91"), Notification]
public partial class StickItemNotify
{
    public PlayerStickItem Item;
}
