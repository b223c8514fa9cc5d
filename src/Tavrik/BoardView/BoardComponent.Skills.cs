namespace Tavrik.Game;

// Opens and closes the panel that explains the skill of a pet.
partial class BoardComponent
{
    SkillTipsComponent? SkillTips => WindowManager.GetWindowComponent<SkillTipsComponent>();

    public bool IsSkillPanelOpened => SkillTips?.IsPoppedUp() == true;

    /// <summary>Shows the skill of one of the player's pets, with a button to use it.</summary>
    public void ShowMyPetSkillPanel(QuorlPet pet) =>
        SkillTips?.SetupWindow(BoardMain, pet, BoardMain.CanUserMove(), () => UseSkill(pet), MyPetListMain.UnsetGamePetPressing);

    public void ShowDefenderSkillPanel(QuorlPet pet) =>
        SkillTips?.SetupWindow(BoardMain, pet, false, null, DefenderPetListMain.UnsetGamePetPressing);

    public void CloseSkillTipsWindow() => SkillTips?.Close();

    public void UpdateSkillWindow(bool skillEnabled)
    {
        if (SkillTips is { } window && window.IsPoppedUp()) window.UpdateWindow(skillEnabled);
    }

    void UseSkill(QuorlPet pet)
    {
        if (!BoardMain.CanUserMove() || BoardMain.Config.SkillDisabled) return;
        var status = BoardMain.CastMyPetSkill(pet.Index, false);
        if (status.CanSkillCast()) return;
        Handle(new OkDialogVo { Message = status.GetText() });
        MyPetListMain.UnsetGamePetPressing();
    }
}
