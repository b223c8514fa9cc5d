using static Stage.Widgets;

namespace Tavrik.Game;

// What the player sees of the defender's stick: it hangs beside the defender's cards, and thrusts at what it strikes.
partial class StickDefendComponent
{
    const float Length = 210, Readying = 0.3f, Returning = 0.3f;

    // Where its tip is, from the page's middle.
    static readonly Vector2 _rest = new(116, 258), _hidden = new(116, 480);

    Image _shape = null!;

    /// <summary>Where the player's first buff lies.</summary>
    public Vector2 BuffTarget { get; init; }

    /// <summary>Where the player's steps are counted.</summary>
    public Vector2 StepTarget { get; init; }

    protected override void Build()
    {
        // Moves by its tip.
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

    /// <summary>The last weapon has gone.</summary>
    void PutAway()
    {
        if (!Active) return;
        this.StopMotions();
        this.MoveTo(_hidden.X, _hidden.Y, Returning, Ease.InQuad).Then(() => Active = false);
    }

    /// <summary>Winds up, thrusts for as long as the rules wait, and returns.</summary>
    /// <param name="addPower">The bonus, which flies in from the buff that gives it.</param>
    void ShowStrike(bool strikesBuffs, int addPower)
    {
        if (!Theatre.IsWatched) return;
        // The steps hang beside it, so it leans over to them.
        var (target, turn) = strikesBuffs ? (BuffTarget, 0f) : (StepTarget, 60f);
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        var ready = target + new Vector2(-sin, cos) * 90;
        this.StopMotions();
        this.TurnTo(turn, Readying);
        this.MoveTo(ready.X, ready.Y, Readying, Ease.OutQuint).Then(() =>
            this.MoveTo(target.X, target.Y, StrikeTime - Readying, Ease.InQuad).Then(() =>
            {
                this.TurnTo(0, Returning);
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
