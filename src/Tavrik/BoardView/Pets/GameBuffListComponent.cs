namespace Tavrik.Game;

/// <summary>The buffs of one side, in one or two rows.</summary>
public sealed partial class GameBuffListComponent : VuzBehaviour
{
    // The size of the buffs and the heights of the rows if there are two.
    const float SizeInRows = 0.74f, FirstRow = 20, SecondRow = -40;

    // The distance at which buffs of full size don't touch. If there is less room, they become smaller, down to the smallest size.
    const float Room = 58, SmallestSize = 0.6f;

    Vector2 _scale;

    public GameBuffListComponent() : base(provideMe: false) => BuffListMain = new(this);

    public QuorlBuffList BuffListMain { get; }
    public BoardComponent Board { get; set; } = null!;
    public PlayerSides Side { get; set; }

    /// <summary>The distance from one buff to the next, if there is enough room.</summary>
    public float StepOffset { get; init; } = 68;

    /// <summary>The maximum distance from the first buff to the last. If there are many, they are smaller and closer together.</summary>
    public required float Reach { get; init; }

    /// <summary>The number of buffs above which there are two rows, and the buffs are smaller.</summary>
    public int MostInRow { get; init; } = int.MaxValue;

    bool HasRows => BuffListMain.BuffCount > MostInRow;
    int Columns => Math.Max(1, HasRows ? (BuffListMain.BuffCount + 1) / 2 : BuffListMain.BuffCount);
    float Size => HasRows ? SizeInRows : Math.Clamp(Reach / Math.Max(1, Columns - 1) / Room, SmallestSize, 1);

    public QuorlBuff CreateBuff(PlayerPetItem item) => Create(buff => buff.SetupBuff(Side, item));
    public QuorlBuff CreateShield(int hp) => Create(buff => buff.SetupAsShield(Side, hp));

    protected override void OnCreate()
    {
        base.OnCreate();
        _scale = Object.Scale;
    }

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
        // The buff flies in front of the stick, and a tap there is meant for the stick.
        view.PetButton.Active = false;
        view.MoveTo(GetPlace(buff.Index), 0.5f).Then(() =>
        {
            view.PetButton.Active = true;
            view.PlacementDustEffect();
            view.ScaleUpDownEffect(1.6f, 0.3f);
            Rexes.PlaySound.Invoke(Sounds.Game_BuffPlace);
        });
    }

    /// <summary>Highlights a buff that was renewed, because the same one would otherwise be there twice.</summary>
    public void StartBuffReplaceEffect(QuorlBuff buff)
    {
        buff.BuffView.ScaleUpDownEffect(1.6f, 0.3f);
        Rexes.PlaySound.Invoke(Sounds.Game_PieceReplace);
    }

    public void UpdateBuffPositions(bool tween, float delay, float duration)
    {
        Object.Scale = _scale * Size;
        foreach (var buff in BuffListMain.Buffs)
        {
            var (view, place) = (buff.BuffView, GetPlace(buff.Index));
            view.ScaleReset();
            view.PetButton.Active = true;
            if (tween && Theatre.IsWatched) view.MoveTo(place, duration).Delay(delay);
            else view.Object.Position = place;
        }
    }

    /// <summary>Returns the position of a buff in the world, or null if there is no buff with this index.</summary>
    public Vector3? GetBuffGlobalPosition(int index) => BuffListMain.GetBuffAt(index)?.BuffView.Object.WorldPosition;

    Vector3 GetPlace(int index)
    {
        var row = !HasRows ? 0 : index < Columns ? FirstRow : SecondRow;
        return new(index % Columns * Math.Min(StepOffset, Reach / Size / Math.Max(1, Columns - 1)), row, 0);
    }
}
