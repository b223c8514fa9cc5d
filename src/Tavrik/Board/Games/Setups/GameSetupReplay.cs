/*
 * Rebuilds a battle from a PlayerReplayItem, so names, levels, professions and pets come from the
 * item and not from the player's current data. Step limits are the exception: they are worked out
 * from the present PlayerConfig for the recorded level. GameSetupBattleNotify adds the
 * notification that it came from. GameSetupNeighbour uses the same item for a game still to be
 * played, with its own level and seed.
 */
namespace Tavrik.Game;

/// <summary>Replays a recorded battle, with the cards and levels that both players had at the time.</summary>
public class GameSetupReplay : QuorlGameSetup
{
    readonly PlayerReplayItem _item;

    public GameSetupReplay(PlayerReplayItem item) : this(item, GetLevel(item)) { }

    /// <summary>
    /// Lets a subclass name the level itself, so that the item needs no Record yet. The public
    /// constructor reads the level from the Record, and GetLevel throws before this body runs if
    /// that isn't possible.
    /// </summary>
    protected GameSetupReplay(PlayerReplayItem item, string level)
    {
        _item = item;
        PlayingLevel = LevelInfoManager.Global.GetInfo(level, true)!;
    }

    public override GameModeEnum GameMode => GameModeEnum.None;
    public override LevelInfo PlayingLevel { get; }
    public override ReplayInfo? Replay => _item.Record;
    public override int Seed => _item.Record.Seed;
    public override bool ShowDefenderCards => true;
    public override int DefenderEnergyBallEachStep => 1;
    public override IEnumerable<PlayerDefenseTowerItem> DefenseTowers => _item.Towers ?? [];
    public override int DefenseTowerCount => TowerLimits.Create(this, _item.TowerCount).Count;
    public override int DefenseTowerStackMax => TowerLimits.Create(this, _item.TowerCount).StackMax;

    /// <summary>
    /// The fallback of 10 replaces just the limit, and the extra steps of the pets are added in
    /// either case. The cast drops a fraction: 10 + 2.5 gives 12.
    /// </summary>
    public override int StepCount =>
        (int)((PlayerConfig.Default?.GetPlayerGameStepLimit(_item.PlayerCharLevel) ?? 10)
            + GameDataCache.GetAbilitySumValue(AttackAbilities.AddSteps, GetPets(PlayerSides.MySide), null));

    public override int StepShield => PlayerConfig.Default?.GetPlayerGameStepShield(_item.PlayerCharLevel) ?? 10;
    public override int GetStarScore(int star) => StarScores.Get(star, _item.ScoreMax, 1);

    // Nobody defends a main level.
    public override bool ShowDisplayName(PlayerSides side) => side == PlayerSides.MySide || _item.DefenderCharLevel > 0;

    public override string GetDisplayName(PlayerSides side) => side == PlayerSides.MySide
        ? _item.GetPlayerDisplayName() : TextHelper.GetOpponentName(_item.GetDefenderDisplayName(), _item.DefenderId);
    public override int GetCharacterLevel(PlayerSides side) => side == PlayerSides.MySide ? _item.PlayerCharLevel : _item.DefenderCharLevel;
    public override CardProfession GetCardDeckProfession(PlayerSides side) =>
        side == PlayerSides.MySide ? _item.PlayerProfession : _item.DefenderProfession;
    /// <summary>
    /// A missing list becomes empty, and OfType leaves out null entries, so the pets after a gap
    /// move up.
    /// </summary>
    public override IEnumerable<PlayerPetItem> GetPets(PlayerSides side) =>
        ((side == PlayerSides.MySide ? _item.PlayerPets : _item.DefenderPets) ?? []).OfType<PlayerPetItem>();

    static string GetLevel(PlayerReplayItem item)
    {
        ArgumentNullException.ThrowIfNull(item);
        return item.Record?.Level ?? throw new ArgumentException("ReplayItem record == null", nameof(item));
    }
}

/// <summary>Replays an attack on the player's own defence.</summary>
public sealed class GameSetupBattleNotify(BattleNotifyItem notify) : GameSetupReplay(notify.Replay)
{
    public BattleNotifyItem Notify { get; } = notify;
}

/// <summary>A battle that a neighbour plays. It has the same set-up as its later replay, so that both lead to the same game.</summary>
public sealed class GameSetupNeighbour(BattleNotifyItem battle, int seed) : GameSetupReplay(battle.Replay, battle.Level)
{
    /// <summary>
    /// Null marks a game that is played and not replayed. Together with the Seed below and the
    /// level given to the constructor, it keeps the base class from reading the item's Record. A
    /// later replay takes its seed from that Record, so the same seed has to be stored there.
    /// </summary>
    public override ReplayInfo? Replay => null;
    public override int Seed => seed;
}
