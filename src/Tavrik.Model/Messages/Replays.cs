using Tavrik.Model;

namespace Tavrik.Protocol;

/// <summary>Requests all battles that the television shows.</summary>
[Record("26e17b39-2f52-4112-9481-41f8289f8d23"), Request<GetTVReplaysResult>]
public partial class GetTVReplays;

[Record("2fe12f6d-de39-480a-acb3-cccbbc02470c")]
public partial class GetTVReplaysResult
{
    public List<BattleNotifyItem> Replays = [];
}

/// <summary>Requests the next new battle for the television.</summary>
[Record("d32e7518-be00-4009-b2e2-0a1fa6b445df"), Request<GetNewTVReplaysResult>]
public partial class GetNewTVReplays;

[Record("bbbcc8e5-2cef-497d-9906-b5a81b6c290f")]
public partial class GetNewTVReplaysResult
{
    public BattleNotifyItem Replay;
}
