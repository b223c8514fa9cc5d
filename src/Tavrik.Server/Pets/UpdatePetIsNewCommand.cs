namespace Tavrik.Server;

/// <summary>Changes whether a pet is marked as new, usually because the player has looked at it.</summary>
sealed class UpdatePetIsNewCommand : PlayerCommand<UpdatePetIsNew>
{
    protected override void Change(Player player, UpdatePetIsNew request)
    {
        Require(player.GetPetItem(request.Key) != null, TavrikStatusCode.PetNotFound);
        player.UpdatePetItemIsNew(request.Key, request.IsNew);
    }
}
