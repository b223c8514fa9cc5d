namespace Tavrik.Game;

/// <summary>A pet's card in play.</summary>
public sealed partial class QuorlPet
{
    public QuorlPet(GamePetComponent petView) => throw new NotImplementedException();
    public GamePetComponent PetView => throw new NotImplementedException();
    public PlayerSides Side => throw new NotImplementedException();
    public int Index => throw new NotImplementedException();
    public QuorlSkill? Skill => throw new NotImplementedException();
    public OriginPositionTypes PositionType => throw new NotImplementedException();
}
