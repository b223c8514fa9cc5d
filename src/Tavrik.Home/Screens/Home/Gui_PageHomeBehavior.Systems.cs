namespace Tavrik;

partial class Gui_PageHomeBehavior
{
    /// <summary>Where a part of the game is found on this page; nowhere if it has no place here.</summary>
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
