/// <summary>Drawings of digits and signs, found by the common beginning of their names: "Digits/White_".</summary>
public sealed record DigitFont(string Prefix)
{
    public static readonly DigitFont White = new("Digits/White_");
    public static readonly DigitFont Combo = new("Digits/Combo_");

    /// <summary>The drawing of a character; none leaves its place empty.</summary>
    public Picture? this[char character] => NameOf(character) is { } name ? Theatre.Current.Pictures.Find(Prefix + name) : null;

    static string? NameOf(char character) => character switch
    {
        >= '0' and <= '9' => character.ToString(),
        '+' => "Plus",
        '-' => "Minus",
        '/' => "Slash",
        ':' => "Colon",
        '.' => "Dot",
        ',' => "Comma",
        '(' => "BracketLeft",
        ')' => "BracketRight",
        '%' => "Percent",
        _ => null,
    };
}
