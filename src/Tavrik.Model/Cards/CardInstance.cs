namespace Tavrik.Model;

/// <summary>Several cards of one pet, as part of a reward.</summary>
[Record]
public partial class CardInstance
{
    [Key<PetInfo>] public string PetCard;
    public int Count;
    public int Strengthen;
}
