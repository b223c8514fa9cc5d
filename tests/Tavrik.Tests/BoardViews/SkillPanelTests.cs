/*
 * Drives the skill panel through clicks on the theatre and compares the view with the model. The
 * constructor gives the player a rabbit with full energy and a cat without, which the tests reach
 * as Ready and Hungry, and gives the defender a pig. Touch and TapTheBoard also step the theatre,
 * so their effects can be checked right after the call. What a tap on the board does depends on
 * the panel: it casts, closes the panel, or skewers food if no panel is open.
 */
using Stage;
using Stage.Hosting;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.BoardViews;

/// <summary>
/// Tests skills that the player casts by hand. A touch on a card shows the targets of its skill, and the player can
/// cast it or not.
/// </summary>
public sealed class SkillPanelTests : IDisposable
{
    public SkillPanelTests()
    {
        _ = new TextBoard("T C P S T C P S");
        Theatre.IsWatched = true;
        // With automatic casts, the full rabbit would be cast before a test could touch it.
        Board.Config.AutoCastMySkill = false;
        Add(Board.MyPetList, "Pet_Rabbit");
        Add(Board.MyPetList, "Pet_Cat");
        Add(Board.DefenderPetList, "Pet_Pig");
        // Ready and Hungry go by index, so the rabbit has to be added first. Only its energy is
        // filled.
        Ready.MaximunEnergy();
        Theatre.Step(2);
    }

    static Theatre Theatre => TextBoard.Game.Theatre;
    static QuorlBoard Board => TextBoard.Model;
    static BoardComponent View => TextBoard.Game.View;
    /// <summary>
    /// The panel is inactive while it is closed, so the search has to include inactive ones.
    /// </summary>
    static SkillTipsComponent Panel => Theatre.FindAll<SkillTipsComponent>(alsoInactive: true)[0];
    static QuorlPet Ready => Board.MyPetList.InBoardPets[0];
    static QuorlPet Hungry => Board.MyPetList.InBoardPets[1];
    static int Aimed => Board.LayerMain.FindPieces(static piece => piece.IsSkillAimed).Count();

    [Fact]
    public void ATapOnTheBoardCasts()
    {
        Touch(Ready);
        // The number is kept now because the cast removes the aimed pieces. If 3 are aimed, 5 of
        // the 8 have to remain.
        var aimed = Aimed;
        Assert.InRange(aimed, 1, 8);
        Assert.Equal((true, true), (View.IsSkillPanelOpened, Ready.PetView.IsPressing));
        TapTheBoard();
        Assert.Equal((false, true), (View.IsSkillPanelOpened, Board.MyPetList.IsSkillCasting));
        TextBoard.RunUntil(static () => Board.CanUserMove());
        // An empty skewer proves that the tap was used for the cast and didn't also pierce a food.
        Assert.Equal((GamePetState.SkillCasted, 8 - aimed, 0),
            (Ready.State, Board.LayerMain.FindPieces().Count(), Board.StickMain.PieceCount));
    }

    [Theory]
    [InlineData("card")]
    [InlineData("close")]
    [InlineData("other card")]
    public void ACardCanBePutBack(string by)
    {
        Touch(Ready);
        if (by == "card") Touch(Ready);
        else if (by == "close")
            Theatre.ClickOn(Panel.Object.FindAll<Button>().Single(static button => button != Panel.CastButton));
        else Touch(Hungry);
        // Another card keeps the panel open, but that pet is hungry, so nothing is aimed at any
        // more.
        Assert.Equal((by == "other card", false, 0), (View.IsSkillPanelOpened, Ready.PetView.IsPressing, Aimed));
        Assert.Equal((GamePetState.InBoard, true), (Ready.State, Ready.IsEnergyFullyMax));
    }

    [Fact]
    public void AHungryPetOnlyTellsWhatItCouldDo()
    {
        Touch(Hungry);
        Assert.Equal((true, false, 0), (Panel.CastButton.Active, Panel.CastButton.Interactable, Aimed));
        Assert.NotEqual("", Panel.IntroTxt.Text);
        // The panel doesn't cover the reason.
        Theatre.Run(1);
        Assert.True(View.Indicator.SmallNotice.Active);
        // An intersection without height means that the notice and the intro text don't overlap.
        Assert.Equal(0, View.Indicator.SmallNotice.GetBounds().Intersect(Panel.IntroTxt.Object.GetBounds()).Height);
        TapTheBoard();
        Assert.Equal((false, false, 0), (View.IsSkillPanelOpened, Board.MyPetList.IsSkillCasting, Board.StickMain.PieceCount));
    }

