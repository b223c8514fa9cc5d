/*
 * Checks the pet, its next level and its cards before anything is paid, then charges gold and
 * rings, changes the pet and hands out the experience.
 */
namespace Tavrik.Server;

/// <summary>Raises a pet's level for cards, gold and rings. The player gains experience.</summary>
sealed class PetLevelUpCommand : PlayerCommand<PetLevelUp, PetLevelUpResult>
{
    protected override PetLevelUpResult Execute(Player player, PetLevelUp request)
    {
        var pet = player.GetPetItem(request.Key);
        Require(pet != null, TavrikStatusCode.PetNotFound);
        var next = pet.GetNextLevel();
        Require(next != null, TavrikStatusCode.FullLevel);
        Require(pet.CardNum >= next.CardNum, TavrikStatusCode.NotEnoughCard);

        player.Pay(CurrencyTypes.Gold, next.Gold, request.ConsumeDiamond, DiamondActionTypes.PetLevelUp);
        player.Pay(CurrencyTypes.Ring, next.Ring, request.ConsumeDiamond, DiamondActionTypes.PetLevelUp);
        // Only the cards that the next level costs are used up: with 12 cards and a cost of 10,
        // the pet keeps 2 towards the level after it.
        pet.CardNum -= next.CardNum;
        pet.Level++;
        player.UpdatePetItem(pet.Pet);
        player.Give(new() { Experience = next.Experience });
        player.Stats.PetLevelUpTimes++;
        player.Count(new PetLevelledUp(pet));
        player.HandleDailyTaskEvent(new DTCondition_LevelUpCard().EventKey);
        return new() { Key = pet.Pet, ExperienceAdd = next.Experience };
    }
}
