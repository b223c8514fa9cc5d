namespace Tavrik.Game;

/// <summary>Creates the skills of cards. The other two files of this class contain the table for each side.</summary>
public static partial class SkillManager
{
    /// <summary>Creates a card's skill for one side. Returns null if it has none.</summary>
    public static QuorlSkill? CreateSkill(PlayerSides side, PlayerPetItem? petItem)
    {
        if (petItem?.GetPetObject() is not { } pet) return null;
        var isMine = side == PlayerSides.MySide;
        if (!isMine) side = PlayerSides.DefenderSide;
        var skill = isMine ? CreateSkill(pet.AttackSkill) : CreateSkill(pet.DefendSkill);
        skill?.Initialize(petItem, side, isMine ? pet.AttackOpenAreaMode : pet.DefendCloseAreaMode,
            petItem.GetSkillValue(side, 0), petItem.GetSkillPower(side, 0));
        return skill;
    }
}
