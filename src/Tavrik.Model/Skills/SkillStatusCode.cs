/*
 * Gives the outcome of a check on casting a skill as one code. Success is 1 and None is 0, so an
 * unset code doesn't read as a success.
 */
namespace Tavrik.Model;

/// <summary>Whether a skill can be cast, or why not.</summary>
[Record]
public enum SkillStatusCode
{
    None, Success, CanNotUse, InCD, SkillCasting, SkillDisabled, SkillNotExsit, NotInIdleState, OtherSkillCasting,
    AtLeastOneFoodOnStick, ValueNotValid, OpponentNotFound, TopPieceCannotBeRainbow, NoDish, NoObstacle, NoEmptyPlace,
    NoFood, NoButtomRow, NoTopRow, NoTarget, NoTargetOnAttackArea, NoMatchedPieceInBoard, NoLastSkill, PlaceNotFound,
    AllPetEnergyMax, StickIsEmpty, BuffIsFull,
}
