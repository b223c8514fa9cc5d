using System.Globalization;

namespace Tavrik.Server;

/// <summary>A player who has logged in.</summary>
sealed class PlayerUser(long playerId, bool isDeveloper) : NetworkUser(playerId.ToString(CultureInfo.InvariantCulture))
{
    /// <summary>The right to send what is only there for developers.</summary>
    public const string Developer = "Developer";

    public long PlayerId => playerId;
    public override IReadOnlyCollection<string> Claims { get; } = isDeveloper ? [Developer] : [];
}
