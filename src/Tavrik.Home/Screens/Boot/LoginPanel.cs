namespace Tavrik;

/// <summary>The base class of panels with login buttons. Each panel belongs to one login mode and only opens in that mode.</summary>
public abstract class LoginPanel : VuzBehaviour
{
    const int Order = 97;

    /// <summary>Whether this panel belongs to the current login mode.</summary>
    protected abstract bool IsMine { get; }

    protected abstract SceneObject BuildPanel();

    protected sealed override void Build()
    {
        Object.With(Page("Login", Order, Image("Ui/GateShade", PageWidth * 2, 560).Bottom(),
            BootPanel.BuildPets(520), BuildPanel().At(40, 520)));
        Active = false;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.ShowSocialLoginDialog.AddActionListener(() =>
        {
            if (!IsMine) return;
            Active = true;
            // Removes the message about the last attempt.
            Rexes.AddUiLog.Invoke(LogMessageType.Info, "");
        });
    }
}
