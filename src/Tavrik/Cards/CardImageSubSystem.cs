/*
 * Turns record keys and enumeration values into card pictures. CardPictures supplies the drawing's
 * key, and the private Create hands it to CardImageComponent.Create, which also gives the object
 * the size of that drawing. OnStart provides the module as ICardImageFactory, the interface
 * through which RewardVoHelper asks for pictures.
 */
namespace Tavrik.SubSystems;

/// <summary>Creates the pictures of cards for all screens.</summary>
public sealed class CardImageSubSystem : VuzModule, ICardImageFactory
{
    protected override void OnStart() => Provide<ICardImageFactory>(this);

    public CardImageComponent CreateCurrencyCard(string currency) => Create(CardPictures.OfCurrency(currency));
    public CardImageComponent CreateSkill(SkillIcons skill) => Create(CardPictures.OfSkill(skill));
    public CardImageComponent CreatePetCard(string pet) => Create(CardPictures.OfPet(pet));
    public CardImageComponent CreateLevelCard(string level) => Create(CardPictures.OfLevel(level));
    public CardImageComponent CreateHotpotCard(string hotpot) => Create(CardPictures.OfHotpot(hotpot));
    public CardImageComponent CreateInventoryCard(string item) => Create(CardPictures.OfItem(item));
    public CardImageComponent CreateFoodCard(PetFoodType food) => Create(CardPictures.OfFood(food));
    public CardImageComponent CreateGameSystem(GameSystemEnum system) => Create(CardPictures.OfSystem(system));
    public CardImageComponent CreateProfession(CardProfession profession) => Create(CardPictures.OfProfession(profession));
    public CardImageComponent CreateCustom(string icon) => Create("Icons/" + icon);

    /// <summary>
    /// LoadPieceCard changes nothing for an unknown piece, so "Foods/Any" stays visible as the
    /// fallback. The object keeps the size of that first drawing even when the piece's sprite
    /// replaces it.
    /// </summary>
    public CardImageComponent CreatePiece(string piece)
    {
        var image = Create("Foods/Any");
        image.LoadPieceCard(piece);
        return image;
    }

    static CardImageComponent Create(string picture) => CardImageComponent.Create(picture);
}
