/*
 * Feeds the base class with the number of stars and redraws when the challenge chest changes.
 */
namespace Tavrik;

/// <summary>The star chest, which needs the stars from cook-offs.</summary>
public sealed class Gui_Chest_ChallengeBehavior() : ChestBehavior(ChestTypes.Challenge, ChestQuality.Quality3, "Icons/Star")
{
    protected override bool IsReady => DataCache.CanGetChallengeChestReward();
    protected override string NotReadyMessage => ClientText.OpenChallengeChestError;

    protected override void OnStart()
    {
        Listeners += DataCache.ChestUpdated.AsVuzListener().Subscribe(change =>
        {
            if (change.Type == ChestTypes.Challenge) PerformDisplay(change.Chest);
        });
        base.OnStart();
    }

    /// <summary>
    /// The stars aren't capped here: 25 with a target of 10 fill the chest twice, so the base class
    /// shows x2.
    /// </summary>
    protected override void UpdateDisplay() => Show(Data.Value, DataCache.GetChallengeStarMax());
}
