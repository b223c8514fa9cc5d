namespace Tavrik;

/// <summary>The three stars of a level. Those that the player has won are lit.</summary>
public sealed class LevelStars : Component
{
    const float StarSize = 27, Dip = 4;

    readonly Image[] _stars = new Image[3];

    public void Show(int stars)
    {
        for (var i = 0; i < _stars.Length; i++) _stars[i].Key = i < stars ? "Icons/Star" : "Icons/StarOff";
    }

    protected override void Build()
    {
        Object.Size = new(StarSize * _stars.Length, StarSize + Dip);
        for (var i = 0; i < _stars.Length; i++)
            Object.With(_stars[i] = Image("Icons/StarOff", StarSize, StarSize).At(i * StarSize, i == 1 ? Dip : 0));
    }
}
