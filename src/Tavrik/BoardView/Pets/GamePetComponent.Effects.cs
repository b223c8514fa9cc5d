using static Stage.Widgets;

namespace Tavrik.Game;

// Short effects that draw attention to the card.
partial class GamePetComponent
{
    const float FoodScale = 1.25f, TipWidth = 220, PageMargin = 8;

    SceneObject? _tips;

    public void ScaleUpDownEffect()
    {
        if (!Theatre.IsWatched) return;
        PetImage.StopMotions(Channel.Size);
        PetImage.Scale = Vector2.One;
        PetImage.ScaleTo(1.2f, 0.15f).Loop(2, Repeat.BackAndForth);
    }

    public void EnergyFillEffect()
    {
        if (!Theatre.IsWatched) return;
        _card?.EnergyFillEffect(FoodScale, FoodScale * 1.5f, 0.15f);
        Rexes.PlaySound.Invoke(Sounds.Game_SkillEnergy);
    }

    /// <summary>Sparks in the colour of the pet's rarity.</summary>
    public void StartFlashEffect() => Get<IEffectActorManager>()?.StartBatch(Object, PetMain.Info?.Rare switch
    {
        RareValue.Rare => EffectActorKeys.CardReadyBlue,
        RareValue.Epic => EffectActorKeys.CardReadyPink,
        RareValue.Legend => EffectActorKeys.CardReadyYellow,
        _ => EffectActorKeys.CardReadyGreen,
    }, default, Camera.UnitsPerCell, false);

    /// <summary>Hops: the player waits, and this card could help.</summary>
    public void ShowUseHint(float delay)
    {
        if (!Theatre.IsWatched) return;
        foreach (var part in (ReadOnlySpan<SceneObject>)[PetImage, _light])
        {
            part.StopMotions(Channel.Place);
            part.Y = 0;
            part.MoveY(15, 0.18f).Loop(4, Repeat.BackAndForth).Delay(delay);
        }
    }

    /// <summary>Says something in a bubble beside the card.</summary>
    public void ShowTips(string message, float duration)
    {
        HideTips();
        if (!Theatre.IsWatched) return;
        var text = Label(message, 22, Palette.Ink, TipWidth - 28);
        var height = text.Object.Height + 26;
        _tips = Box(TipWidth, height, Image("Ui/Tooltip").Fill(), text.Center());
        Object.With(_tips);
        // The outer cards stand close to the page's edge.
        var reach = (PageWidth - TipWidth) / 2 - PageMargin;
        _tips.Position = new(Math.Clamp(Object.X, -reach, reach) - Object.X, (Height + height) / 2 * (IsMine ? 1 : -1), 0);
        _tips.After(duration, HideTips);
    }

    public void HideTips()
    {
        _tips?.Destroy();
        _tips = null;
    }
}
