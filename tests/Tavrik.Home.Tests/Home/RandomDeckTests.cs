using CsCheck;
using Halvex;
using Stage;
using Stage.Hosting;
using Tavrik.Functions;
using Tavrik.Helpers;
using Tavrik.Model;

namespace Tavrik.Tests;

/// <summary>
/// Starts random changes of the player's decks and ends them in every possible way. Afterwards, the page must react as
/// before, and only the deck on the screen may have changed.
/// </summary>
public class RandomDeckTests : MainScreenTest
{
    readonly PCG _random = new(5, 1);

    Gui_PageCardBehavior Page => Theatre.Find<Gui_PageCardBehavior>()!;

    /// <summary>To test more changes, run <c>CHOICES=5000 ./test RandomDeck</c>.</summary>
    [Fact]
    public void HoweverAChoiceEndsThePageIsFree()
    {
        Change(player => player.Give(new()
        {
            Gold = 5_000, Experience = 2_000,
            Cards = [.. DataStorage.GetKeys<PetInfo>().Where(PetInfo.GetPetKeyIsEnabled)
                .Select(static pet => new CardInstance { PetCard = pet, Count = 1 })],
        }));
        Ask(() => TavrikClientGlobal.Sender.SendOpenPetSlot(new() { Count = 1 }));
        // Otherwise, the window for the new level would cover the page.
        Rexes.RequireCharacterLevelUpPop.Value = false;
        OpenPage();
        var count = int.Parse(System.Environment.GetEnvironmentVariable("CHOICES") ?? "60");
        for (var i = 0; i < count; i++)
        {
            var (seen, before) = (Client.Data!.SelectedAttackCardDeck, ReadDecks());
            var choice = Choose();
            var end = _random.Next(8);
            End(end);
            // The client sends a changed deck a moment later.
            Wait(TimeSpan.FromSeconds(2));
            Ask(() => TavrikClientGlobal.Sender.SendHeartBeat(new()));
            var story = $"choice {i}: {choice}, ended by {end}\n{string.Join('\n', Errors)}";
            Assert.True(!Errors.Any(), story);
            Assert.True(IsFree(), "The choice goes on: " + story);
            Assert.True(ReadDecks().Index().All(deck => (CardDeckTypes)deck.Index == seen || deck.Item == before[deck.Index]),
                "Another deck has changed: " + story);
        }
    }

    string Choose()
    {
        var slots = Page.Slots.Where(static slot => slot.DisplayedData != null).ToList();
        var others = Page.PetGroup.PetCards.Select(static card => card.DisplayedData!.Pet).Where(Client.CanEquipPet).ToList();
        if (_random.Next(2) == 0 && others.Count > 0)
        {
            var pet = others[(int)_random.Next((uint)others.Count)];
            Rexes.GuiEquipPet.Invoke(pet);
            return pet;
        }
        var slot = slots[(int)_random.Next((uint)slots.Count)];
        Rexes.GuiSwapPet.Invoke(slot.Index, slot.DisplayedData!.Pet);
        return $"{slot.DisplayedData!.Pet} in {slot.Index}";
    }

    void End(uint way)
    {
        Theatre.Step(1 + (int)_random.Next(30));
        LetCardsLand();
        switch (way)
        {
            // Clicks beside the tabs of the decks.
            case 0: Theatre.ClickAt(new(4.6f, 6.1f)); break;
            case 1: PressEscape(); break;
            case 2: Press($"CardPage_Deck{(CardDeckTypes)_random.Next(2)}"); break;
            case 3: OpenPage(); break;
            // Chooses a slot that doesn't take the pet, or doesn't exist.
            case 4: Rexes.GuiSwapEquipPetToIndex.Invoke((int)_random.Next(9) - 1); break;
            case 5:
                TakePlace();
                RunScreen(0);
                LogInAgain();
                OpenPage();
                break;
            case 6:
                TakePlace();
                // Starts the next change before the server has replied.
                Choose();
                LetCardsLand();
                TakePlace();
                break;
            default: TakePlace(); break;
        }
        RunScreen(1);
        CloseWindows();
    }

    /// <summary>
    /// Waits until the server has replied, and then until the cards have flown to their slots, which they cover on the way.
    /// </summary>
    void LetCardsLand()
    {
        RunScreen(0);
        RunScreen(0.5f);
    }

    void TakePlace()
    {
        var places = Page.Slots.Where(static slot => slot.SelectBtn.Active).ToList();
        Theatre.ClickOn(places[(int)_random.Next((uint)places.Count)].SelectBtn);
    }

    bool IsFree() => Rexes.GuiScreenDragEnabled.Value && Rexes.FocusingPetCard.Value == null && !Page.EmptyButton.Active
        && Page.Slots.All(static slot => !slot.SelectBtn.Active && slot.EquippedCard.MenuBtn.Object.Get<Image>()!.CatchesPointer)
        && Page.PetGroup.PetCards.All(static card => card.Active && card.MenuBtn.Interactable);

    List<string> ReadDecks() => [.. Enum.GetValues<CardDeckTypes>().Select(deck => string.Join(' ', Player.GetCardDeck(deck)!.Cards))];

    void OpenPage()
    {
        Open();
        CloseWindows();
        Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Card));
        RunScreen(1);
    }

    /// <summary>Closes all windows, including open questions.</summary>
    void CloseWindows()
    {
        for (var i = 0; i < 5 && Theatre.Find<WindowManagerComponent>()!.IsAnyWindowPopped; i++) PressEscape();
    }

    void PressEscape()
    {
        Theatre.Input.KeyPressed(Key.Escape);
        Theatre.Step();
        Theatre.Input.KeyReleased(Key.Escape);
        Theatre.Step(30);
    }
}
