/*
 * Gives the rest of the game functions that create effects, so code that needs one calls the
 * property each time and gets a new object. The defaults come from the layout methods. All
 * factories but PieceObjectType can be replaced from outside, which affects later calls only, not
 * objects that already exist. PieceObjectType is null until OnCreate sets it, so no piece can be
 * created before this component has been added to an object.
 */
namespace Tavrik.Game;

/// <summary>Factories for the effects of a game. The layout file defines their looks.</summary>
public sealed partial class EffectTypeComponent : Component
{
    /// <summary>Creates the empty view of a piece, before its kind is set.</summary>
    public Func<SceneObject> PieceObjectType { get; private set; } = null!;

    // Effects behind and around pieces.
    public Func<SceneObject> PowerPieceEffectType { get; set; } = BackLight;
    public Func<SceneObject> BossAuraType { get; set; } = BossAura;
    /// <summary>
    /// The four dishes differ only in their plate. Each has it on a child named "tips".
    /// </summary>
    public Func<SceneObject> DishHorizontalType { get; set; } = static () => Dish("Pieces/PlateRow");
    public Func<SceneObject> DishVerticalType { get; set; } = static () => Dish("Pieces/PlateColumn");
    public Func<SceneObject> DishCrossType { get; set; } = static () => Dish("Pieces/PlateCross");
    public Func<SceneObject> DishAroundType { get; set; } = static () => Dish("Pieces/PlateRound");
    public Func<SceneObject> BlastEffectType { get; set; } = ReadyToBlast;
    /// <summary>
    /// The depth is half that of the notices at -0.1, so frost and notice are never at the same
    /// depth in a cell.
    /// </summary>
    public Func<SceneObject> WrapIceType { get; set; } = static () => Picture("Pieces/Frost", -0.05f);
    public Func<SceneObject> RandomFanType { get; set; } = OpenFan;
    public Func<SceneObject> HpDigiType { get; set; } = HitPoints;
    public Func<SceneObject> StoveSmokeType { get; set; } = static () => Particles(EffectStyles.Smoke);
    public Func<SceneObject> FloatingType { get; set; } = static () => Particles(EffectStyles.Bubbles);

    // Hints and highlights.
    public Func<SceneObject> TargetNoticeType { get; set; } = static () => Picture("Pieces/Highlight", -0.1f);
    /// <summary>
    /// Passes the render order for highlights, while the other notices built with Picture keep
    /// order 0.
    /// </summary>
    public Func<SceneObject> LessonNoticeType { get; set; } =
        static () => Picture("Pieces/LessonFrame", -0.1f, PieceComponent.PieceHighlightRenderOrder);
    /// <summary>
    /// Looks like TargetNoticeType by default, but is separate, so that one can be replaced without
    /// the other.
    /// </summary>
    public Func<SceneObject> MoveNoticeType { get; set; } = static () => Picture("Pieces/Highlight", -0.1f);
    public Func<SceneObject> BlockingNoticeType { get; set; } = static () => Picture("Board/BlastCross", -0.1f);
    public Func<SceneObject> MatchingNoticeType { get; set; } = MatchMark;
    public Func<SceneObject> HighlightType { get; set; } = static () => Marker("Effects/Ring");
    public Func<SceneObject> StickTouchEffectType { get; set; } = static () => Marker("Pieces/AimMark");
    public Func<SceneObject> SkillAimEffectType { get; set; } = static () => Marker("Pieces/SkillAim");
    /// <summary>
    /// Has to be placed at the upper left corner of the cell, because its drawing is shifted by
    /// ShapeOffset. The markers above have no such shift.
    /// </summary>
    public Func<SceneObject> TargetHighLightType { get; set; } = static () => Marker("Pieces/Highlight", inCell: true);

    // Floors.
    public Func<SceneObject> BlastBGType { get; set; } = BlastFloor;
    public Func<SceneObject> PieceBorderType { get; set; } = static () => Marker("Board/Border", inCell: true);
    /// <summary>
    /// Ends by itself after 10 particles, so nobody has to keep the object.
    /// </summary>
    public Func<SceneObject> AttackAreaCreateEffectType { get; set; } = static () => Burst(EffectStyles.Embers, 10);
    public Func<SceneObject> DefendAreaCreateEffectType { get; set; } = static () => Burst(EffectStyles.Shards, 8);
    /// <summary>
    /// Wind has a Rate and goes on, so its owner has to destroy the object, unlike the two bursts
    /// above.
    /// </summary>
    public Func<SceneObject> RowLogicType { get; set; } = static () => Particles(EffectStyles.Wind);

    // Pops.
    public Func<SceneObject> BeamType { get; set; } = static () => Picture("Effects/Beam", 0, EffectOrder);
    /// <summary>Creates a splash of juice in the colour of a food.</summary>
    public Func<Color, SceneObject> PopEffectType { get; set; } = JuicyPop;
    /// <summary>
    /// The 4 is the value of EffectOrder, and has to change with it if stars are to stay in the
    /// layer of the other effects.
    /// </summary>
    public Func<SceneObject> PopStarType { get; set; } = static () => Picture("Effects/Star", 0, 4);
    public Func<SceneObject> SmokeEffectType { get; set; } = static () => Burst(EffectStyles.Puffs, 3);
    public Func<SceneObject> MatchPopParticleType { get; set; } = static () => Burst(EffectStyles.Puffs, 12);
    public Func<SceneObject> RainbowHaloEffectType { get; set; } = Halo;

    // Objects that fly.
    public Func<SceneObject> StandardEffectType { get; set; } = static () => Marker("Effects/Light");
    /// <summary>
    /// Shows the first energy drawing until someone calls UpdateIndex on the RandomSprite of the
    /// child "image".
    /// </summary>
    public Func<SceneObject> PieceEnergyEffectType { get; set; } = EnergyBall;

    /// <summary>
    /// The function needs this instance, which a property initializer can't use. EffectTypes is set
    /// before Add, so the piece already has its factories when it joins the object. Add returns the
    /// component, and Object leads back to the scene object.
    /// </summary>
    protected override void OnCreate() =>
        PieceObjectType = () => new SceneObject("Piece").Add(new PieceComponent { EffectTypes = this }).Object;
}
