/*
 * Opens reward windows with made-up data, one sample per window. Show is sealed in the base class:
 * it lays down a background page, creates the windows and only then calls Open, which each
 * subclass overrides. RankUpSample hands its data straight to the window's component; the others
 * send theirs through VuzMapper.Global.
 */
using Tavrik.Samples;

namespace Tavrik;

/// <summary>A window that celebrates something, in front of a page.</summary>
abstract class RewardSample : ScreenSample
{
    public sealed override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Night").Center());
        // Must come before Open: RankUpSample searches the current theatre for the manager that is
        // created here, and would fail on null without it.
        SceneWindows.Make();
        Open();
    }

    protected abstract void Open();
}

sealed class ChestSample : RewardSample
{
    public override string Name => "window-chest";

    protected override void Open() => VuzMapper.Global.Handle(new ChestGetVo
    {
        Quality = ChestQuality.Quality4,
        Reward = new()
        {
            Type = RewardTypes.FirstTime, Gold = 250, Experience = 20,
            Hotpots = [new() { State = HotpotSlotStates.HasHotpot, Hotpot = "Hotpot_Gold_N" }],
            Cards = [new() { PetCard = "Pet_Duck", Count = 2 }, new() { PetCard = "Pet_Cat", Count = 3 }],
        },
    });
}

/// <summary>More cards than fit into a row, and at the end the offer of an additional reward.</summary>
sealed class FullChestSample : RewardSample
{
    public override string Name => "window-chest-full";

    /// <summary>
    /// The callback is an empty delegate, so invoking it changes nothing in the sample.
    /// </summary>
    protected override void Open() => VuzMapper.Global.Handle(new ChestGetVo
    {
        Quality = ChestQuality.Quality5, AdditionalRate = 2, AdditionalCallBack = static () => { },
        Reward = new()
        {
            Gold = 1_234_567, Diamond = 20, Ring = 50, Vitality = 30, Wasabi = 3, Beer = 12,
            Hotpots = [new() { State = HotpotSlotStates.HasHotpot, Hotpot = "Hotpot_Card_SSR" }],
            Cards = [new() { PetCard = "Pet_Dragon", Count = 1 }, new() { PetCard = "Pet_Owl", Count = 12 }],
        },
    });
}

sealed class LevelUpSample : RewardSample
{
    public override string Name => "window-level-up";
    protected override void Open() => VuzMapper.Global.Handle(new CharacterLevelUpVo());
}

sealed class RankUpSample : RewardSample
{
    public override string Name => "window-rank-up";

    protected override void Open()
    {
        // The variable has the interface type, so Handle can be called even if the component
        // implements it explicitly. A missing manager or window ends in a null reference
        // exception.
        IVuzHandler<CharacterRankUpVo> window = Theatre.Current.Find<WindowManagerComponent>()!.GetWindowComponent<RankLevelupComponent>()!;
        window.Handle(new());
    }
}

sealed class PetLevelUpSample : RewardSample
{
    public override string Name => "window-pet-level-up";
    protected override void Open() => VuzMapper.Global.Handle(new PetLevelUpVo { Pet = "Pet_Rabbit", Level = 2 });
}
