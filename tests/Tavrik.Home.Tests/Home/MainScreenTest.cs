using Tavrik.SubSystems;

namespace Tavrik.Tests;

/// <summary>
/// The base class of tests that press buttons on the main screen. They begin after the login, and each press waits for its replies.
/// </summary>
public abstract class MainScreenTest : GameTest
{
    protected MainScreenTest() => LogIn();

    /// <summary>Opens the main screen from any scene.</summary>
    protected void Open()
    {
        Theatre.Scenes.Load(AppSubSystem.MainScene);
        RunScreen(3);
    }

    /// <summary>Disconnects the game, and starts it again with a new login.</summary>
    protected void LogInAgain()
    {
        Rexes.ForceReboot.Invoke();
        Until(() => !IsLoggedIn);
        LogIn();
        RunScreen(1);
    }

    /// <summary>Runs the screen for a while, and then until all its requests are answered.</summary>
    protected void RunScreen(float seconds)
    {
        Theatre.Step((int)(seconds * 60));
        Until(static () => Requests.AreAnswered);
        Theatre.Step();
    }

    protected new void Press(string id)
    {
        base.Press(id);
        RunScreen(0.5f);
    }

    /// <summary>Lets time pass while the player waits or is away. The screen is updated afterwards.</summary>
    protected void Wait(TimeSpan time)
    {
        AdvanceClock(time);
        Rexes.SecondAction.Invoke();
        RunScreen(0.1f);
    }
}
