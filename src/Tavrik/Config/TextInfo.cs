/*
 * Stores a text under a key, with a description and a preview beside it.
 */
namespace Tavrik.Data;

public partial class TextInfo
{
    public string Key { get; set; } = "";
    public string Text { get; set; } = "";
    public string Description { get; set; } = "";
    public string Preview { get; set; } = "";
}
