/*
 * Creates the views of a level list only when they are needed. ShowItem makes the view on its
 * first call and later just switches it on again, and HideItem keeps it for reuse. The title row
 * is kept in the same way. Both take their height from the list, so they must belong to one before
 * they are shown.
 */
namespace Tavrik.CardPages;

/// <summary>A level in the list. Its view is created when it first becomes visible.</summary>
public sealed class LevelPageItem(PlayerLevelItem data) : CardPageItem
{
    const float Distance = 120;

    public PlayerLevelItem Data { get; } = data ?? throw new ArgumentNullException(nameof(data));
    public Gui_LevelSelectItemBehavior? GuiItem { get; private set; }

    /// <summary>Shows the level. Returns whether its view is new.</summary>
    public bool ShowItem(SceneObject parent)
    {
        if (GuiItem is { } known)
        {
            known.Active = true;
            return false;
        }
        var view = GuiItem = Make<Gui_LevelSelectItemBehavior>();
        view.Id("Dialog_Level_" + Data.Level.Replace('.', '_'), "NormalButton");
        parent.With(view);
        // U = 0 gives x = -180, 1 gives -60 and 3 gives 180, so the values 0 to 3 lie evenly
        // around the centre.
        view.Object.Position = new((U - 1.5f) * Distance, Row!.List!.GetY(V), 0);
        view.PerformDisplay(Data);
        return true;
    }

    public void HideItem()
    {
        GuiItem?.Active = false;
    }
}

public sealed class LevelPageTitle : CardPageRow
{
    SceneObject? _guiItem;

    public void ShowItem(SceneObject parent)
    {
        if (_guiItem == null)
        {
            _guiItem = Box(290, 52, Image(Skin.Title.Picture).Fill(), Label(ClientText.Title_Levels, 32).Outlined(4).Center(down: -2));
            parent.With(_guiItem);
            _guiItem.Position = new(0, List!.GetY(V), 0);
        }
        _guiItem.Active = true;
    }
}
