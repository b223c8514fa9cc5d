/// <summary>The drawings of digits and signs. Their keys have a common prefix, such as "Digits/White_".</summary>
public sealed record DigitFont(string Prefix)
{
    public static readonly DigitFont White = new("Digits/White_");
    public static readonly DigitFont Combo = new("Digits/Combo_");

    /// <summary>The drawing of a character. If it is null, the place stays empty.</summary>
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
