namespace Tavrik.Game;

/// <summary>One side's pets.</summary>
public sealed partial class QuorlPetList
{
    public QuorlPetList(GamePetListComponent petListView) => throw new NotImplementedException();
    public GamePetListComponent PetListView => throw new NotImplementedException();
    public PlayerSides Side { get; set; }
    public int InBoardPetCount => throw new NotImplementedException();
    public int EnergyBall => throw new NotImplementedException();
    public QuorlPet GetInBoardPetAt(int index) => throw new NotImplementedException();
    public QuorlPet? GetQuorlPet(int index) => throw new NotImplementedException();
    public bool IsSkillCasting => throw new NotImplementedException();
    public bool IsAnySkillReady => throw new NotImplementedException();
    public bool AnyFavFoodMode => throw new NotImplementedException();
    public bool AniFillEnergyBall(OriginPositionTypes posType, int count, float duration) => throw new NotImplementedException();
    public bool AniFillEnergyBall(Vector3 globalPosition, int count, float duration) => throw new NotImplementedException();
    public bool AniFillEnergyBall(int count, float duration) => throw new NotImplementedException();
    public bool AniFillEnergyByFood(QuorlPiece piece, int count, bool share, QuorlSkill? except, float duration) => throw new NotImplementedException();
    public bool AniFillEnergyAll(Vector3 globalPosition, int count, float duration) => throw new NotImplementedException();
    public bool AniFillEnergyForHigherOne(Vector3 globalPosition, int count, float duration) => throw new NotImplementedException();
    public bool FillExtraPets(int count) => throw new NotImplementedException();
    public bool GetGamePetIsPressing(int index) => throw new NotImplementedException();
    public void UnsetGamePetPressing() => throw new NotImplementedException();
}
