namespace Tavrik.Model;

/// <summary>A text that players read.</summary>
[Record("42fcebb5-dd48-4e4c-ab8c-6553728e650f")]
public partial class ClientTextInfo
{
    public string Text;
    public string Description;
    public string Brief;
    public float FontSizeRate;
    public bool NeedTraslate;
}
