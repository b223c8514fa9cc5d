/*
 * Runs the theatre in its watched mode and checks cards at moments in the middle of their
 * animations as well as at the end. The constructor builds the board before it turns watching on,
 * because Theatre is read from the current TextBoard. Dispose turns it off again, so that it
 * doesn't carry over to another test on the same theatre.
 */
using Stage;
using Stage.Hosting;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.BoardViews;

/// <summary>Tests how cards come and go while somebody is watching.</summary>
public sealed class PetCardTests : IDisposable
{
    public PetCardTests()
    {
        _ = new TextBoard("T C P S");
        Theatre.IsWatched = true;
    }

    static Theatre Theatre => TextBoard.Game.Theatre;
    static QuorlPetList Pets => TextBoard.Model.MyPetList;

    [Fact]
    public void ANewCardSlidesIn()
    {
        Add("Pet_Rabbit", tween: true);
        var card = Pets.AllPets[0].PetView;
        // The start has to be read before the theatre runs. X then falls by 400, so the card comes
        // in from the right.
        var start = card.Object.X;
        Theatre.Run(1);
        Assert.Equal(400, start - card.Object.X, 0.01);
    }

    [Fact]
    public void ACardThatMakesRoomMovesOutBeforeItIsHidden()
    {
        // Without tweens the cards don't slide in, which would disturb the comparison of positions
        // below.
        foreach (var pet in (string[])["Pet_Rabbit", "Pet_Duck", "Pet_Cat", "Pet_Pig", "Pet_Frog"]) Add(pet, tween: false);
        var card = Pets.AllPets[0].PetView;
        var start = card.Object.Y;
        Pets.BringPetToBoard("Pet_Pig");
        // The rabbit's card has to be on its way but still visible now, and hidden only after the
        // longer run.
        Theatre.Run(0.4);
        Assert.True(card.Active && card.Object.Y < start);
        Theatre.Run(1);
        Assert.False(card.Active);
    }

    [Fact]
    public void AHiddenCardShowsItsFaceAndLevelWhileItIsCast()
    {
        var rules = GameConfigInfo.Default;
        // This changes the default rules themselves, so the finally block has to switch the cards
        // on again even if an assertion fails.
        rules.ShowDefenderCards = false;
        try
        {
            var pets = TextBoard.Model.DefenderPetList;
            pets.AddGamePet(new() { Pet = "Pet_Rabbit", Level = 7 }, false);
            pets.MaximunEnergy();
            Assert.False(ShowsLevel());
            Assert.Equal(SkillStatusCode.Success, pets.ShowAndCastSkill(0));
            Theatre.Run(0.6);
            Assert.True(ShowsLevel());

            // The level serves as a marker: its label is found only while the card shows itself.
            bool ShowsLevel() => pets.AllPets[0].PetView.Object.FindAll<Label>().Any(static label => label.Text == "7");
        }
        finally
        {
            rules.ShowDefenderCards = true;
        }
    }

    /// <summary>The window gets its rows from a module, so simulated games need that module, too.</summary>
    [Fact]
    public void APressOnAHelperOpensTheWindowOfItsCard()
    {
        TextBoard.Model.MyBuffList.CreateBuff(new() { Pet = "Pet_Panda", Level = 1 }, OriginPositionTypes.Step);
        Theatre.Run(2);
        Theatre.ClickOn(Theatre.Find<GameBuffComponent>()!);
        // Errors are checked first, so that a failure while the window opens is reported as such
        // and not as a missing window.
        Assert.Equal([], TextBoard.Game.Errors);
        var window = Theatre.Find<CardInfoWindowComponent>()!;
        Assert.Equal("Pet_Panda", window.ShownPet);
        Assert.NotNull(window.Object.FindBelow<AdditionBoxComponent>());
    }

    public void Dispose() => Theatre.IsWatched = false;

    static void Add(string pet, bool tween) => Pets.AddGamePet(new() { Pet = pet, Level = 1 }, tween);
}
