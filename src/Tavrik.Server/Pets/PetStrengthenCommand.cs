/*
 * Raises a pet's strengthening by one in exchange for rings, provided that the system is open, the
 * pet can still be strengthened and no cooldown is running.
 */
namespace Tavrik.Server;

/// <summary>Strengthens a pet for its next battles. A cooldown follows.</summary>
sealed class PetStrengthenCommand : PlayerCommand<PetStrengthen, PetStrengthenResult>
{
    protected override PetStrengthenResult Execute(Player player, PetStrengthen request)
    {
        Require(player.IsGameSystemOpened(GameSystemEnum.PetStrengthen), TavrikStatusCode.SystemNotOpen);
        var pet = player.GetPetItem(request.Key);
        Require(pet != null, TavrikStatusCode.PetNotFound);
        Require(pet.CanStrengthen(), TavrikStatusCode.MaxPetStrengthen);
        Require(!pet.IsInCD(), TavrikStatusCode.IsInCD);

        player.Pay(CurrencyTypes.Ring, pet.GetStrengthenRing(), request.ConsumeDiamond, DiamondActionTypes.PetStrengthen);
        // The price has been read before this, while the count was still the old one.
        // Player.ReduceStrengthening later takes one off again for a battle.
        pet.Strengthen++;
        pet.UpdateCoolDownTimeStamp();
        player.UpdatePetItem(pet.Pet);
        player.Stats.PetStrengthenTimes++;
        return new() { Key = pet.Pet };
    }
}
