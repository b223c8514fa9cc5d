/*
 * Defines the messages for hotpots, which lie in storage slots and cook on stoves. The two kinds
 * of slots are numbered separately, so an index means something only together with the message
 * that carries it. Each kind has its own request to open a slot and its own notification with a
 * slot's content.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

/// <summary>Moves a stored hotpot onto a free stove.</summary>
[Record("cf0966a5-1f3a-42de-aab0-db6d84f04a83"), Request<StartCookingResult>]
public partial class StartCooking
{
    public int Index;
}

[Record("1693b8b1-9ee6-4164-9852-91d3178dba40")]
public partial class StartCookingResult
{
    /// <summary>
    /// The stove that was chosen, not the storage slot of the request. Index 3 answered by 1 means
    /// that the hotpot from storage slot 3 is now on stove 1.
    /// </summary>
    public int CookingSlotIndex;
}

/// <summary>Lets the cat protect a stove.</summary>
[Record("dd1e8cf2-2fc5-4ff4-a28b-3dc9598b9aea"), Request<ProtectCookingSlotResult>]
public partial class ProtectCookingSlot
{
    public int Index;
}

[Record("2730ac88-28b2-4a2c-bd42-0461d1e845e3")]
public partial class ProtectCookingSlotResult;

[Record("59ea91b1-b08a-4d78-b6e2-bef8c87183eb"), Request<GetCookingRewardResult>]
public partial class GetCookingReward
{
    public int Index;
    public bool ConsumeDiamond; // finishes the hotpot immediately
    public bool Ads;
}

[Record("75605d28-be2b-45c2-baae-7dd59d2e2cad")]
public partial class GetCookingRewardResult
{
    public RewardInfo Rewards;
}

/// <summary>Clears a slot whose hotpot was stolen.</summary>
[Record("da52f3a3-801c-4345-b3e4-f4a987d7364f"), Request<ClearLostHotpotResult>]
public partial class ClearLostHotpot
{
    /// <summary>
    /// Selects the slots that Index counts in: with Index 2, true means stove 2 and false means
    /// storage slot 2.
    /// </summary>
    public bool IsCooking;
    public int Index;
}

[Record("e768ba7b-b284-49e1-a14a-9de97ea9a779")]
public partial class ClearLostHotpotResult
{
    public RewardInfo Rewards;
}

[Record("fe13ceb2-4f7f-479f-8bf6-e8126e7ffc54"), Request<EmptyResult>]
public partial class OpenHotpotSlot
{
    public int Index;
    public bool ConsumeDiamond;
}

[Record("09e1a2a6-1de8-4189-b990-51d5289022e0"), Request<EmptyResult>]
public partial class OpenCookingSlot
{
    public int Index;
    public bool ConsumeDiamond;
}

[Record("07d7150d-6530-48d2-9bed-f15e886cdc8c"), Notification]
public partial class HotpotSlotStateNotify
{
    public int Index;
    /// <summary>
    /// The content of the one slot at Index. Other slots aren't part of the message.
    /// </summary>
    public HotpotSlotItem Slot;
}

[Record("d9783b28-5a96-4bb5-8b78-7733ca48d0df"), Notification]
public partial class CookingSlotStateNotify
{
    public int Index;
    public CookingSlotItem Slot;
}
