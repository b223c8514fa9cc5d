namespace Tavrik.Data;

/// <summary>A text of the configuration, such as the name of a computer opponent.</summary>
public sealed class TextInfo : ConfigRecord
{
    public string Key = "";
    public string Text = "";
    public string Description = "";
    public string Preview = "";
}
