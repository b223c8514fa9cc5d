/*
 * Fills a row with pictures, shows it with a task text, and hides itself again after a chain of
 * scale motions. Build leaves it inactive until ShowPreview is called.
 */
using static Stage.Widgets;

namespace Tavrik.Game;

/// <summary>Shows the bosses or towers of a level for a moment before it begins.</summary>
public sealed class DefeatMonsterPreviewComponent : VuzBehaviour
{
    const int MaxMonsters = 3;

    SceneObject _slots = null!;

    public Label PreviewText { get; private set; } = null!;

    public void ShowPreview(IEnumerable<string> pieceKeys, string task, float delay)
    {
        if (!Theatre.IsWatched) return;
        _slots.DestroyChildren();
        // Keys without piece info drop out before the limit is applied, so they take no slot.
        foreach (var info in pieceKeys.Select(key => PieceInfoManager.Global.GetInfo(key)).OfType<PieceInfo>().Take(MaxMonsters))
            _slots.With(Image(null, 120, 120).Set(image => image.Picture = info.GetPieceSprite()));
        PreviewText.Text = task;
        Active = true;
        this.StopMotions();
        Object.Scale = default;
        // Growing takes 0.4 of the delay: with a delay of 2 it waits 1.6, shrinks from 2.0 and is
        // hidden at 2.3.
        this.ScaleTo(1, 0.4f, Ease.OutBack).Then(() => this.ScaleTo(0, 0.3f, Ease.InQuad).Delay(delay - 0.4f).Then(() => Active = false));
    }

    protected override void Build()
    {
        Frame(420, 230, Skin.Paper, _slots = Row(8).Center(down: -26), PreviewText = Label("", 28, Palette.Chilli).Bottom(24));
        Active = false;
    }
}
