/*
 * Answers for a mode with no match, island, recording or guild adventure behind it, so that a
 * subclass overrides just what differs. Null from BattleMatch, ResourceIsland, Replay or
 * GuildAdventure means that the game has no such source.
 */
namespace Tavrik.Game;

public partial class QuorlGameSetup
{
    public virtual BattleMatchInfo? BattleMatch => null;
    public virtual ResourceIslandBattleData? ResourceIsland => null;
    public virtual ReplayInfo? Replay => null;
    public virtual GuildAdventureInfo? GuildAdventure => null;
    public virtual bool IsDebuging => false;
    public virtual bool RequireAssessment => false;
    public virtual bool IsDefenseSetup => false;
    public virtual bool ShuffleCards => true;
    public virtual int DefenseTowerCount => 0;
    public virtual int GetMyDefendScore() => 0;
    public virtual bool ShowDefenderCards => throw new NotImplementedException();
    public virtual StickInfo? GetDefaultStick() => throw new NotImplementedException();
}
