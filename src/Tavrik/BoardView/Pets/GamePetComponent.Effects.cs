using static Stage.Widgets;

namespace Tavrik.Game;

// Short effects that draw attention to the card.
partial class GamePetComponent
{
    const float FoodScale = 1.25f, TipWidth = 230, TipHeight = 84, PageMargin = 8;

    SceneObject? _tips;

    public void ScaleUpDownEffect()
    {
        if (!Theatre.IsWatched) return;
        PetImage.StopMotions(MotionKinds.Size);
        PetImage.Scale = Vector2.One;
        PetImage.ScaleTo(1.2f, 0.15f).Loop(2, Repeat.BackAndForth);
    }

    public void EnergyFillEffect()
    {
        if (!Theatre.IsWatched) return;
        _card?.EnergyFillEffect(FoodScale, FoodScale * 1.5f, 0.15f);
        Rexes.PlaySound.Invoke(Sounds.Game_SkillEnergy);
    }

    /// <summary>Shakes the card, as if something had hit it.</summary>
    public void TouchShakeEffect()
    {
        Rexes.PlaySound.Invoke(Sounds.Game_GarbageTouch);
        if (!Theatre.IsWatched) return;
        this.StopMotions(complete: true);
        this.Shake(10, 1);
    }

    /// <summary>Shows sparks in the colour of the pet's rarity.</summary>
    public void StartFlashEffect() => Get<IEffectActorManager>()?.StartBatch(Object, PetMain.Info?.Rare switch
    {
        RareValue.Rare => EffectActorKeys.CardReadyBlue,
        RareValue.Epic => EffectActorKeys.CardReadyPink,
        RareValue.Legend => EffectActorKeys.CardReadyYellow,
        _ => EffectActorKeys.CardReadyGreen,
    }, default, Camera.UnitsPerCell, false);

    /// <summary>Lets the card hop, to remind an idle player that the pet's skill is ready.</summary>
    public void ShowUseHint(float delay)
    {
        if (!Theatre.IsWatched) return;
        foreach (var part in (ReadOnlySpan<SceneObject>)[PetImage, _light])
        {
            part.StopMotions(MotionKinds.Place);
            part.Y = 0;
            part.MoveY(15, 0.18f).Loop(4, Repeat.BackAndForth).Delay(delay);
        }
    }

    /// <summary>Shows a message in a speech bubble beside the card.</summary>
    public void ShowTips(string message, float duration)
    {
        HideTips();
        if (!Theatre.IsWatched) return;
        // The outer cards are close to the edge of the page, so their bubbles have to move inwards.
        var reach = (PageWidth - TipWidth) / 2 - PageMargin;
        var (aside, up) = (Math.Clamp(Object.X, -reach, reach) - Object.X, IsMine ? 1 : -1);
        var tail = Image("Ui/TooltipTail", 34, 20).Center(right: -aside, down: up * (TipHeight / 2 + 4));
        tail.Object.Scale = new(1, up);
        _tips = Box(TipWidth, TipHeight, Image("Ui/Tooltip").Fill(), tail,
            Label(message, 22, Palette.Ink, TipWidth - 24, TipHeight - 18).Center(down: -2));
        Object.With(_tips);
        _tips.Position = new(aside, up * ((Height + TipHeight) / 2 + 6), 0);
        _tips.After(duration, HideTips);
    }

    public void HideTips()
    {
        _tips?.Destroy();
        _tips = null;
    }
}
