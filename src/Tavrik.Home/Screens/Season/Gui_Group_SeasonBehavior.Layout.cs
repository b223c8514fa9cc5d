/*
 * Builds the season view: arrows to turn pages, the title, a fixed row of level views and the
 * chest below them. The level views are made once and reused, as ShowPage gives them the rewards
 * of another page. Build must run before ShowPage and UpdateChest, which use the controls it
 * stores in fields.
 */
namespace Tavrik;

partial class Gui_Group_SeasonBehavior
{
    /// <summary>
    /// The chest begins at 60 + 270 + 14 = 344, so it moves along when the height of a level view
    /// changes.
    /// </summary>
    const float Width = 440, LevelsTop = 60, ChestTop = LevelsTop + Gui_Item_SeasonLevelRewardBehavior.Height + 14;
    const int PageSize = 5;

    readonly List<Gui_Item_SeasonLevelRewardBehavior> _levels = [];
    Button _previous = null!, _next = null!, _claimChest = null!;
    SceneObject _chestItemSpace = null!, _chestMark = null!;
    CardImageComponent? _chestItemIcon;
    ProgressBarComponent _chestItems = null!;

    protected override void Build()
    {
        _previous = PageTurner.ArrowButton(-1, () => Turn(-1), 48).Id("Season_Previous", "NormalButton");
        _next = PageTurner.ArrowButton(1, () => Turn(1), 48).Id("Season_Next", "NormalButton");
        Frame(Width, ChestTop + 96, null, _previous.At(0, 0), _next.Right().Top(),
            Label(TextHelper.GetText(Season.SeasonId), 26, Palette.Ink, 320, 44).Top(2), Chest().At(0, ChestTop));
        for (var i = 0; i < PageSize; i++)
        {
            var level = Make<Gui_Item_SeasonLevelRewardBehavior>();
            // Subscribing once is enough, because a view passes the number of the level it shows
            // at the time of the click.
            level.RequestClaimReward += number => Claim(number, isExtra: false);
            level.RequestClaimRewardEx += ClaimExtra;
            _levels.Add(level);
            // Spreads the views evenly from edge to edge. The step is (440 - 84) / 4 = 89, so the
            // last one starts at 356 and ends at 440.
            Object.With(level.At(i * (Width - Gui_Item_SeasonLevelRewardBehavior.Width) / (PageSize - 1), LevelsTop));
        }
    }

    SceneObject Chest()
    {
        var chest = Image("Season/Chest", 106, 110).Left(2).Top(-20);
        chest.CatchesPointer = true;
        chest.Object.Add<Control>().Id("Season_ChestPreview", "NormalButton").Clicked += PreviewChest;
        _chestItems = ProgressBarComponent.Build(150).Set(static bar => bar.DisableLightOnFull = true);
        _claimChest = Button(ClientText.ButtonText_Open, AskForChest, Skin.Confirm, 112, 54).Id("Season_ClaimChest", "NormalButton");
        return Box(Width, 92, Image("Ui/Row").Fill(), chest, _chestItems.Left(142), _chestItemSpace = Box(48, 48).Left(116),
            _claimChest.Right(12), _chestMark = Box(26, 26, Image("Ui/BadgeDot", 26, 28).Fill()).Right(6).Top(12));
    }
}
