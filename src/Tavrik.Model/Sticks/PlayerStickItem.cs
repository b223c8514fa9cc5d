namespace Tavrik.Model;

/// <summary>A stick that a player owns.</summary>
[Record]
public partial class PlayerStickItem
{
    [Key<StickInfo>] public string Stick;
    public int Level;
    public int CardNum;
}
