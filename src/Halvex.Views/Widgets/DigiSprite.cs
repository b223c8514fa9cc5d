/// <summary>Shows a number with drawn digits on the board, to the left of the object's position.</summary>
public sealed class DigiSprite : Component
{
    readonly List<Sprite> _digits = [];
    Sprite? _comboImage;
    int _lastValue = -1;

    public DigitFont Font { get; set; } = DigitFont.Combo;

    /// <summary>The key of the drawing that <see cref="ShowImage"/> shows beside the number.</summary>
    public string? Font_Combo { get; set; }

    /// <summary>Creates the sprite for another digit.</summary>
    public Func<Sprite> DigiFontImage { get; set; } = () => new SceneObject().Add<Sprite>();

    /// <summary>The digits from left to right.</summary>
    public IReadOnlyList<Sprite> AllDigi => _digits;

    /// <summary>Shows a number. Negative numbers are ignored.</summary>
    public void UpdateDigi(int value)
    {
        if (value < 0 || value == _lastValue) return;
        _lastValue = value;
        var text = value.ToString();
        while (_digits.Count < text.Length) _digits.Add(MakeSprite($"DigiFontImage{_digits.Count}"));
        while (_digits.Count > text.Length)
        {
            _digits[^1].Object.Destroy();
            _digits.RemoveAt(_digits.Count - 1);
        }
        for (var i = 0; i < text.Length; i++)
        {
            _digits[i].Picture = Font[text[i]];
            SetDigiInfo(i, -((text.Length - i) * 0.5f + 1));
        }
    }

    public void ShowImage()
    {
        if (_comboImage.Exists()) return;
        _comboImage = MakeSprite("FontComboImage");
        _comboImage.Key = Font_Combo;
    }

    /// <summary>Removes all children of the object, including those that other code has added.</summary>
    public void ClearArtFont()
    {
        Object.DestroyChildren();
        _digits.Clear();
        _comboImage = null;
        _lastValue = -1;
    }

    public void SetDigiInfo(int i, float x)
    {
        _digits[i].Color = Color.White;
        _digits[i].Object.Position = new(x, 0, 0);
    }

    Sprite MakeSprite(string name)
    {
        var sprite = DigiFontImage();
        sprite.Object.Name = name;
        sprite.Object.Parent = Object;
        sprite.Object.Position = default;
        return sprite;
    }
}
