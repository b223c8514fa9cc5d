/*
 * Prepares a defence setup in GamePlays before it makes the battle scene.
 */
using Tavrik.Samples;

namespace Tavrik.Game;

sealed class DefenseSetupSample : ScreenSample
{
    public override string Name => "defence";

    public override void Show()
    {
        GamePlays.SetupDefenseSetup("Level_B_06", 16);
        Make<BattleScene>();
    }
}
