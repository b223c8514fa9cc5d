using static Stage.Widgets;

namespace Tavrik;

/// <summary>Explains a picture or a number when somebody points at it.</summary>
static class Tips
{
    public static TooltipTrigger AddTip(this SceneObject node, string text = "")
    {
        node.With(Catcher().Floating());
        node.Add<Control>();
        return node.Add(new TooltipTrigger { Text = text });
    }
}
