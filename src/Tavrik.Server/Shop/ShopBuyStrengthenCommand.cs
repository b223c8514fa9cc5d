/*
 * Raises the strengthening of a pet by one step for gold, if the shop offers it and the player
 * owns it. All checks come before the payment, and both the pet and the offer are stored after
 * they change.
 */
namespace Tavrik.Server;

/// <summary>Strengthens a pet that the shop offers to strengthen. The cooldown that follows is the offer's, not the pet's.</summary>
sealed class ShopBuyStrengthenCommand : PlayerCommand<ShopBuyStrengthen, ShopBuyStrengthenResult>
{
    protected override ShopBuyStrengthenResult Execute(Player player, ShopBuyStrengthen request)
    {
        Require(player.IsGameSystemOpened(GameSystemEnum.ShopStrengthen), TavrikStatusCode.SystemNotOpen);
        Require(request.Count == 1, TavrikStatusCode.RequestIsInvalid);
        var index = Player.FindOffer(player.Data.ShopCardStrengthen, request.Card);
        var pet = player.GetPetItem(request.Card);
        // An offer alone isn't enough: the player must also own the pet, whose level sets the
        // price.
        Require(index >= 0 && pet != null, TavrikStatusCode.PetNotFound);
        Require(pet.CanStrengthen(), TavrikStatusCode.MaxPetStrengthen);
        var offer = player.Data.ShopCardStrengthen[index];
        Require(!offer.IsInCD(), TavrikStatusCode.ShopCardStrengthenInCD);
        var price = offer.GetStrengthenGold(ShopConfig.Default!, pet.Level);
        // Pay would throw an argument exception for a negative price, so the request is rejected
        // with a status code first.
        Require(price >= 0, TavrikStatusCode.RequestIsInvalid);

        player.Pay(CurrencyTypes.Gold, price, request.ConsumeDiamond, DiamondActionTypes.ShopCardStrengthen);
        pet.Strengthen++;
        player.UpdatePetItem(pet.Pet);
        offer.UpdateCoolDownTimeStamp(ShopConfig.Default!);
        player.UpdateShopCardStrengthen(index, offer);
        player.Stats.ShopBuyStrengthenTimes++;
        return new();
    }
}
