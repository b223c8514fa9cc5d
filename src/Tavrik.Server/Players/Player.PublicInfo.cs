namespace Tavrik.Server;

partial class Player
{
    /// <summary>What others may know.</summary>
    public PlayerPublicInfo GetPublicInfo() => new()
    {
        PlayerId = PlayerId,
        PlayerName = PlayerName,
        PlayerPubId = PlayerPubId!,
        CharacterLevel = Data.CharacterLevel,
        BattleRank = Data.BattleRank,
        AverageDefendTowerCount = Data.AverageDefendTowerCount,
        AttackPets = [.. GetAttackPets()],
        Brief = Data.Stats,
        GuildId = Guild?.Id!,
        GuildName = Guild?.Name!,
        GuildFlagKey = Guild?.IconKey!,
        GuildTitle = MyGuildMember?.Title ?? default,
        GuildContribution = MyGuildMember?.Contribution ?? 0,
    };
}
