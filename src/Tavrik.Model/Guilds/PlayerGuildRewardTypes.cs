namespace Tavrik.GuildModel;

/// <summary>The activities that have a weekly reward of their own.</summary>
[Record("84ae78ab-03c6-46f8-b08b-7c60143f56e7")]
public enum PlayerGuildRewardTypes
{
    Challenge, ResIsland, Adventure, OfferQuest,
}
