/*
 * Builds the scene objects that the factories of EffectTypeComponent return by default. Each call
 * makes a new object, which the caller places. Many drawings sit on a child, so that the caller
 * can move, turn or scale the root without losing the child's own offset or scale. Markers use
 * order 2, the number of hit points 3 and effects 4, so these values have to keep their sequence.
 * Where a RandomSprite chooses the drawing, a Sprite has to be on the same object, because
 * RandomSprite only sets the picture of a component it finds there.
 */
namespace Tavrik.Game;

partial class EffectTypeComponent
{
    const int MarkerOrder = 2, EffectOrder = 4;

    /// <summary>
    /// The order matters, because RandomSprite selects by index: 2 shows EnergyCorn, anything above
    /// 6 the last entry, and a negative index a random one.
    /// </summary>
    static readonly string[] _energies =
    [
        "Effects/EnergyBall", "Effects/EnergyTomato", "Effects/EnergyCorn", "Effects/EnergyPepper",
        "Effects/EnergyShrimp", "Effects/EnergyFish", "Effects/EnergyMushroom",
    ];

    /// <summary>Creates a single drawing without animation.</summary>
    static SceneObject Picture(string key, float depth, int order = 0)
    {
        var holder = new SceneObject(key);
        // The depth is on the child, so setting the position of the holder doesn't overwrite it.
        new SceneObject("image", holder) { Position = new(0, 0, depth) }.Add(new Sprite(key, order));
        return holder;
    }

    /// <summary>Creates a drawing that can pulse.</summary>
    /// <param name="inCell">Whether the drawing fills a cell. The position of its object is then the cell's upper left corner.</param>
    static SceneObject Marker(string key, bool inCell = false)
    {
        var marker = Picture(key, 0, inCell ? 0 : MarkerOrder);
        // Replaces the child's whole position, including its depth, and relies on the name "image"
        // that Picture gives to the child. In a cell the marker also has order 0 instead of 2.
        if (inCell) marker.Child("image")!.Position = PieceComponent.ShapeOffset;
        return marker;
    }

    static SceneObject Dish(string plate)
    {
        var dish = new SceneObject("Dish");
        new SceneObject("tips", dish).Add(new Sprite(plate));
        return dish;
    }

    static SceneObject BackLight()
    {
        var light = new SceneObject("BackLight");
        var image = new SceneObject("image", light) { Scale = new(0.55f) };
        image.Add(new Sprite());
        // The light is listed twice, so a random choice shows it in two of three cases, and the
        // indexes 0 and 2 look the same.
        image.Add(new RandomSprite("Effects/Light", "Effects/Glow", "Effects/Light"));
        return light;
    }

