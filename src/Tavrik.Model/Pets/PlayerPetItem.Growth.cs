namespace Tavrik.Model;

// Levelling up, strengthening with its cooldown, and the rewards for sharing the card.
partial class PlayerPetItem
{
    public CardLevelUpInfo? GetCardLevelUpInfo() => GetPetObject()?.GetCardLevelUpInfo();

    /// <summary>Returns the price of the next level, or null at the highest level.</summary>
    public CardLevelUpItem? GetNextLevel() => GetCardLevelUpInfo()?.LevelUps.GetListItemSafe(Level);

    /// <summary>Returns the price of the next level or, at the highest level, of the last one.</summary>
    public CardLevelUpItem? GetLevelUp() => GetCardLevelUpInfo()?.LevelUps.GetListItemMinMax(Level);

    public bool CanLevelup() => GetNextLevel() is { } next && CardNum >= next.CardNum;

    public bool CanStrengthen() => Strengthen < Level;
    public int GetRestStrengthenTimes() => Level - Strengthen;

    public int GetStrengthenRing() =>
        GetPetObject() is { } pet ? QuorlGameConfig.Default?.GetStrengthenRing(pet.Rare, Level) ?? 0 : 0;

    /// <summary>Starts the cooldown after a strengthening.</summary>
    public void UpdateCoolDownTimeStamp()
    {
        if (GetPetObject() is not { } pet) return;
        CDStartTimeStamp = ModelClock.Now;
        CDEndTimeStamp = CDStartTimeStamp.AddSeconds(QuorlGameConfig.Default?.GetStrengthenCD(pet.Rare) ?? 0);
    }

    public void ClearCoolDownTimeStamp() => CDStartTimeStamp = CDEndTimeStamp = ModelClock.Now;

    public bool IsInCD() => CDEndTimeStamp > ModelClock.Now;

    /// <summary>Returns the price in diamonds for ending the cooldown immediately.</summary>
    public int GetClearCDDiamond(ShopConfig shopConfig) => shopConfig.ConvertDiamondFromCDTime(CDEndTimeStamp - ModelClock.Now);

    public int GetSocialShareRewardCountNew() => SocialSharedNewCard ? 0 : GetCardLevelUpInfo()?.SocialShareRewardCountNew ?? 0;
    public int GetSocialInviteRewardCount() => SocialInvited ? 0 : GetCardLevelUpInfo()?.SocialInviteRewardCount ?? 0;
}
