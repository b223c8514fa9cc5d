namespace Tavrik.Game;

/// <summary>Makes the skills of cards. Which kind of skill leads to which class stands in the two tables beside this file.</summary>
public static partial class SkillManager
{
    /// <summary>The card's skill on one side of the board; null when it has none.</summary>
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
