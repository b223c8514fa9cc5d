/*
 * Puts dishes, blast effects and back lights on a piece as child objects, and swaps its shape for
 * a rainbow. The dish, the light and the blast effect each have their own field, so one can be
 * removed while the others stay. Making a dish adds the plate, shrinks the food, sets the light
 * and then pulses; UnmakeCompondDishPiece takes plate and light away again. The plate is shared
 * with the render order and dish reminder code, which find it through _dishEffect.
 */
namespace Tavrik.Game;

// Shows dishes, power pieces and rainbows.
partial class PieceComponent
{
    /// <summary>
    /// Half a unit right and half a unit down from the piece's origin, because y grows upward. A
    /// smaller Z is nearer to the viewer, so -1 lies in front of the back light at 0.25.
    /// </summary>
    public static readonly Vector3 ActionOffset = new(0.5f, -0.5f, -1);

    // Smaller, so that the dish's rim stays visible.
    static readonly Vector2 _servedScale = new(0.72f);

    SceneObject? _powerEffect, _dishEffect, _dynamicEffect;

    /// <summary>Shows a dish without food, which is about to blast.</summary>
    void InitializeEmptyDish(DishTypes dishType)
    {
        var template = dishType switch
        {
            DishTypes.Horizontal => EffectTypes.DishHorizontalType,
            DishTypes.Vertical => EffectTypes.DishVerticalType,
            DishTypes.Cross => EffectTypes.DishCrossType,
            DishTypes.Around => EffectTypes.DishAroundType,
            _ => null,
        };
        // Other dish types end here, so they get neither a dish nor the blast effect.
        if (template == null) return;
        _dishEffect = Put(template(), ShapeOffset);
        _dishEffect.Add<ShakeComponent>();
        ReadyBlastEffect();
    }

    public void ReadyBlastEffect()
    {
        // Without this, a second call would overwrite the field and leave the earlier blast effect
        // on the piece with nothing to remove it by.
        StopDynamicEffect();
        _dynamicEffect = Put(EffectTypes.BlastEffectType(), ActionOffset);
    }

    public void StopDynamicEffect() => Remove(ref _dynamicEffect);

    public void MakePowerPiece()
    {
        BackLightEffect(0);
        Pulse();
    }

    public void MakeCompondDish_Hori() => MakeCompondDish(EffectTypes.DishHorizontalType, 0);
    public void MakeCompondDish_Vert() => MakeCompondDish(EffectTypes.DishVerticalType, 0);
    public void MakeCompondDish_Around() => MakeCompondDish(EffectTypes.DishAroundType, 0);
    public void MakeCompondDish_Cross() => MakeCompondDish(EffectTypes.DishCrossType, 1);

    void MakeCompondDish(Func<SceneObject> template, int light)
    {
        // One dish can turn into another. The old plate must go before the field is overwritten,
        // and its light goes with it.
        if (_dishEffect.Exists()) UnmakeCompondDishPiece();
        // A depth of 0.1 keeps the plate in front of the match mark at 0.2 and the back light at
        // 0.25.
        _dishEffect = Put(template(), ShapeOffset with { Z = 0.1f });
        if (ShapeImage is { } food) food.Scale = _servedScale;
        BackLightEffect(light);
        Pulse();
    }

    public void SetDishImageVisible(bool visible)
    {
        // Only the plate is switched; the back light and the scale of the food stay as they are.
        if (_dishEffect.Exists()) _dishEffect.Active = visible;
    }

    public void UnmakeCompondDishPiece()
    {
        Remove(ref _dishEffect);
        Remove(ref _powerEffect);
        ShowImage();
    }

    /// <summary>Shows the light behind a special piece: 0 for dishes and power pieces, 1 for cross dishes, 2 for rainbows.</summary>
    public void BackLightEffect(int index)
    {
        // An existing light is kept and only its picture changes. If a power piece with light 0
        // becomes a cross dish, there is no plate to unmake, so the same light switches to 1.
        if (!_powerEffect.Exists()) _powerEffect = Put(EffectTypes.PowerPieceEffectType(), new(0.5f, -0.5f, 0.25f));
        _powerEffect.Child("image")?.Get<RandomSprite>()?.UpdateIndex(index);
    }

    /// <summary>Changes the shape of the piece into a rainbow.</summary>
    public void MakeRainbowPiece()
    {
        // The old shape goes first, because _shape is about to be overwritten. It is also gone
        // when the configuration has no rainbow.
        DestroyShape();
        if (GameConfigInfo.Default.RainbowPiece_Object is not { } rainbow) return;
        _shape = Put(rainbow.CreatePieceShape(), ShapeOffset);
        _shape.Scale = ShapeSizeScale;
        ShowImage();
    }

    public void DestroyShape() => Remove(ref _shape);

    void Pulse() => ScaleUpDownEffect(1.5f, 0.3f, 2, 0);
}
