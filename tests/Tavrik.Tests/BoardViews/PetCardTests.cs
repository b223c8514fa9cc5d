using Stage;
using Tavrik.Game;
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
        var start = card.Object.X;
        Theatre.Run(1);
        Assert.Equal(400, start - card.Object.X, 0.01);
    }

    [Fact]
    public void ACardThatMakesRoomMovesOutBeforeItIsHidden()
    {
        foreach (var pet in (string[])["Pet_Rabbit", "Pet_Duck", "Pet_Cat", "Pet_Pig", "Pet_Frog"]) Add(pet, tween: false);
        var card = Pets.AllPets[0].PetView;
        var start = card.Object.Y;
        Pets.BringPetToBoard("Pet_Pig");
        Theatre.Run(0.4);
        Assert.True(card.Active && card.Object.Y < start);
        Theatre.Run(1);
        Assert.False(card.Active);
    }

    public void Dispose() => Theatre.IsWatched = false;

    static void Add(string pet, bool tween) => Pets.AddGamePet(new() { Pet = pet, Level = 1 }, tween);
}
