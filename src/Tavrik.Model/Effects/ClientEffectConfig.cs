/*
 * Assigns a visual effect to each kind of event on the board, as the key of an EffectActorInfo
 * record, so several events can share one effect.
 */
namespace Tavrik.Model;

/// <summary>The visual effects of abilities, shields and wraps.</summary>
[Record("523b153e-cac1-4404-8aaa-553bfe296ec1"), Singleton]
public partial class ClientEffectConfig
{
    /// <summary>
    /// The template, size and duration are set in the emitters of the record, so a change there
    /// affects each field with the same key.
    /// </summary>
    [Key<EffectActorInfo>] public string PopFoodEachStep;
    [Key<EffectActorInfo>] public string PopTargetEachStep;
    [Key<EffectActorInfo>] public string FloatFoodEachStep;
    [Key<EffectActorInfo>] public string PopObstacleEachStep;
    [Key<EffectActorInfo>] public string BlastEachStep;
    [Key<EffectActorInfo>] public string MoveMatchEachStep;
    [Key<EffectActorInfo>] public string UpgradeGarbageOrBossEachStep;
    [Key<EffectActorInfo>] public string MultipleSiblingPop;
    [Key<EffectActorInfo>] public string Shield_SleepOneStep;
    [Key<EffectActorInfo>] public string Shield_Holy;
    [Key<EffectActorInfo>] public string Wrap_LightSource;
    [Key<EffectActorInfo>] public string Wrap_Dark;
    [Key<EffectActorInfo>] public string AdditionalPopPower;
    [Key<EffectActorInfo>] public string AdditionalDishPower;
    [Key<EffectActorInfo>] public string AdditionalStickTouchPower;
}