    // Bosses are as dark as the background, so a glow makes them stand out.
    static SceneObject BossAura()
    {
        var aura = new SceneObject("Aura") { Scale = new(1.1f) };
        aura.Add(new Sprite("Effects/Glow") { Color = Palette.Chilli });
        // Pulses between the scale of 1.1 set above and 1.4, taking 0.8 seconds each way.
        aura.ScaleTo(1.4f, 0.8f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
        return aura;
    }

    static SceneObject ReadyToBlast()
    {
        var ready = Particles(EffectStyles.Fuse);
        ready.Name = "ReadyToBlast";
        return ready;
    }

    // Rotates around its lower edge, and covers the cell when it is up.
    static SceneObject OpenFan()
    {
        var fan = new SceneObject("Fan");
        new SceneObject("image", fan) { Position = new(0, 0.62f, 0), Scale = new(1.2f) }.Add(new Sprite("Pieces/FanOpen", EffectOrder));
        return fan;
    }

    static SceneObject HitPoints()
    {
        var number = new SceneObject("HitPoints") { Scale = new(0.5f) };
        // A mark on the piece would cover the number, which is above the middle of the cell.
        number.Add(new DigiSprite
        {
            Font = DigitFont.White, DigiFontImage = static () => new SceneObject().Add(new Sprite { Order = MarkerOrder + 1 }),
        });
        return number;
    }

    static SceneObject MatchMark()
    {
        // This drawing isn't in the order of the other effects, because it has to stay behind all pieces on the stick.
        var mark = new SceneObject("MatchMark");
        mark.Add(new Sprite());
        // The index is the number in the name minus 3, so UpdateIndex(2) shows Match5. An index
        // set before the start is kept; without one, the start selects a random drawing.
        mark.Add(new RandomSprite("Effects/Match3", "Effects/Match4", "Effects/Match5", "Effects/Match6", "Effects/Match7"));
        return mark;
    }

    static SceneObject BlastFloor()
    {
        var floor = new SceneObject("BlastFloor");
        floor.Add(new Sprite());
        // The position in this list is the index for UpdateIndex: 0 for the line, 1 for the cross,
        // 2 for the area and 3 for the rainbow. Add new drawings at the end, or the existing
        // indexes change their meaning.
        floor.Add(new RandomSprite("Board/BlastLine", "Board/BlastCross", "Board/BlastArea", "Board/BlastRainbow"));
        return floor;
    }

    /// <summary>
    /// Unlike in Burst, the emitters aren't told to destroy themselves, so whoever creates a pop
    /// also has to remove it.
    /// </summary>
    static SceneObject JuicyPop(Color color)
    {
        var pop = new SceneObject("Pop");
        var ring = new SceneObject("Ring", pop) { Scale = new(0.6f) }.Add(new Sprite("Effects/Ring", EffectOrder) { Color = color });
        ring.AlphaTo(0, 0.4f, Ease.InQuad);
        // The end colour is the same colour with an alpha of 0, so the drops fade without changing
        // their hue.
        new SceneObject("Juice", pop)
            .Add(new Emitter(EffectStyles.Juice with { Color = color, EndColor = color with { A = 0 } }) { Order = EffectOrder }).Burst(9);
        new SceneObject("Sparks", pop).Add(new Emitter(EffectStyles.Sparks) { Order = EffectOrder }).Burst(4);
        return pop;
    }

    static SceneObject Halo()
    {
        var halo = new SceneObject("Halo");
        // The rings are children of the halo, so they disappear with it when HaloEffect3 destroys
        // its object after the last ring.
        halo.Add(new HaloEffect3 { Halo1 = Ring(), Halo2 = Ring(), Halo3 = Ring(), TargetScale = 4 });
        return halo;

        SceneObject Ring()
        {
            var ring = new SceneObject("Ring", halo);
            // One below the order of flying pieces, which keeps the rings behind them.
            ring.Add(new Sprite("Effects/Ring", PieceComponent.PieceFlyingRenderOrder - 1));
            return ring;
        }
    }

    static SceneObject EnergyBall()
    {
        var ball = new SceneObject("EnergyBall");
        var image = new SceneObject("image", ball) { Scale = new(0.7f) };
        image.Add(new Sprite(_energies[0], EffectOrder));
        // Without this call the index would still be -1 at the start, and RandomSprite would show
        // a random food.
        image.Add(new RandomSprite(_energies)).UpdateIndex(0);
        return ball;
    }

    static SceneObject Particles(ParticleStyle style)
    {
        var particles = new SceneObject("Particles");
        // When nobody watches, the object stays empty but is still returned. Callers need no null
        // check, but can't rely on finding an Emitter.
        if (particles.Theatre.IsWatched) particles.Add(new Emitter(style) { Order = EffectOrder });
        return particles;
    }

    internal static SceneObject Burst(ParticleStyle style, int count)
    {
        var burst = new SceneObject("Burst");
        // The emitter cleans up once its particles are gone, so callers can start a burst and
        // forget it.
        burst.Add(new Emitter(style) { Order = EffectOrder, IsDestroyedWhenDone = true }).Burst(count);
        return burst;
    }
}
