using static Stage.Widgets;

namespace Tavrik;

/// <summary>The base of the panels that offer a way to log in. Each answers in its own login mode only.</summary>
public abstract class LoginPanel : VuzBehaviour
{
    const int Order = 97;

    /// <summary>Whether this build's players log in here.</summary>
    protected abstract bool IsMine { get; }

    protected abstract SceneObject BuildPanel();

    protected sealed override void Build()
    {
        Object.With(Page("Login", Order, Image("Ui/GateShade", PageWidth * 2, 560).Bottom(),
            BootPanel.Guests(520), BuildPanel().At(40, 520)));
        Active = false;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.ShowSocialLoginDialog.AddActionListener(() =>
        {
            if (!IsMine) return;
            Active = true;
            // The news of the last attempt is old.
            Rexes.AddUiLog.Invoke(LogMessageType.Info, "");
        });
    }
}
