namespace Tavrik;

/// <summary>
/// Creates pictures of everything that players can own or win. A picture has the size of its drawing, and the caller
/// has to scale and place it. If there is no drawing, it shows a placeholder.
/// </summary>
public interface ICardImageFactory
{
    CardImageComponent CreateCurrencyCard(string currency);
    CardImageComponent CreateSkill(SkillIcons skill);
    CardImageComponent CreatePetCard(string pet);
    CardImageComponent CreateLevelCard(string level);

    /// <param name="hotpot">A key from <see cref="Helpers.CardHelper.GetHotpotRes"/>.</param>
    CardImageComponent CreateHotpotCard(string hotpot);
    CardImageComponent CreateInventoryCard(string item);
    CardImageComponent CreateFoodCard(PetFoodType food);
    CardImageComponent CreateGameSystem(GameSystemEnum system);
    CardImageComponent CreatePiece(string piece);
    CardImageComponent CreateProfession(CardProfession profession);

    /// <param name="icon">The name of a drawing in the folder "Icons".</param>
    CardImageComponent CreateCustom(string icon);
}
