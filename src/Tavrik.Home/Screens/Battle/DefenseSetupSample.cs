using Tavrik.Samples;
using static Stage.Widgets;

namespace Tavrik.Game;

/// <summary>The player's own defence while he lays it out.</summary>
sealed class DefenseSetupSample : ScreenSample
{
    public override string Name => "defence";

    public override void Show()
    {
        GamePlays.SetupDefenseSetup("Level_B_06", 16);
        Make<BattleScene>();
    }
}
