/*
 * Names the states of a pet, with None as the default value.
 */
namespace Tavrik.Game;

public enum GamePetState
{
    None, Preview, PreviewWithEnergy, InBoard, InLib, SkillAsk, SkillCancelled, SkillCasting, SkillCasted,
    Defeated,
}
