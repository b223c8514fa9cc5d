/*
 * Shows pet cards side by side in their different states, with ordinary and extreme values, so
 * that one picture reveals layout errors. Card makes a card from its state and numbers, and InGame
 * builds on it for cards with energy.
 */
namespace Tavrik.Samples;

/// <summary>The card of a pet in each of its uses.</summary>
sealed class PetCardSample : ScreenSample
{
    public override string Name => "pet-cards";

    public override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Night").Center());
        // The upper panel holds pets with a level, including level 99 and counts of zero, and the
        // lower one holds unopened cards. The last row shows in-game cards: plain, ready to cast,
        // grey and turned over.
        Page("Cards",
            Panel(472, 336, Skin.Paper, Grid(4, 12,
                Card("Pet_Cat", CardUseState.Equip, 4, 11), Card("Pet_Panda", CardUseState.Equip, 3, 80),
                Card("Pet_Rabbit", CardUseState.UnEquip, 6, 21), Card("Pet_Fox", CardUseState.UnEquip, 1, 1, isNew: true),
                Card("Pet_Dragon", CardUseState.UnEquip, 99, 7), Card("Pet_Bear", CardUseState.UnEquip, 1, 0),
                Card("Pet_Owl", CardUseState.GamePreview, 5, 0), Card("Pet_Pig", CardUseState.Show, 2, 0)).Center()).At(14, 30),
            Panel(472, 224, Skin.Paper, Grid(4, 12,
                Card("Pet_Penguin", CardUseState.Unopen, 0, 0), Card("Pet_Otter", CardUseState.Unopen, 0, 0),
                Card("Pet_Dragon", CardUseState.Unopen, 0, 0), Card("Pet_Duck", CardUseState.Unopen, 0, 0)).Top(18)).At(14, 380),
            Grid(4, 12, InGame("Pet_Cat", 4, 7), InGame("Pet_Frog", 5, 5).Set(static card => card.SetCanCast(true)),
                InGame("Pet_Panda", 0, 7).Set(static card => card.SetGray(true)),
                InGame("Pet_Owl", 2, 10).Set(static card => card.SetCardBackMode(true))).Top(640));
    }

    static Gui_CardItemBehavior Card(string pet, CardUseState state, int level, int cards, bool isNew = false)
    {
        var card = Make<Gui_CardItemBehavior>();
        card.UseState = state;
        card.PerformDisplay(new() { Pet = pet, Level = level, CardNum = cards, IsNew = isNew });
        return card;
    }

    /// <summary>
    /// Level and card count are fixed here, as only the energy varies. The first call takes the
    /// energy that is still missing, the second the energy reached: 4 of 7 gives 3, then 4 and 7.
    /// </summary>
    static Gui_CardItemBehavior InGame(string pet, int energy, int max)
    {
        var card = Card(pet, CardUseState.Game, 3, 0);
        card.UpdateSkillEnergy(max - energy);
        card.UpdateEnergyProgress(energy, max);
        return card;
    }
}
