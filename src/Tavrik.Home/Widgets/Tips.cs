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
}
