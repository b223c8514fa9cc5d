/*
 * Maps effect names to functions that build scene objects in code. Burst makes particles with an
 * optional growing ring, Projectile makes an object whose SkarnProjectileScript builds the visible
 * parts later, and Still makes a motionless picture. EffectActorManager finds a function here,
 * calls it once per copy and then sets scale and position on the root object. Sizes that belong to
 * a template therefore sit on child objects, where they multiply with the scale from the tables.
 */
namespace Tavrik.Game;

/// <summary>The templates of effects, by the names that the effect tables use.</summary>
public static class EffectLibrary
{
    const int Order = 5;

    /// <summary>
    /// Each entry is a function, so each call builds a new object and copies share no state. The
    /// indexer syntax lets a repeated name replace the earlier entry without an exception.
    /// </summary>
    static readonly Dictionary<string, Func<SceneObject>> _templates = new()
    {
        ["Sparks"] = () => Burst(EffectStyles.Stars, 10),
        ["Hit"] = () => Burst(EffectStyles.Shards, 7, ring: 0.5f),
        ["HitHard"] = () => Burst(EffectStyles.Shards, 16, ring: 0.9f),
        ["Leaves"] = () => Burst(EffectStyles.Leaves, 8),
        ["Dust"] = () => Burst(EffectStyles.Puffs, 6),
        ["Shine"] = () => Burst(EffectStyles.Stars, 12, ring: 0.9f),
        ["Rainbow"] = () => Burst(EffectStyles.Confetti with { Speed = (2, 7), Direction = (0, 360), Life = (0.6f, 1.2f) }, 10, ring: 0.8f),
        ["Confetti"] = () => Burst(EffectStyles.Confetti, 50),
        // Without a flash, because many of them start at the same time.
        ["Energy"] = () => Projectile("Effects/Light", 0.35f, flashes: false),
        ["Comet"] = () => Projectile("Effects/Light", 0.35f),
        ["CometDish"] = () => Projectile("Pieces/DishLine", 0.8f),
        ["CometCross"] = () => Projectile("Pieces/DishCross", 0.8f),
        ["CometRainbow"] = () => Projectile("Pieces/Rainbow", 0.8f),
        ["CometGarbage"] = () => Projectile("Pieces/Garbage", 0.8f),
        ["CometLight"] = () => Projectile("Pieces/LightSourceOn", 0.8f),
        ["Sleep"] = () => Still("Pieces/Sleep"),
        ["Dark"] = () => Still("Pieces/Dark"),
        ["Lit"] = () => Still("Pieces/Light"),
        ["Lamp"] = () => Still("Effects/Light", 0.5f),
        ["AirShield"] = () => Still("Effects/AirShield"),
        ["EarthShield"] = () => Still("Effects/EarthShield"),
        ["HolyShield"] = () => Still("Effects/HolyShield"),
        ["ShadowShield"] = () => Still("Effects/ShadowShield"),
    };

    /// <summary>
    /// Returns null for an unknown name, which the manager reports. The name itself must not be
    /// null, because the dictionary throws for a null key.
    /// </summary>
    public static Func<SceneObject>? Find(string name) => _templates.GetValueOrDefault(name);

    static SceneObject Burst(ParticleStyle style, int count, float ring = 0)
    {
        var burst = new SceneObject("Burst");
        burst.Add(new Emitter(style) { Order = Order, IsDestroyedWhenDone = true }).Burst(count);
        if (ring <= 0) return burst;
        // The ring grows from 0.2 to the given size while it fades out over the same 0.35 seconds.
        // For "HitHard", it grows from 0.2 to 0.9.
        var wave = new SceneObject("Ring", burst) { Scale = new(0.2f) };
        wave.Add(new Sprite("Effects/Ring", Order)).AlphaTo(0, 0.35f, Ease.InQuad);
        wave.ScaleTo(ring, 0.35f);
        return burst;
    }

    static SceneObject Projectile(string key, float scale, bool flashes = true)
    {
        var projectile = new SceneObject("Projectile");
        // Hands over functions instead of finished objects: the script calls them when it starts
        // and when the "Impact" message arrives.
        projectile.Add(new SkarnProjectileScript
        {
            ProjectileParticle = () =>
            {
                // The scale applies only to the flying part. The flash and the impact burst become
                // children of the projectile itself, so a small comet does not shrink them.
                var flying = new SceneObject("Flying") { Scale = new(scale) };
                new SceneObject("Trail", flying).Add(new Emitter(EffectStyles.Trail) { Order = Order });
                flying.Add(new Sprite(key, Order));
                return flying;
            },
            ImpactParticle = () => Burst(EffectStyles.Stars, 8),
            MuzzleParticle = flashes ? Flash : null,
        });
        return projectile;
    }

    static SceneObject Flash()
    {
        var flash = Burst(EffectStyles.Stars, 10, ring: 1.2f);
        // Burst has switched this on. It must be off here, because the light needs 1.5 seconds to
        // fade and SkarnProjectileScript destroys the whole flash after that time.
        flash.Get<Emitter>()!.IsDestroyedWhenDone = false;
        var light = new SceneObject("Light", flash) { Scale = new(0.8f) };
        light.Add(new Sprite("Effects/Light", Order)).AlphaTo(0, 1.5f);
        light.ScaleTo(2.2f, 0.2f, Ease.OutBack);
        return flash;
    }

    static SceneObject Still(string key, float scale = 1)
    {
        var still = new SceneObject("Still");
        // EffectHelper.CreateImageEffect looks for a child with exactly this name to set the
        // drawing order. The scale is on the child because the manager overwrites the root's:
        // "Lamp" with a table scale of 2 appears at 0.5 * 2 = 1.
        new SceneObject("image", still) { Scale = new(scale), Position = new(0, 0, -0.1f) }.Add(new Sprite(key));
        return still;
    }
}
