/*
 * Fills the food picture and the card grid that BuildWindow has made from each request, and then
 * pops the window up.
 */
namespace Tavrik;

/// <summary>Shows the pets whose cards a chest can contain.</summary>
public sealed class SiteChestPreviewDialog() : PopUpWindow<SiteChestPreviewDialogVo>(WindowLayers.Normal)
{
    Image _food = null!;
    SceneObject _cards = null!;

    protected override void Open(SiteChestPreviewDialogVo vo)
    {
        _food.Key = CardPictures.OfFood(vo.FoodType);
        _cards.DestroyChildren();
        foreach (var pet in vo.Pets ?? [])
        {
            // A key without pet data is skipped, so it leaves no gap in the grid.
            if (DataStorage.GetObject<PetInfo>(pet) == null) continue;
            var card = Produce<Gui_CardItemBehavior>()!;
            card.UseState = CardUseState.Show;
            // A pet that the player doesn't have is shown through a temporary item at level 1 with
            // one card.
            card.PerformDisplay(DataCache.GetPetItem(pet) ?? new() { Pet = pet, IsNew = true, Level = 1, CardNum = 1 });
            _cards.With(card);
        }
        PopUp(forceClearOthers: true);
    }

    protected override SceneObject BuildWindow() =>
        Window(new() { Title = ClientText.Lebel_ChestCardPreview, Closes = true }, _food = Image(null, 70, 70), _cards = Grid(4, 10));
}
