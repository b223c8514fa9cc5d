using Halvex.EngineVuz;
using Halvex.Vuz.VirtualDom;
using Stage;

namespace Quorl.Gallery;

/// <summary>A module that doesn't know any view. It cooks soup while the fire burns, and serves the soup when it is done.</summary>
sealed class Kitchen : VuzModule
{
    public static readonly VuzProperty<bool> IsLit;
    public static readonly VuzProperty<float> Soup;
    public static readonly VuzProperty<bool> IsDone;
    public static readonly VuzProperty<int> Served;
    public static readonly VuzAction Serve;

    static Kitchen()
    {
        IsLit = new(VuzTree.Global, "Kitchen.IsLit", true);
        Soup = new(VuzTree.Global, "Kitchen.Soup", 0.4f);
        IsDone = new(VuzTree.Global, "Kitchen.IsDone", false);
        Served = new(VuzTree.Global, "Kitchen.Served", 7);
        Serve = new(VuzTree.Global, "Kitchen.Serve");
    }

    /// <summary>Starts the application with this single module, unless it is already running.</summary>
    public static void Open()
    {
        if (EngineVuzApplication.Instance != null) return;
        _ = new Kitchen();
        EngineVuzApplication.Initialize(new StageHost(Theatre.Current));
    }

    protected override void OnStart()
    {
        Listeners += EngineVuzApplication.UpdateAction.AddActionListener(Cook);
        Listeners += Serve.AddActionListener(() =>
        {
            Served.Value++;
            Soup.Value = 0;
            IsDone.Value = false;
        });
    }

    static void Cook()
    {
        if (!IsLit.Value || IsDone.Value) return;
        Soup.Value = MathF.Min(1, Soup.Value + 0.2f * Theatre.StepTime);
        IsDone.Value = Soup.Value >= 1;
    }
}
