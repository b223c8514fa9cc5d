/*
 * Builds the window of a lost battle and fills in what depends on the game. BuildWindow leaves the
 * labels and the goal box empty and keeps them in fields. ShowReason makes sure that the window is
 * built before it writes the texts and calls ShowGoals.
 */
namespace Tavrik;

partial class LoseWindowComponent
{
    Image _pet = null!;
    Label _title = null!, _reasonText = null!;
    SceneObject _goals = null!;

    protected override SceneObject BuildWindow()
    {
        var back = Button(ClientText.ButtonText_Back, () => Answer(GetUnanswered), width: 250, height: 80)
            .Id("Lose_Back", "NormalButton");
        // Escape gives the same answer as the button: GetUnanswered, which returns home.
        EscapeButton = back;
        var glow = Image("Effects/Glow", 600, 600);
        glow.Color = Palette.Sky with { A = 0.35f };
        return Box(PageWidth, PageHeight, PageCover(0.5f), glow.Top(-20),
            _pet = Image("Pets/CatSad", 320, 416).Top(84),
            Panel(400, 240, Skin.Paper, _reasonText = Label("", 26, width: 360).Top(76), _goals = Box(0, 92).Top(122)).Top(418),
            Box(480, 152, Image("Effects/RibbonLose").Fill(), _title = Label("", 38).Outlined(5).Center(down: -2)).Top(334),
            back.Top(686));
    }

    void ShowGoals()
    {
        // The box outlives a single loss, so the signs of the previous one are removed first.
        _goals.DestroyChildren();
        _goals.With(GoalSigns.Make(Board, onlyMissing: true).Center());
        var pet = GamePlays.Setup.GetPets(PlayerSides.MySide).FirstOrDefault()?.Pet ?? "Pet_Cat";
        _pet.Key = CardPictures.OfPet(pet) + "Sad";
    }
}
