using static Stage.Widgets;

namespace Tavrik;

/// <summary>Explains a picture or a number when somebody points at it.</summary>
static class Tips
{
    public static TooltipTrigger AddTip(this SceneObject node, string text = "")
    {
        var area = Fill(Color.Transparent).Fill().Floating();
        area.CatchesPointer = true;
        node.With(area);
        node.Add<Control>();
        return node.Add(new TooltipTrigger { Text = text });
    }
}
