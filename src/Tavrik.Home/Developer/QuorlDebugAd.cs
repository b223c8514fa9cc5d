/*
 * Registers the shared empty platform in OnStart for each network whose flag is true, and leaves
 * the others as they are. The flags are init-only, so they have to be chosen when the object is
 * created.
 */
namespace Tavrik;

/// <summary>Gives the chosen advertisement networks empty advertisements, which count as watched immediately.</summary>
public sealed class QuorlDebugAd : VuzBehaviour
{
    public bool ChuanShanJia { get; init; }
    public bool IronSource { get; init; }
    public bool AdTiming { get; init; }
    public bool Custom { get; init; }

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var (network, isChosen) in new[]
        {
            (AdsPlatforms.ChuanShanJia, ChuanShanJia), (AdsPlatforms.IronSource, IronSource),
            (AdsPlatforms.AdTiming, AdTiming), (AdsPlatforms.Custom, Custom),
        })
            if (isChosen) AdsManager.RegisterAdsPlatform(network, EmptyAdsPlatform.Empty);
    }
}
