namespace Tavrik.Game;

/// <summary>Shows one of several drawings as its object's picture, a random one by default.</summary>
public sealed class RandomSprite(params string[] sprites) : Component
{
    public int CurrentSprite { get; private set; } = -1;

    /// <summary>
    /// Shows the drawing with this index. A negative index selects a random drawing, and an index that is too large the last one.
    /// </summary>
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
