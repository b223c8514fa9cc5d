/*
 * Checks the page with the pets' cards and the window with the details of a pet. One test raises
 * every enabled pet through all its levels and compares the promised figures with the real ones,
 * which ReadFigures and TraitTexts read from the labels on the screen. The others deal with the
 * choice of a slot: Rexes.GuiSwapPet or Rexes.GuiEquipPet begins it, and a click on a slot, a
 * click beside the slots or a change of page ends it.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using Halvex;
using Stage;
using Stage.Hosting;
using Tavrik.ClientModel;
using Tavrik.Functions;
using Tavrik.Helpers;
using Tavrik.Model;
using TavrikScripts.Functions;

namespace Tavrik.Tests;

public partial class PetPageTests : MainScreenTest
{
    /// <summary>
    /// The names of the icons whose neighbouring labels ReadFigures takes as figures. An icon with
    /// another name is ignored.
    /// </summary>
    static readonly string[] _figures = ["Star", "Sword", "Shield", "Energy"];

    /// <summary>After a level-up, each figure in the window must have risen by the gain that the window had promised.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void ALevelUpBringsWhatTheWindowPromises(int strengthened)
    {
        // Enough for all level-ups of all pets, so that none is refused for its price.
        Change(player => player.Give(new() { Gold = 100_000_000, Ring = 1_000_000 }));
        // A fixed order makes each run go through the pets in the same way.
        foreach (var key in DataStorage.GetKeys<PetInfo>().Where(PetInfo.GetPetKeyIsEnabled).Order(StringComparer.Ordinal))
            for (var level = 1; level < DataStorage.GetObject<PetInfo>(key)!.GetLevelMax(); level++)
            {
                Change(player =>
                {
                    // A pet that the player doesn't own has no item yet, and the next line needs
                    // one.
                    if (player.GetPetItem(key) == null) player.Give(new() { Cards = [new() { PetCard = key, Count = 1 }] });
                    var pet = player.GetPetItem(key)!;
                    (pet.Level, pet.CardNum, pet.Strengthen) = (level, 100_000, strengthened);
                    // The item was changed in place, so the player must be told that it's
                    // different.
                    player.UpdatePetItem(key);
                });
                var promised = ReadFigures(key, out var previews);
                Assert.NotEmpty(promised);
                Ask(() => TavrikClientGlobal.Sender.SendPetLevelUp(new() { Key = key }));
                var after = ReadFigures(key, out _);
                // A figure of 120 with a gain of +12 must read 132 afterwards. The order of the
                // figures has to be the same in both readings.
                Assert.Equal(promised.Select(static figure => figure.Value + figure.Gain), after.Select(static figure => figure.Value));
                // Each number in the preview must occur in the trait's text after the level-up.
                // That text may contain further numbers.
                foreach (var (row, preview) in previews)
                    Assert.Subset(Numbers(TraitTexts()[row].First()).ToHashSet(), Numbers(preview).ToHashSet());
            }
        Assert.Empty(Errors);
    }

    [Fact]
    public void CardsLieInTheirPlacesHoweverOftenTheyCome()
    {
        Change(player => player.Give(new() { Experience = 900 }));
        Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Card));
        RunScreen(1);
        // Going back to a deck that was already shown must not leave its cards where the change of
        // decks had moved them.
        foreach (var deck in (ReadOnlySpan<string>)["B", "A", "B"]) Press("CardPage_Deck" + deck);
        RunScreen(1);
        var slots = Theatre.Find<Gui_PageCardBehavior>()!.Slots;
        Rexes.GuiSwapPet.Invoke(0, slots[0].DisplayedData!.Pet);
        RunScreen(0.1f);
        Theatre.ClickOn(slots[2].SelectBtn);
        // The cards start to fly when the server has replied.
        RunScreen(0.1f);
        RunScreen(1);
        Assert.Equal(["Pet_Pig", "Pet_Duck", "Pet_Rabbit"], slots.Take(3).Select(static slot => slot.DisplayedData!.Pet));
        // Each card must lie exactly on its own slot, including those that took no part in the
        // swap.
        Assert.All(slots, static slot => Assert.Equal(slot.Object.WorldPosition, slot.EquippedCard.Object.WorldPosition));
    }

    [Fact]
    public void AScriptOpensTheDetailsOfAPetByItsKey()
    {
        const string Pet = "Pet_Otter";
        Change(static player => player.Give(new() { Cards = [new() { PetCard = Pet, Count = 1 }] }));
        Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Card));
        RunScreen(1);
        // Makes sure that the window is closed beforehand, so that the last check proves the
        // effect of the press.
        Assert.False(GuiFunction.CheckItemIsOpen(null, Pet));
        GuiFunction.CardPetPressed(null, Pet);
        Assert.True(GuiFunction.CheckItemIsOpen(null, Pet));
    }

    [Fact]
    public void APressOnThePetItselfOrOnTheOtherPetsCancelsTheChoiceOfASlot()
    {
        Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Card));
        RunScreen(1);
        var page = Theatre.Find<Gui_PageCardBehavior>()!;
        foreach (var beside in (ReadOnlySpan<INode>)[page.Slots[0].EquippedCard, page.UnopenGroup.Object.FindBelow<Gui_CardItemBehavior>()!])
        {
            // The choice is started again in each round, because the click of the previous one has
            // ended it.
            Rexes.GuiSwapPet.Invoke(0, page.Slots[0].DisplayedData!.Pet);
            RunScreen(0.1f);
            Assert.True(page.ChoiceSign.Active);
            Theatre.ClickOn(beside);
            RunScreen(0.1f);
            Assert.False(page.ChoiceSign.Active);
        }
        // A card opens its details only when no slot is being chosen, so this shows that the page
        // is back to normal.
        Press("CardPage_Slot0_Card_Select");
        Assert.True(Theatre.Find<CardInfoWindowComponent>()!.Active);
    }

    [Fact]
    public void OnlyTheChosenPetIsShownBelowTheDeckUntilItHasASlot()
    {
        Change(static player => player.Give(new()
        {
            Cards = [.. new[] { "Pet_Frog", "Pet_Cat", "Pet_Bear" }.Select(static pet => new CardInstance { PetCard = pet, Count = 1 })],
        }));
        Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Card));
        RunScreen(1);
        var page = Theatre.Find<Gui_PageCardBehavior>()!;
        // The places of all three new pets are kept, to compare them during the choice and after
        // it.
        var before = Places();
        Assert.Equal(3, before.Count);
        Rexes.GuiEquipPet.Invoke("Pet_Bear");
        RunScreen(0.6f);
        var (pet, place) = Assert.Single(Places());
        Assert.Equal("Pet_Bear", pet);
        // The middle of a row of four, below the sign.
        Assert.Equal(before[0].Place + new Vector3(168, -44, 0), place);
        // A click on a pet that isn't available yet cancels the choice, and all three cards must
        // return to their old places.
        Theatre.ClickOn(page.UnopenGroup.Object.FindBelow<Gui_CardItemBehavior>()!);
        RunScreen(0.1f);
        Assert.Equal(before, Places());

        List<(string Pet, Vector3 Place)> Places() => [.. page.PetGroup.PetCards.Where(static card => card.Active)
            .Select(static card => (card.DisplayedData!.Pet, card.Object.Position))];
    }

    [Fact]
    public void WhoLeavesBeforeChoosingASlotCanScrollTheNextPage()
    {
        Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Card));
        RunScreen(1);
        Rexes.GuiSwapPet.Invoke(0, Theatre.Find<Gui_PageCardBehavior>()!.Slots[0].DisplayedData!.Pet);
        RunScreen(0.1f);
        // The page is left while the choice is still open, which must not keep the next page from
        // scrolling.
        Press("NaviBar_Home");
        RunScreen(1);
        Theatre.Input.WheelTurned(-3);
        RunScreen(0.1f);
        Assert.True(Theatre.Find<ScreenDragComponent>()!.Pages[PageIdHelper.GetPageIndex(PageId.Home)].Offset > 0);
    }

    /// <summary>
    /// Opens the details of the pet and reads the labels beside the known icons. A figure without a
    /// second label has a gain of 0. The previews keep the row of their trait, so that the caller
    /// can find the same trait after the level-up.
    /// </summary>
    List<(int Value, int Gain)> ReadFigures(string pet, out List<(int Row, string Text)> previews)
    {
        Halvex.Vuz.Mapping.VuzMapper.Global.Handle(new CardInfoVo { Pet = Client.GetPetItem(pet)!, State = CardUseState.UnEquip });
        Theatre.Step(2);
        // A second label of up to three characters, such as +5%, is too short to be the text of a
        // preview and is left out.
        previews = [.. TraitTexts().Index().Where(static row => row.Item.Count > 1 && row.Item[1].Length > 3)
            .Select(static row => (row.Index, row.Item[1]))];
        // The number beside each icon and, if there is one, the gain.
        return [.. Theatre.Find<CardInfoWindowComponent>()!.Object.FindAll<Image>()
            .Where(static image => _figures.Contains(image.Object.Name))
            .Select(static icon => icon.Object.Parent!.FindAll<Label>().Select(static label => label.Text).ToList())
            .Where(static texts => texts.Count is 1 or 2 && texts.TrueForAll(Figure().IsMatch))
            .Select(static texts => (NumberIn(texts[0]), texts.Count > 1 ? NumberIn(texts[1]) : 0))];

        // Parsing accepts the sign itself, so only the percent sign has to go: +12% becomes 12.
        static int NumberIn(string text) => int.Parse(text.TrimEnd('%'));
    }

    /// <summary>
    /// One list of texts for each trait on the screen. A trait is identified by its position alone.
    /// </summary>
    List<List<string>> TraitTexts() =>
        [.. Theatre.FindAll<AdditionBoxComponent>().Select(static row =>
            row.Object.FindAll<Label>().Select(static label => label.Text).ToList())];

    static IEnumerable<string> Numbers(string text) => Number().Matches(text).Select(static match => match.Value);

    /// <summary>
    /// The whole text must be a number, with an optional sign and percent sign. That keeps texts
    /// such as 3/10 away from NumberIn, which couldn't parse them.
    /// </summary>
    [GeneratedRegex(@"^[+-]?\d+%?$")]
    private static partial Regex Figure();

    [GeneratedRegex(@"\d+")]
    private static partial Regex Number();
}
