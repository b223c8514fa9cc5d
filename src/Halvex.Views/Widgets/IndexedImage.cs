/// <summary>Shows one of several drawings on the object's image. If none has been chosen, it is a random one.</summary>
public sealed class IndexedImage : Component
{
    /// <summary>Keys of the drawings.</summary>
    public string[] Sprites { get; set; } = [];

    public int CurrentSprite { get; set; } = -1;

    public void UpdateIndex(int index)
    {
        CurrentSprite = index;
        UpdateSprite();
    }

    /// <summary>Shows the drawing with a name. Returns false if there is none.</summary>
    public bool UpdateName(string name)
    {
        var index = Array.FindIndex(Sprites, key => key == name || key.EndsWith("/" + name, StringComparison.Ordinal));
        if (index >= 0) UpdateIndex(index);
        return index >= 0;
    }

    public void UpdateSprite()
    {
        if (Sprites.Length == 0) return;
        CurrentSprite = CurrentSprite < 0 ? Theatre.Random.Next(Sprites.Length) : Math.Min(CurrentSprite, Sprites.Length - 1);
        if (Object.Get<Image>() is { } image) image.Key = Sprites[CurrentSprite];
    }

    protected override void OnStart() => UpdateSprite();
}
