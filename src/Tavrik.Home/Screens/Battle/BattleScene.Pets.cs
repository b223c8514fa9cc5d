namespace Tavrik.Game;

// The pets of both sides, with their buffs and energy. The defender's pets are above the board, which moves down to make room.
partial class BattleScene
{
    const float DefenderScale = 0.78f, DefenderBuffScale = 0.86f;

    // The centres of the cards on the page: the three pets on the board, then the next card.
    static readonly Vector2[] _myCards = [new(60, 805), new(168, 805), new(334, 805), new(438, 840)],
        _defenderCards = [new(111, 57), new(191, 57), new(271, 57), new(332, 76)];
    static readonly Vector2 _myDeck = new(250, 714), _defenderDeck = new(220, 57);
    static readonly Vector2 _myCast = new(250, 716), _defenderCast = new(250, 84), _myBuffs = new(37, 676), _defenderBuffs = new(138, 152),
        _myEnergy = new(440, 762), _defenderEnergy = new(348, 154), _steps = new(440, 66);

    static bool HasPets(PlayerSides side) => GamePlays.Setup.GetPets(side).Any();

    (GamePetListComponent Pets, GameBuffListComponent Buffs) MySide()
    {
        var pets = new SceneObject("MyPets").Add(new GamePetListComponent
        {
            Places = new([.. _myCards.Select(OnPage)], OnPage(_myCast), OnPage(_myDeck), 480),
            EnergyBall = new SceneObject("MyEnergy").Add(new EnergyBallComponent { Picture = "Effects/EnergyBall" }),
        });
        var buffs = new SceneObject("MyBuffs").Add(new GameBuffListComponent { Reach = 158, MostInRow = 4 });
        pets.EnergyBall.Object.AddTip(ClientText.Tips_EnergyBall);
        Object.With(Page("MySide", GamePetListComponent.Order, buffs.At(_myBuffs.X, _myBuffs.Y), PutInMiddle(pets.EnergyBall, _myEnergy), pets.Center()));
        return (pets, buffs);
    }

    (GamePetListComponent Pets, GameBuffListComponent Buffs, StickDefendComponent Stick) DefenderSide()
    {
        var pets = new SceneObject("DefenderPets") { Scale = new(DefenderScale) }.Add(new GamePetListComponent
        {
            Places = new([.. _defenderCards.Select(static card => OnPage(card) / DefenderScale)], OnPage(_defenderCast) / DefenderScale,
                OnPage(_defenderDeck) / DefenderScale, 290 / DefenderScale),
            EnergyBall = new SceneObject("DefenderEnergy").Add(new EnergyBallComponent { Picture = "Effects/EnergyBallFoe" }),
        });
        var buffs = new SceneObject("DefenderBuffs") { Scale = new(DefenderBuffScale) }.Add(new GameBuffListComponent { Reach = 176 });
        var stick = new SceneObject("DefenderStick")
            .Add(new StickDefendComponent { BuffTarget = OnPage(_myBuffs), StepTarget = OnPage(_steps) });
        Object.With(Page("DefenderSide", GamePetListComponent.Order, stick.Center(), buffs.At(_defenderBuffs.X, _defenderBuffs.Y),
            PutInMiddle(pets.EnergyBall, _defenderEnergy), pets.Center()));
        return (pets, buffs, stick);
    }

    static T PutInMiddle<T>(T view, Vector2 place) where T : Component =>
        view.At(place.X - view.Object.Width / 2, place.Y - view.Object.Height / 2);

    SceneObject Anchor(Vector2 place) => Anchor(place.X, place.Y);

    /// <summary>Converts a position on the page, counted from the upper left corner, into one relative to the centre.</summary>
    static Vector2 OnPage(Vector2 place) => new(place.X - PageWidth / 2, PageHeight / 2 - place.Y);
}
