/*
 * Shows the reward bubble beside a closed chest on a sample page.
 */
using Tavrik.Samples;

namespace Tavrik;

/// <summary>The possible content of the timer chest.</summary>
sealed class DetailSample : ScreenSample
{
    public override string Name => "chest-detail";

    public override void Show()
    {
        var chest = Image("Chest/Quality1_close", 150, 150).Center(down: 150);
        Page("Tips", Image("Backgrounds/Night").Center(), chest, Make<DetailWindowComponent>());
        // Sent last, because the component must exist to receive it and the chest's position must
        // be known.
        VuzMapper.Global.Handle(new ChestDetailVo { ChestType = ChestTypes.Timer, Pos = chest.Object.WorldPosition, CharacterLevel = 1 });
    }
}
