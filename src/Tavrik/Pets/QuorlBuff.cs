namespace Tavrik.Game;

/// <summary>A pet, weapon or shield that stays beside the board for a while.</summary>
public sealed partial class QuorlBuff
{
    public QuorlBuff(GameBuffComponent buffView) => throw new NotImplementedException();
    public GameBuffComponent BuffView => throw new NotImplementedException();
    public int Index => throw new NotImplementedException();
    public PlayerSides Side => throw new NotImplementedException();
    public OriginPositionTypes PositionType => throw new NotImplementedException();
    public PlayerPetItem? PetItem => throw new NotImplementedException();
    public PetInfo? Info => throw new NotImplementedException();
}
