namespace Tavrik.Server;

/// <summary>A logged-in player.</summary>
sealed class PlayerUser(long playerId, bool isDeveloper) : NetworkUser(playerId.ToString())
{
    /// <summary>The claim that is required for developers' requests.</summary>
    public const string Developer = "Developer";

    public long PlayerId => playerId;
    public override IReadOnlyCollection<string> Claims { get; } = isDeveloper ? [Developer] : [];
}
