namespace Tavrik.Game;

partial class QuorlPetList
{
    public QuorlPet? CastingPet => null;
    public QuorlSkill? LastUsedSkill => null;
    public bool IsSkillCasting => CastingPet != null;
    public bool IsAnySkillReady => _inBoardPets.Exists(static pet => pet.CanSkillCast);

    public SkillStatusCode ShowAndCastSkill(int index) => SkillStatusCode.SkillNotExsit;
    public SkillStatusCode AutoShowAndCastSkill(int index) => SkillStatusCode.SkillNotExsit;
    public void UpdateSkillCasting() { }
    public bool GetGamePetIsPressing(int index) => false;
    public void SetGamePetPressing(int index) { }
    public void UnsetGamePetPressing() { }
    public void ShowUseHints() { }
}
