using Tavrik.SubSystems;

namespace Tavrik.Simulation;

/// <summary>
/// The real board with its views and the script of its level, on a stage without a window. All games run on the same
/// stage, one after the other. The content must be loaded first.
/// </summary>
public sealed class HeadlessGame : IPlayedGame, IVuzHost, IVuzHandler<OkDialogVo>, IVuzHandler<WinVo>, IVuzHandler<LoseVo>
{
    const string Scene = "board";

    static readonly ResettableValue<HeadlessGame> _shared = new();

    readonly HashSet<string> _told = [];
    (int U, int V) _size;

    HeadlessGame()
    {
        Theatre = new() { OnError = (e, where) => Report($"{where}: {e}") };
        Theatre.Pictures.OnMissing = static _ => { };
        // Windows get the items of their lists from this module.
        _ = new ResourceSubSystem();
        _ = new ControllerSubSystem();
        EngineVuzApplication.Initialize(this);
        VuzMapper.Global.ProvideHandler<OkDialogVo>(this);
        VuzMapper.Global.ProvideHandler<WinVo>(this);
        VuzMapper.Global.ProvideHandler<LoseVo>(this);
        Theatre.Scenes.Add(Scene, MakeScene);
        Theatre.Scenes.Add("nothing", static () => { });
    }

    public static HeadlessGame Shared => _shared.Value ??= new();

    public Theatre Theatre { get; }
    public BoardComponent View { get; private set; } = null!;
    public QuorlBoard Board => View.BoardMain;

    /// <summary>Errors logged by the game or by the stage.</summary>
    public List<string> Errors { get; } = [];

    /// <summary>The window or dialog that ended the game.</summary>
    public string? EndReason { get; private set; }
    public bool IsOver => EndReason != null;

    /// <summary>Starts a game, on a board of another size if given.</summary>
    public void Start(QuorlGameSetup setup, int sizeU = 8, int sizeV = 8)
    {
        _size = (sizeU, sizeV);
        EndReason = null;
        Errors.Clear();
        _told.Clear();
        GamePlays.SetupTrial(setup);
        Theatre.Scenes.Load(Scene);
        Theatre.Step();
        View = Theatre.Find<BoardComponent>()!;
    }

    /// <summary>Leaves the board for an empty scene.</summary>
    public void Leave()
    {
        Theatre.Scenes.Load("nothing");
        Theatre.Step();
    }

    void MakeScene()
    {
        var board = Make<BattleScene>().Board;
        (board.BoardSizeU, board.BoardSizeV) = _size;
    }

    /// <summary>Runs the game until a condition is met. Returns false if this takes too long.</summary>
    public bool RunUntil(Func<bool> condition, double seconds = 60)
    {
        for (var steps = (int)(seconds * 60); steps > 0; steps--)
        {
            if (condition()) return true;
            Theatre.Step();
        }
        return condition();
    }

    void Report(string error)
    {
        if (_told.Add(error)) Errors.Add(error);
    }

    void IVuzHandler<OkDialogVo>.Handle(OkDialogVo value) => EndReason = value.Message;
    void IVuzHandler<WinVo>.Handle(WinVo value) => EndReason = "won";
    void IVuzHandler<LoseVo>.Handle(LoseVo value) => EndReason = "lost";

    float IVuzHost.Time => (float)Theatre.Time;

    // The date advances with the time of the game, however fast it runs.
    DateTime? IVuzHost.UtcNow => DateTime.UnixEpoch.AddYears(50).AddSeconds(Theatre.Time);
    object? IVuzHost.FindObject(Type type) => new StageHost(Theatre).FindObject(type);

    void IVuzHost.WriteLog(LogMessageType type, object? message)
    {
        if (type == LogMessageType.Error) Report($"{message}");
    }
}
