/*
 * Lays out one PetTrait as a picture, its texts and, if it grows, a gain with a moving arrow. Show
 * adds children without removing earlier ones, so each trait needs a new component.
 */
namespace Tavrik;

/// <summary>A row with a trait of a pet and the gain from the pet's next level.</summary>
public sealed class AdditionBoxComponent : Component
{
    const float Width = 426, TextWidth = 286, GainWidth = 46, Gap = 10;

    public void Show(PetTrait trait)
    {
        // Without a gain, the text takes over its room: 286 + 10 + 46 = 342. Both kinds of row are
        // therefore equally wide.
        var textWidth = trait.IsGrowing ? TextWidth : TextWidth + Gap + GainWidth;
        var description = Label(trait.Description, 22, Palette.Ink, textWidth, align: Align.Left);
        var text = Column(2, description);
        text.Get<Flow>()!.Across = 0;
        if (trait.Preview != null) text.With(Label(trait.Preview, 22, Palette.Leaf, textWidth, align: Align.Left));
        var row = Row(Gap, Image($"Skills/{trait.Icon}", 52, 52), Box(textWidth, 0, text));
        if (trait.IsGrowing)
        {
            var arrow = Image("Icons/LevelUp", 28, 28);
            arrow.MoveBy(0, 4, 0.3f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
            row.With(Box(GainWidth, 0, Column(0, Label(trait.Gain ?? "", 24, Palette.Leaf).Outlined(2), arrow).Center()));
        }
        Object.Add<Image>().Key = trait.IsGrowing ? "Ui/RowGain" : "Ui/Row";
        // The height of the wrapped text is read next and is only known after arranging. A text 60
        // high gives a row of 78, one of 40 the minimum of 66.
        Theatre.Current.Arrange();
        Object.Size = new(Width, MathF.Max(66, text.Height + 18));
        Object.With(row.Center());
        text.Center();
        Object.Alpha = trait.HasNoEffect ? 0.45f : 1;
    }
}
