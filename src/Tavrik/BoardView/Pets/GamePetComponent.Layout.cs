/*
 * Builds the card's parts and their nesting: the rays of a cast lie outside Group, while the
 * light, the card and its press area are inside and rise with it. PetImage stays empty until
 * ShowPet puts the card there, after DressForSide has picked the side's pictures.
 */
using static Stage.Widgets;

namespace Tavrik.Game;

partial class GamePetComponent
{
    const float Width = 100, Height = 130;

    Image _cast = null!, _glow = null!, _flash = null!, _ring = null!;
    SceneObject _light = null!;
    TooltipTrigger _nextTip = null!;

    /// <summary>The part that rises while the player looks at the card.</summary>
    public SceneObject Group { get; private set; } = null!;

    /// <summary>The parent of the card itself.</summary>
    public SceneObject PetImage { get; private set; } = null!;
    public Control PetButton { get; private set; } = null!;

    /// <summary>
    /// All parts are built even without a window, because MoveOut and SetColorDisabled use some of
    /// them without checking for one.
    /// </summary>
    protected override void Build()
    {
        PetButton = PressArea(Click);
        _nextTip = PetButton.Object.Add(new TooltipTrigger { Text = ClientText.Tips_NextPet });
        Object.Size = new(Width, Height);
        Object.With(
            _cast = Image("Effects/Cast", 170, 170).Center(down: 6).Hidden(),
            Group = Box(Width, Height,
                _light = Box(Width, Height,
                    _flash = Image("Ui/CardGlow").At(-20, -4).Hidden(),
                    _glow = Image("Ui/CardGlow").At(-20, -4),
                    _ring = Image("Ui/CardReady").At(-6, 10)).At(0, 0).Hidden(),
                PetImage = Box(Width, Height).At(0, 0),
                PetButton).At(0, 0));
    }

    void DressForSide()
    {
        // Build has already set the pictures for the player's own side.
        if (IsMine) return;
        _cast.Key = "Effects/CastFoe";
        _flash.Key = _glow.Key = "Ui/CardGlowFoe";
        _ring.Key = "Ui/CardReadyFoe";
    }
}