    /// <summary>
    /// Most skills need the skewered foods on the board. They return there even if the pet is hungry, unless its skill uses the skewer.
    /// </summary>
    [Theory]
    [InlineData(0, "0/7")]
    [InlineData(1, "0/7")]
    [InlineData(2, "1/7")]
    public void ATouchOnAPetClearsTheSkewer(int index, string skewered)
    {
        // The dragon gets index 2. Its skill uses the skewer, so it is the only one of the three
        // that leaves the food there.
        Add(Board.MyPetList, "Pet_Dragon");
        TapTheBoard();
        Theatre.Step(60);
        Assert.Equal("1/7", View.Indicator.StickNumTextDisplay.Text);
        Touch(Board.MyPetList.InBoardPets[index]);
        Assert.Equal((true, skewered), (View.IsSkillPanelOpened, View.Indicator.StickNumTextDisplay.Text));
        // The label and the model have to agree, so a food that returns only in one of them is
        // noticed.
        Assert.Equal(skewered, $"{Board.StickMain.PieceCount}/7");
    }

    /// <summary>The frog feeds the others. If they are full, it can still be cast, but only on purpose.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ACastThatWouldDoNothingIsAnnounced(bool isEverybodyFull)
    {
        Add(Board.MyPetList, "Pet_Frog");
        var frog = Board.MyPetList.InBoardPets[2];
        frog.MaximunEnergy();
        Board.LayerMain.CreatePiece(0, 0, "Piece_Fish");
        // The rabbit is full already and the frog was filled above, so the cat alone decides
        // whether there is somebody to feed.
        if (isEverybodyFull) Hungry.MaximunEnergy();
        Touch(frog);
        Assert.Equal((true, isEverybodyFull ? ClientText.SkillButtonText_UseAnyway : ClientText.SkillButtonText_Use),
            (Panel.CastButton.Interactable, Panel.CastButton.Text));
    }

    [Fact]
    public void ALessonCanForbidSkills()
    {
        Board.Config.SkillDisabled = true;
        Touch(Ready);
        // Calling the handler directly shows that the ban holds even without an open panel.
        Panel.OnHandleUse();
        Assert.Equal((false, false, true), (View.IsSkillPanelOpened, Board.MyPetList.IsSkillCasting, Ready.IsEnergyFullyMax));

        // Automatic casts obey the ban, too. The rabbit keeps its energy and is cast once the ban
        // is lifted.
        Board.Config.AutoCastMySkill = true;
        Theatre.Step(5);
        Assert.False(Board.MyPetList.IsSkillCasting);
        Board.Config.SkillDisabled = false;
        Theatre.Step(5);
        Assert.True(Board.MyPetList.IsSkillCasting);
    }

    [Fact]
    public void TheDefendersPetsAreOnlyLookedAt()
    {
        Touch(Board.DefenderPetList.InBoardPets[0]);
        Assert.Equal((true, true, false), (View.IsSkillPanelOpened, Panel.CastButton.Active, Panel.CastButton.Interactable));
        // A tap beside the panel closes it and does nothing else.
        Theatre.ClickOn(View.Stick.Shape);
        Theatre.Step(5);
        Assert.Equal((false, 0), (View.IsSkillPanelOpened, Board.StickMain.PieceCount));
        Assert.False(Board.DefenderPetList.InBoardPets[0].PetView.IsPressing);
    }

    public void Dispose() => Theatre.IsWatched = false;

    static void Add(QuorlPetList pets, string pet) => pets.AddGamePet(new() { Pet = pet, Level = 1 }, false);

    static void Touch(QuorlPet pet)
    {
        Theatre.ClickOn(pet.PetView.PetButton);
        // The steps give the panel time to open or close before anything is checked.
        Theatre.Step(30);
    }

    static void TapTheBoard()
    {
        var cell = View.GetPiecePositionCenter(2, 0, true);
        Theatre.ClickAt(new(cell.X, cell.Y));
        Theatre.Step(5);
    }
}
