namespace Halvex.Extensions.Engine;

/// <summary>A drawing and its languages, separated by white space.</summary>
public sealed record LocalizedImageItem(string Codes, string Sprite);

/// <summary>Shows the drawing for the player's language on the object's image. If there is none, the image doesn't change.</summary>
public sealed class LocalizedImage : Component
{
    public LocalizedImageItem[] Sprites { get; set; } = [];

    public void UpdateSprite()
    {
        if (LocalizedSprites.Find(Sprites) is { } key && Object.Get<Image>() is { } image) image.Key = key;
    }

    protected override void OnStart() => UpdateSprite();
}

/// <summary>Shows the drawing for the player's language on the object's sprite. If there is none, the sprite doesn't change.</summary>
public sealed class LocalizedSpriteRenderer : Component
{
    public LocalizedImageItem[] Sprites { get; set; } = [];

    public void UpdateSprite()
    {
        if (LocalizedSprites.Find(Sprites) is { } key && Object.Get<Sprite>() is { } sprite) sprite.Key = key;
    }

    protected override void OnStart() => UpdateSprite();
}

/// <summary>Shows a picture in some languages and a text in all others.</summary>
public sealed class LocalizedImageTextSwitch : Component
{
    public string ImageLanguageCodes { get; set; } = "";
    public Image? Image { get; set; }
    public Label? Text { get; set; }

    protected override void OnStart()
    {
        var showsImage = LocalizationManager.IsIn(ImageLanguageCodes);
        Image?.Active = showsImage;
        Text?.Active = !showsImage;
    }
}

static class LocalizedSprites
{
    /// <summary>
    /// Returns the drawing for the player's language, or null if there is none. If there are several, the last one is used.
    /// </summary>
    public static string? Find(LocalizedImageItem[] items) =>
        Array.FindLast(items, item => item.Sprite != "" && LocalizationManager.IsIn(item.Codes))?.Sprite;
}
