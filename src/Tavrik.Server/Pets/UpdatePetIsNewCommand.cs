namespace Tavrik.Server;

/// <summary>The player has looked at a new pet.</summary>
sealed class UpdatePetIsNewCommand : PlayerCommand<UpdatePetIsNew>
{
    protected override void Change(Player player, UpdatePetIsNew request)
    {
        Require(player.GetPetItem(request.Key) != null, TavrikStatusCode.PetNotFound);
        player.UpdatePetItemIsNew(request.Key, request.IsNew);
    }
}
