namespace Tavrik;

partial class Gui_PageHomeBehavior
{
    /// <summary>Returns the view that belongs to a part of the game, or null if there is none on this page.</summary>
    public INode? FindGameSystem(GameSystemEnum system) => system switch
    {
        GameSystemEnum.GoldCat => CatSlots.GoldCat,
        GameSystemEnum.RingCat => CatSlots.RingCat,
        GameSystemEnum.ProtectCat => CatSlots.ProtectionCat,
        GameSystemEnum.ChallengeCat => CatSlots.ChallegeCat,
        GameSystemEnum.ChallengeMode => ChallengeBtn,
        _ => null,
    };
}
