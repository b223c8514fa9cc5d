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

    /// <summary>Adds the name of a reward or a price and, if there is a description, what it is for or where it comes from.</summary>
    public static void AddTip(this SceneObject node, RewardVo reward)
    {
        var text = reward.Data switch
        {
            CurrencyTypes currency => Explain(ClientTextInfo.GetTextInfoByEnumValue(currency)),
            CardInstance card => TextHelper.GetPetName(card.PetCard),
            HotpotInfo hotpot => TextHelper.GetTextInfo(hotpot)?.Text ?? "",
            string key when reward.Type == ResourceType.InventoryItem =>
                Explain(TextHelper.GetTextInfo(DataStorage.GetObject<InventoryItemInfo>(key))),
            _ => "",
        };
        if (text != "") node.AddTip(text);

        static string Explain(ClientTextInfo? info) => $"{info?.Text}\n{info?.Description}".Trim();
    }

    /// <summary>Lets the tip of a closed place say at which level it opens. If there is no such level, the tip doesn't appear.</summary>
    public static void ShowOpenLevel(this SceneObject place, int level)
    {
        var tip = place.Get<TooltipTrigger>()!;
        tip.TriggerEnabled = level >= 0;
        tip.Text = ClientText.GetLvOpen.GetTextFormat(level);
    }
}
