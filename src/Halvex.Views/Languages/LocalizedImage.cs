namespace Halvex.Extensions.Engine;

/// <summary>A drawing and the languages that it is for, separated by white space.</summary>
public sealed record LocalizedImageItem(string Codes, string Sprite);

/// <summary>Shows the drawing of the player's language on the picture of its object; without one, the picture stays.</summary>
public sealed class LocalizedImage : Component
{
    public LocalizedImageItem[] Sprites { get; set; } = [];

    public void UpdateSprite()
    {
        if (LocalizedSprites.Find(Sprites) is { } key && Object.Get<Image>() is { } image) image.Key = key;
    }

    protected override void OnStart() => UpdateSprite();
}

/// <summary>The same for a drawing on the board.</summary>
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
        if (Image != null) Image.Active = showsImage;
        if (Text != null) Text.Active = !showsImage;
    }
}

static class LocalizedSprites
{
    /// <summary>The last one counts when several name the language.</summary>
    public static string? Find(LocalizedImageItem[] items) =>
        Array.FindLast(items, item => item.Sprite != "" && LocalizationManager.IsIn(item.Codes))?.Sprite;
}
