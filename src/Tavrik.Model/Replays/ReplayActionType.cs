namespace Tavrik.Model;

/// <summary>The actions in a recorded game, which contains their numbers.</summary>
[Record("4c39988a-d06c-4689-916d-a96d2211242a")]
public enum ReplayActionType
{
    StickPierce, Fire, Click, DragStart, DragMove, DragFinish, UseMagicItem1, UseMagicItem2, UseMagicItem3,
    UseMagicItem4, UseMagicItem5, Overflow, GarbageTouch, StickSkill, PetSkill1, PetSkill2, PetSkill3, PetSkill4,
    TimeUp, Undo, End, AutoPetSkill1, AutoPetSkill2, AutoPetSkill3, FireAndFinishStep,
}
