namespace Tavrik.Game;

/// <summary>One side's row of buffs.</summary>
public sealed partial class GameBuffListComponent : VuzBehaviour
{
    public GameBuffListComponent() : base(provideMe: false) => BuffListMain = new(this);

    public QuorlBuffList BuffListMain { get; }
    public BoardComponent Board { get; set; } = null!;
    public PlayerSides Side { get; set; }

    /// <summary>From one buff to the next, as long as there is room.</summary>
    public float StepOffset { get; init; } = 68;

    /// <summary>How far the last buff may stand from the first: many move together.</summary>
    public required float Reach { get; init; }

    public QuorlBuff CreateBuff(PlayerPetItem item) => Create(buff => buff.SetupBuff(Side, item));
    public QuorlBuff CreateShield(int hp) => Create(buff => buff.SetupAsShield(Side, hp));

    QuorlBuff Create(Action<QuorlBuff> setup)
    {
        var buff = new SceneObject("Buff", Object).Add(new GameBuffComponent()).BuffMain;
        setup(buff);
        buff.BuffView.SetupBuffView();
        return buff;
    }

    /// <summary>Flies a new buff to its place.</summary>
    public void StartBuffEnterEffect(QuorlBuff buff, OriginPositionTypes fromPos)
    {
        if (!Theatre.IsWatched) return;
        var view = buff.BuffView;
        view.ScaleReset();
        view.Object.WorldPosition = Board.GetOriginPosition(fromPos, Side, true) with { Z = Object.WorldZ };
        view.MoveTo(GetPlace(buff.Index), 0.5f).Then(() =>
        {
            view.PlacementDustEffect();
            view.ScaleUpDownEffect(1.6f, 0.3f);
            Rexes.PlaySound.Invoke(Sounds.Game_BuffPlace);
        });
    }

    /// <summary>A buff that was there already has been renewed.</summary>
    public void StartBuffReplaceEffect(QuorlBuff buff)
    {
        buff.BuffView.ScaleUpDownEffect(1.6f, 0.3f);
        Rexes.PlaySound.Invoke(Sounds.Game_PieceReplace);
    }

    public void UpdateBuffPositions(bool tween, float delay, float duration)
    {
        foreach (var buff in BuffListMain.Buffs)
        {
            var (view, place) = (buff.BuffView, GetPlace(buff.Index));
            view.ScaleReset();
            if (tween && Theatre.IsWatched) view.MoveTo(place, duration).Delay(delay);
            else view.Object.Position = place;
        }
    }

    /// <summary>Where a buff stands; none where there is none.</summary>
    public Vector3? GetBuffGlobalPosition(int index) => BuffListMain.GetBuffAt(index)?.BuffView.Object.WorldPosition;

    Vector3 GetPlace(int index) => new(index * Math.Min(StepOffset, Reach / Math.Max(1, BuffListMain.BuffCount - 1)), 0, 0);
}
