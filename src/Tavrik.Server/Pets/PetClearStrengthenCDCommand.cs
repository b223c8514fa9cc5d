/*
 * Charges the diamond price that the pet works out from the shop settings and then clears its
 * cooldown, so that PetStrengthenCommand no longer refuses the pet with IsInCD.
 */
namespace Tavrik.Server;

/// <summary>Ends the cooldown after a strengthening in exchange for diamonds.</summary>
sealed class PetClearStrengthenCDCommand : PlayerCommand<PetClearStrengthenCD>
{
    protected override void Change(Player player, PetClearStrengthenCD request)
    {
        var pet = player.GetPetItem(request.Pet);
        Require(pet != null, TavrikStatusCode.PetNotFound);
        player.Pay(CurrencyTypes.Diamond, pet.GetClearCDDiamond(ShopConfig.Default!), reason: DiamondActionTypes.PetStrengthen);
        pet.ClearCoolDownTimeStamp();
        player.UpdatePetItem(pet.Pet);
    }
}
