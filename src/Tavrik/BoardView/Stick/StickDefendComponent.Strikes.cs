using static Stage.Widgets;

namespace Tavrik.Game;

// Animates the defender's stick. It hangs beside the defender's cards and thrusts at its targets.
partial class StickDefendComponent
{
    const float Length = 210, Readying = 0.3f, Returning = 0.3f;

    // The positions of the tip, relative to the centre of the page.
    static readonly Vector2 _rest = new(116, 258), _hidden = new(116, 480);

    Image _shape = null!;

    /// <summary>The position of the player's first buff.</summary>
    public Vector2 BuffTarget { get; init; }

    /// <summary>The position of the player's step counter.</summary>
    public Vector2 StepTarget { get; init; }

    protected override void Build()
    {
        // The position of the object is the tip of the stick.
        Object.Size = new(28, Length);
        Object.Pivot = new(0.5f, 0);
        Object.With(_shape = Image("Sticks/FoeBamboo").Fill().Set(static shape => shape.KeepsShape = false));
        Active = false;
    }

    /// <summary>Shows the drawing of <see cref="Info"/>.</summary>
    void ShowStick()
    {
        if (!Theatre.IsWatched) return;
        _shape.Key = CardPictures.OfStick("Sticks/Foe", Info?.ImageIndex ?? 0);
        if (Active) return;
        Active = true;
        Object.Position = new(_hidden, 0);
    }

    /// <summary>Moves the stick off the page when the defender has no weapon left.</summary>
    void PutAway()
    {
        if (!Active) return;
        this.StopMotions();
        this.MoveTo(_hidden.X, _hidden.Y, Returning, Ease.InQuad).Then(() => Active = false);
    }

    /// <summary>Lets the stick thrust at its target and return. It arrives when the rules apply the damage.</summary>
    /// <param name="addPower">The bonus to the power. It flies in from the buff that gives it.</param>
    void ShowStrike(bool strikesBuffs, int addPower)
    {
        if (!Theatre.IsWatched) return;
        // The step counter is to the side, so the stick leans over to it.
        var (target, rotation) = strikesBuffs ? (BuffTarget, 0f) : (StepTarget, 60f);
        var (sin, cos) = MathF.SinCos(rotation * MathF.PI / 180);
        var ready = target + new Vector2(-sin, cos) * 90;
        this.StopMotions();
        this.RotateTo(rotation, Readying);
        this.MoveTo(ready.X, ready.Y, Readying, Ease.OutQuint).Then(() =>
            this.MoveTo(target.X, target.Y, StrikeTime - Readying, Ease.InQuad).Then(() =>
            {
                this.RotateTo(0, Returning);
                this.MoveTo(_rest.X, _rest.Y, Returning, Ease.InOutQuad);
            }));
        if (addPower > 0) FlyBonus(strikesBuffs);
    }

    void StartStickTouchEffect(int amount) => Get<IEffectActorManager>()?.StartBatch(Board.EffectSpace,
        EffectActorKeys.GetStickTouch(amount), Object.WorldPosition with { Z = 0 }, 1, true);

    void FlyBonus(bool strikesBuffs)
    {
        var board = Board.BoardMain;
        var from = board.DefenderBuffList.FindBuff(DefendAbilities.AdditionalStickAttackPower)?.PositionType ?? OriginPositionTypes.Tower;
        var goal = strikesBuffs ? board.MyBuffList.GetBuffAt(0)?.PositionType ?? OriginPositionTypes.Step : OriginPositionTypes.Step;
        var spark = EffectHelper.CreateProjectileAtOriginPosition(board, ClientEffectConfig.Default?.PopFoodEachStep, from,
            PlayerSides.DefenderSide, true);
        EffectHelper.CurveMoveToOriginPosition(board, spark, goal, PlayerSides.MySide, 1, 0.6f, 3, () => EffectHelper.Impact(spark));
    }
}
