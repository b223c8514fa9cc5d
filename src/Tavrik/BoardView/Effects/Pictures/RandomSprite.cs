namespace Tavrik.Game;

/// <summary>Shows one of several drawings on its object's picture; any of them until one is chosen.</summary>
public sealed class RandomSprite(params string[] sprites) : Component
{
    public int CurrentSprite { get; private set; } = -1;

    /// <summary>Shows the drawing of a place in the list, the last one for a place beyond it; a negative index picks any.</summary>
    public void UpdateIndex(int index)
    {
        CurrentSprite = index;
        UpdateSprite();
    }

    public void UpdateSprite()
    {
        if (sprites.Length == 0) return;
        CurrentSprite = CurrentSprite < 0 ? Theatre.Random.Next(sprites.Length) : Math.Min(CurrentSprite, sprites.Length - 1);
        var picture = Theatre.Pictures.Get(sprites[CurrentSprite]);
        if (Object.Get<Sprite>() is { } sprite) sprite.Picture = picture;
        else if (Object.Get<Image>() is { } image) image.Picture = picture;
    }

    protected override void OnStart() => UpdateSprite();
}
