/*
 * Shows a stored defence as a board without steps, so that it can be edited. The attacker is
 * blank, with no name, level or pets, while the defender is the player, whose name and level come
 * from the cache. Towers and pets are read from the same PlayerDefenseInfo object on each call, so
 * edits to it show up at once. GameSetupDefenseLanding keeps this behaviour but takes the level,
 * match and towers from a game.
 */
namespace Tavrik.Game;

/// <summary>The set-up in which players edit their own defence.</summary>
public class GameSetupDefenseSetup : QuorlGameSetup
{
    readonly PlayerDefenseInfo _defense;
    /// <summary>
    /// The deck whose pets defend, or null to use the pets stored in the defence.
    /// </summary>
    CardDeckTypes? _cardDeck;

    public GameSetupDefenseSetup(PlayerDefenseInfo defense)
    {
        ArgumentNullException.ThrowIfNull(defense);
        // Checked here because DefenseTowers hands out this list without a fallback.
        if (defense.Towers == null) throw new ArgumentException("defense.Towers == null", nameof(defense));
        _defense = defense;
    }

    public override GameModeEnum GameMode => GameModeEnum.None;
    public override LevelInfo? PlayingLevel => LevelInfoManager.Global.GetInfo(_defense.Level, true);
    public override bool IsDefenseSetup => true;
    public override int Seed => 0;
    public override int StepCount => 0;
    public override int StepShield => 0;
    public override IEnumerable<PlayerDefenseTowerItem> DefenseTowers => _defense.Towers;
    public override int DefenseTowerCount => _defense.TowerCount;
    public override int DefenseTowerStackMax => TowerLimits.Create(this, _defense.TowerCount).StackMax;
    public override void SetDefenseCardDeck(CardDeckTypes? cardDeckType) => _cardDeck = cardDeckType;

    public override int GetStarScore(int star) => StarScores.Get(star, _defense.Score, 1);
    public override bool ShowDisplayName(PlayerSides side) => side == PlayerSides.DefenderSide;
    public override string GetDisplayName(PlayerSides side) =>
        side == PlayerSides.MySide ? "" : TavrikClientGlobal.DataCache.Data?.PlayerName ?? "";
    public override int GetCharacterLevel(PlayerSides side) =>
        side == PlayerSides.MySide ? 0 : TavrikClientGlobal.DataCache.Data?.CharacterLevel ?? 0;
    public override CardProfession GetCardDeckProfession(PlayerSides side) => CardProfession.Neutral;

    public override IEnumerable<PlayerPetItem> GetPets(PlayerSides side)
    {
        if (side == PlayerSides.MySide) return [];
        // A deck chosen through SetDefenseCardDeck wins over the stored pets and is read from the
        // cache on each call. Setting it back to null brings the stored pets back.
        return _cardDeck is { } deck ? TavrikClientGlobal.DataCache.GetSelectedPets(deck) : _defense.Pets ?? [];
    }
}

/// <summary>A set-up for editing a defence after a game, with that game's level and towers.</summary>
public sealed class GameSetupDefenseLanding(QuorlGameSetup game, PlayerDefenseInfo defense) : GameSetupDefenseSetup(defense)
{
    /// <summary>
    /// Passed through on each read rather than copied, so the set-up follows the game object for as
    /// long as it is used.
    /// </summary>
    public override LevelInfo? PlayingLevel => game.PlayingLevel;
    public override BattleMatchInfo? BattleMatch => game.BattleMatch;
    public override bool IsDefenseLanding => true;
    public override IEnumerable<PlayerDefenseTowerItem> DefenseTowers => game.DefenseTowers;
    public override int DefenseTowerCount => game.DefenseTowerCount;
    public override int GetStarScore(int star) => 0;
}
