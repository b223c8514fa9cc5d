/*
 * Waits for the login event before it fills the gaps, so that networks and a sharing service
 * registered earlier keep their place.
 */
namespace Tavrik.SubSystems;

/// <summary>Provides empty services for advertisements and sharing on platforms that have none, so that every screen works.</summary>
public sealed class LocalModSubSystem : VuzModule
{
    static readonly AdsPlatforms[] _networks =
        [AdsPlatforms.ChuanShanJia, AdsPlatforms.IronSource, AdsPlatforms.AdTiming, AdsPlatforms.Custom];

    protected override void OnStart() => Rexes.GameLoggedIn.AddActionListener(() =>
    {
        // On a publishing platform this skips the sharing service below as well as the networks.
        if (NetworkSettings.IsPublishingPlatform) return;
        foreach (var network in _networks)
        {
            if (AdsManager.ContainsAdsPlatform(network)) continue;
            Logs.LogDebug("LocalModSubSystem register AdsPlatforms." + network);
            AdsManager.RegisterAdsPlatform(network, EmptyAdsPlatform.Empty);
        }
        // An existing sharing service is kept, and the empty one is only provided if the lookup
        // returns null.
        if (Get<IShare>() != null) return;
        Logs.LogDebug("LocalModSubSystem register IShare");
        Provide<IShare>(EmptyShare.Empty);
    });
}
