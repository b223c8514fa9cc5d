/*
 * Shows a map button while the game system BlackIronActivity is opened, and offers the activity
 * when it is pressed. UpdateVisible asks DataCache anew each time instead of keeping a state. A
 * press starts nothing yet: it hands over text, price and a callback that does.
 */
namespace Tavrik;

/// <summary>The black-iron activity on the map. It is hidden until it is unlocked.</summary>
public sealed class BlackIronActivityButton : VuzBehaviour
{
    public void UpdateVisible() => Active = DataCache.IsGameSystemOpened(GameSystemEnum.BlackIronActivity);

    protected override void Build() => Frame(126, 105, null,
        IconButton("Islands/BlackIronActivity", HandleStartActivity).Sized(126, 105).Id("BlackIronActivity", "NormalButton").Center());

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += DataCache.OpenGameSystemUpdated.AsVuzListener().Subscribe(_ => UpdateVisible());
        Listeners += Rexes.GameLoggedIn.AddActionListener(UpdateVisible);
        // The listeners only report what happens from now on, so the current state has to be read
        // here.
        UpdateVisible();
    }

    public void HandleStartActivity()
    {
        var text = BlackIronConfig.Default?.GetActivityTextObject();
        Handle(new ActivityStartVo
        {
            Title = text?.Text, Description = text?.Description, Vitality = LevelStarter.GetBlackIronPrice(),
            StartCallBack = LevelStarter.StartBlackIronActivity,
        });
    }
}
