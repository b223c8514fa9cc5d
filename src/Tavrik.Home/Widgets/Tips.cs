namespace Tavrik;

/// <summary>Adds an explanation that appears when the player points at a picture or a number.</summary>
static class Tips
{
    public static TooltipTrigger AddTip(this SceneObject node, string text = "")
    {
        node.With(Catcher().Floating());
        node.Add<Control>();
        return node.Add(new TooltipTrigger { Text = text });
    }

    /// <summary>Lets the tip of a closed place say at which level it opens. If there is no such level, the tip doesn't appear.</summary>
    public static void ShowOpenLevel(this SceneObject place, int level)
    {
        var tip = place.Get<TooltipTrigger>()!;
        tip.TriggerEnabled = level >= 0;
        tip.Text = ClientText.GetLvOpen.GetTextFormat(level);
    }
}
