namespace Tavrik;

/// <summary>Adds an explanation that appears when the player points at a picture or a number.</summary>
static class Tips
{
    public static TooltipTrigger AddTip(this SceneObject node, string text = "")
    {
        node.With(Catcher().Floating());
        node.Add<Control>();
        return node.Add(new TooltipTrigger { Text = text });
    }

    /// <summary>Adds the name of a reward or a price and, if it is an item, where the player gets more of it.</summary>
    public static void AddTip(this SceneObject node, RewardVo reward)
    {
        var text = reward.Data switch
        {
            CurrencyTypes currency => currency.GetText(),
            CardInstance card => TextHelper.GetPetName(card.PetCard),
            HotpotInfo hotpot => TextHelper.GetTextInfo(hotpot)?.Text ?? "",
            string key when reward.Type == ResourceType.InventoryItem
                && TextHelper.GetTextInfo(DataStorage.GetObject<InventoryItemInfo>(key)) is { } item => $"{item.Text}\n{item.Description}",
            _ => "",
        };
        if (text != "") node.AddTip(text);
    }

    /// <summary>Lets the tip of a closed place say at which level it opens. If there is no such level, the tip doesn't appear.</summary>
    public static void ShowOpenLevel(this SceneObject place, int level)
    {
        var tip = place.Get<TooltipTrigger>()!;
        tip.TriggerEnabled = level >= 0;
        tip.Text = ClientText.GetLvOpen.GetTextFormat(level);
    }
}
