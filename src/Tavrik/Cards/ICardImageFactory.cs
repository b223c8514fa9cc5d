namespace Tavrik;

/// <summary>
/// Makes the pictures of what players own and win. Each is as large as its drawing; whoever asks for it gives it a size and a place. What
/// has no drawing shows a placeholder.
/// </summary>
public interface ICardImageFactory
{
    CardImageComponent CreateCurrencyCard(string currency);
    CardImageComponent CreateSkill(SkillIcons skill);
    CardImageComponent CreatePetCard(string pet);
    CardImageComponent CreateLevelCard(string level);

    /// <param name="hotpot">As <see cref="Helpers.CardHelper.GetHotpotRes"/> names it.</param>
    CardImageComponent CreateHotpotCard(string hotpot);
    CardImageComponent CreateInventoryCard(string item);
    CardImageComponent CreateFoodCard(PetFoodType food);
    CardImageComponent CreateGameSystem(GameSystemEnum system);
    CardImageComponent CreatePiece(string piece);
    CardImageComponent CreateProfession(CardProfession profession);

    /// <param name="icon">One of the drawings in "Icons".</param>
    CardImageComponent CreateCustom(string icon);
}
