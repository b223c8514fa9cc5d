namespace Tavrik.Game;

/// <summary>One side's buffs.</summary>
public sealed partial class QuorlBuffList
{
    public QuorlBuffList(GameBuffListComponent buffListView) => throw new NotImplementedException();
    public GameBuffListComponent BuffListView => throw new NotImplementedException();
    public PlayerSides Side { get; set; }
    public IReadOnlyList<QuorlBuff> Buffs => throw new NotImplementedException();
    public QuorlBuff? GetBuffAt(int index) => throw new NotImplementedException();
    public QuorlBuff CreateShield(OriginPositionTypes fromPos, int hp, bool addMode) => throw new NotImplementedException();
    public bool ContainsDamagableBuff() => throw new NotImplementedException();
}
