namespace Tavrik.Game;

/// <summary>One side's row of buffs.</summary>
public sealed partial class GameBuffListComponent : Component
{
    public GameBuffListComponent() => BuffListMain = new(this);

    public QuorlBuffList BuffListMain { get; }
    public BoardComponent Board { get; set; } = null!;
    public PlayerSides Side { get; set; }

    public QuorlBuff CreateBuff(PlayerPetItem item) => Create(buff => buff.SetupBuff(Side, item));
    public QuorlBuff CreateShield(int hp) => Create(buff => buff.SetupAsShield(Side, hp));

    QuorlBuff Create(Action<QuorlBuff> setup)
    {
        var buff = new SceneObject("Buff", Object).Add(new GameBuffComponent()).BuffMain;
        setup(buff);
        return buff;
    }

    /// <summary>Flies a new buff to its place.</summary>
    public void StartBuffEnterEffect(QuorlBuff buff, OriginPositionTypes fromPos) { }

    /// <summary>A buff that was there already has been renewed.</summary>
    public void StartBuffReplaceEffect(QuorlBuff buff) => buff.BuffView.ScaleUpDownEffect(1.6f, 0.3f);

    public void UpdateBuffPositions(bool tween, float delay, float duration) { }

    /// <summary>Where a buff stands; none where there is none.</summary>
    public Vector3? GetBuffGlobalPosition(int index) => BuffListMain.GetBuffAt(index)?.BuffView.Object.WorldPosition;
}
