using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// The player's identity and progress.
partial class GameDataCache
{
    public readonly VuzEventHandle<PlayerNameUpdateNotify> PlayerNameUpdated = new();
    public readonly VuzEventHandle<CharacterLevelUpNotify> CharacterLevelUp = new();
    public readonly VuzEventHandle<PlayerBriefUpdateNotify> PlayerBriefUpdated = new();
    public readonly VuzEventHandle<GameHeadlineMessageNotify> GameHeadlineMessageUpdated = new();

    /// <summary>The player's id, or 0 before the login.</summary>
    public long PlayerId => Data?.Id ?? 0;
    public string PlayerName => Data?.PlayerName ?? "";

    /// <summary>The name that other players see.</summary>
    public string? PlayerPubId { get; set; }

    public string GetDisplayName() => NameHelper.GetDisplayName(PlayerName, PlayerId);

    /// <summary>Returns the data that other players can see.</summary>
    public PlayerPublicInfo GetPublicInfo() => new()
    {
        PlayerId = PlayerId,
        PlayerName = PlayerName,
        PlayerPubId = PlayerPubId!,
        CharacterLevel = Data?.CharacterLevel ?? 0,
        BattleRank = Data?.BattleRank ?? 0,
        AverageDefendTowerCount = Data?.AverageDefendTowerCount ?? 0,
        AttackPets = [.. GetAttackPets()],
        Brief = Data?.Stats!,
    };

    /// <summary>Returns the settings of the player's character level, or null if there is no such level.</summary>
    public CharacterLevelConfig? GetCharacterLevelConfig() => PlayerConfig.Default?.GetCharLevelConfig(Data?.CharacterLevel ?? 0);

    // The nearest level is used if the player's level doesn't exist. Otherwise, all maximums of the player would be 0.
    CharacterLevelConfig? NearestLevelConfig => PlayerConfig.Default?.GetCharLevelConfigMinMax(Data?.CharacterLevel ?? 0);

    /// <summary>Returns the experience that the next level requires, or 0 at the highest level.</summary>
    public int GetNextLevelExperience() => PlayerConfig.Default?.GetCharLevelConfig((Data?.CharacterLevel ?? 0) + 1)?.LevelUpExp ?? 0;

    /// <summary>Returns the number of steps in a game. The abilities of some pets add steps.</summary>
    public int GetPlayerGameStepLimit(bool withCardAbilities)
    {
        var steps = PlayerConfig.Default?.GetPlayerGameStepLimit(Data?.CharacterLevel ?? 0) ?? 10;
        return withCardAbilities ? steps + (int)GetAbilitySumValue(AttackAbilities.AddSteps, BattleSides.Attack) : steps;
    }

    public int GetPlayerGameStepShield() => PlayerConfig.Default?.GetPlayerGameStepShield(Data?.CharacterLevel ?? 0) ?? 10;

    public RankConfig? GetRankConfig() => BattleConfig.Default?.GetRankConfig(Data?.BattleRank ?? 0);

    /// <summary>Returns the index of the player's rank, or -1 if there are no ranks.</summary>
    public int GetRankConfigIndex() => BattleConfig.Default?.GetRankIndex(Data?.BattleRank ?? 0) ?? -1;

    /// <summary>Returns the player's rank, counted from 1, or 0 if there are no ranks.</summary>
    public int GetRankLevel() => GetRankConfigIndex() + 1;

    public int GetCharRankLevelDiff() => (Data?.CharacterLevel ?? 0) - GetRankLevel();

    public bool HasAuthority(DevAuthority authority) => Data?.Authority.Contains(authority) == true;

    public void UpdatePlayerName(string playerName, string pubId, bool isForce)
    {
        if (isForce || Data?.PlayerName != playerName) UpdatePlayerName(new() { Name = playerName, PubId = pubId });
    }

    public void UpdatePlayerName(PlayerNameUpdateNotify notify)
    {
        if (Data is not { } data) return;
        data.PlayerName = notify.Name;
        PlayerPubId = notify.PubId;
        AnnounceChange(PlayerNameUpdated, notify, nameof(data.PlayerName));
    }

    /// <summary>Sets the character level, which never decreases.</summary>
    public void UpdateCharacterLevel(int level)
    {
        if (Data is not { } data) return;
        data.CharacterLevel = Math.Max(data.CharacterLevel, level);
        AnnounceChange(CharacterLevelUp, new() { CharacterLevel = level }, nameof(data.CharacterLevel));
    }

    public void UpdatePlayerBrief(PlayerBriefInfo? info)
    {
        if (info != null) UpdatePlayerBrief(new PlayerBriefUpdateNotify { Stats = info });
    }

    public void UpdatePlayerBrief(PlayerBriefUpdateNotify notify)
    {
        if (Data is not { } data || notify.Stats == null) return;
        data.Stats = notify.Stats;
        AnnounceChange(PlayerBriefUpdated, notify, nameof(data.Stats));
    }

    public void UpdateGameHeadlineMessage(GameHeadlineMessageNotify notify) => AnnounceChange(GameHeadlineMessageUpdated, notify);
}
