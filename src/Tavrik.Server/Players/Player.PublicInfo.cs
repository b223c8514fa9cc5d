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
    };
}
