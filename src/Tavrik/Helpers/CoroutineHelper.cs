namespace Tavrik.Helpers;

/// <summary>Lets static code wait, because a delayed call needs an object that outlives the scene.</summary>
public sealed class CoroutineHelper : Singleton<CoroutineHelper>
{
    public void WaitSecond(Action action) => this.After(1, action);
}
