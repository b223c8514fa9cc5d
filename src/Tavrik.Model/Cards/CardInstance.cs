namespace Tavrik.Model;

/// <summary>A number of cards of one pet, as a reward gives them.</summary>
[Record]
public partial class CardInstance
{
    [Key<PetInfo>] public string PetCard;
    public int Count;
    public int Strengthen;
}
