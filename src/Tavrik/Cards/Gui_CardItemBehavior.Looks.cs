/*
 * Changes single parts of a card without a full redraw. Wishes such as gray or a replaced food are
 * stored in fields, because UpdateDisplay reads them again on each redraw. ShowEnergyGroup and
 * ApplyGray combine those fields with the card's state and decide what is really seen.
 */
namespace Tavrik;

// Methods with which the board and the screens change the card.
partial class Gui_CardItemBehavior
{
    public void UpdateSkillEnergy(int energy)
    {
        _energyText.Text = energy < 1 ? "" : $"{energy}";
        ShowEnergyGroup();
    }

    public void DisableSkillEnergy()
    {
        _energyText.Text = "?";
        ShowEnergyGroup();
    }

    public void UpdateEnergyProgress(int energy, int max)
    {
        // A max below 1 counts as full, which also avoids a division by zero. The cast keeps the
        // fraction: 3 of 4 gives 0.75, not 0.
        var rate = max < 1 ? 1 : (float)energy / max;
        _energyCount.Text = $"{energy}/{max}";
        _energyFill.Amount = rate;
        _energyFill.Key = rate >= 1 ? "Ui/EnergyFillFull" : "Ui/EnergyFill";
    }

    public void SetCanCast(bool canCast) => _energyCount.Color = canCast ? _canCast : Color.White;

    public void SetEnergyGroupVisible(bool visible)
    {
        _energyVisible = visible;
        ShowEnergyGroup();
    }

    public void SetLevelVisible(bool visible) => _level.Active = visible && !CardBackMode;

    public void SetIconScale(float scale) => _energyGroup.Scale = _level.Scale = new(scale);

    public void SetGray(bool gray)
    {
        _gray = gray;
        ApplyGray();
    }

    public void SetCardBackMode(bool isBack)
    {
        if (CardBackMode == isBack) return;
        // Has to be set before the redraw, because UpdateDisplay reads it to choose the picture
        // and hide the signs.
        CardBackMode = isBack;
        PerformDisplay(DisplayedData);
    }

    public void SetCasting(bool casting)
    {
        _casting = casting;
        // On the back only the flag is stored, since a new key would reveal the pet.
        if (CardItem != null && !CardBackMode)
            CardItem.Card.Key = CardPictures.OfPet(DisplayedData?.Pet) + (casting ? "Casting" : "");
        ApplyGray();
    }

    public void OverrideFoodType(PetFoodType food)
    {
        _overridePetFoodType = food;
        _food.Key = CardPictures.OfFood(food);
    }

    public void CancelOverrideFoodType()
    {
        _overridePetFoodType = null;
        // Redraws use the favourite again only because the field is cleared too. Without a pet,
        // the energy ball is shown.
        _food.Key = CardPictures.OfFood(DisplayedData?.GetPetObject()?.FavorateFood ?? PetFoodType.EnergyBall);
    }

    public void EnergyFillEffect(float scaleDown, float scaleUp, float duration)
    {
        _energyGroup.StopMotions();
        _energyGroup.Scale = new(scaleDown);
        _energyGroup.ScaleTo(scaleUp, duration).Loop(2, Repeat.BackAndForth);
        Get<IEffectActorManager>()?.StartBatch(_energyGroup, EffectActorKeys.EnergyHighLight, default, 1, false);
    }

    public void SetCardScaleDownUpEffect()
    {
        if (CardItem is not { } picture) return;
        picture.StopMotions();
        // Starts from full size, so that a quick second press doesn't begin with a half-shrunk
        // picture.
        picture.Object.Scale = Vector2.One;
        picture.ScaleTo(0.8f, 0.1f).Loop(2, Repeat.BackAndForth);
    }

    void ShowEnergyGroup() =>
        _energyGroup.Active = _energyVisible && !CardBackMode && UseState is not (CardUseState.Unopen or CardUseState.GamePreview);

    void ApplyGray()
    {
        // _gray itself is kept, so the card turns gray again when casting ends.
        var gray = _gray && !CardBackMode && !_casting;
        _frame.Grey = gray ? 1 : 0;
        CardItem?.SetGray(gray);
    }
}
