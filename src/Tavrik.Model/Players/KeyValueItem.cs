namespace Tavrik.Model;

/// <summary>A value that scripts store with the player's data.</summary>
[Record("f22eb82e-2790-47a6-a8e0-999a55932798")]
public partial class KeyValueItem
{
    public string Key;
    public string Value;
}
