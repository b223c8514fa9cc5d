/*
 * Carries a player's name, brief statistics, character level and rank, and public profile. Setting
 * a name is answered with a success flag, while a changed name has its own notification that also
 * holds the PubId. The two profile requests differ only in the identifier, a number or a text, and
 * share one result type.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("8f6a1ff9-fd68-4ecb-89f0-7c8fcd7fd28a"), Request<SetPlayerNameResult>]
public partial class SetPlayerName
{
    public string Name;
}

[Record("67772e6b-1545-4913-aefd-9c024ea6dc66")]
public partial class SetPlayerNameResult
{
    /// <summary>
    /// The only information in the reply: there is no reason for a failure and no final name.
    /// </summary>
    public bool IsSuccessed;
}

[Record("f84fa1a6-4dac-49f4-a827-3ca69057ca01"), Notification]
public partial class PlayerNameUpdateNotify
{
    public string Name;
    public string PubId;
}

[Record("684f5c47-224e-4a56-aa49-ab2db1ad2e09"), Notification]
public partial class PlayerBriefUpdateNotify
{
    public PlayerBriefInfo Stats;
}

[Record("e1a8799d-c06a-425e-a0c1-86a73e987bed"), Notification]
public partial class CharacterLevelUpNotify
{
    public int CharacterLevel;
}

[Record("4c869c3e-764e-40bd-ae19-2d2fa3cdcea1"), Notification]
public partial class CharacterRankUpNotify
{
    public int CharacterRank;
}

/// <summary>Requests the public profile of a player.</summary>
[Record("9cb5aa51-5030-40c2-982e-5936c79e50ee"), Request<GetPlayerPublicInfoResult>]
public partial class GetPlayerPublicInfo
{
    public long PlayerId;
}

[Record("604f37a9-f285-4cce-80df-5434d6ac85db"), Request<GetPlayerPublicInfoResult>]
public partial class GetPlayerPublicInfoByPubId
{
    public string PlayerPubId;
}

[Record("34a55e01-77fe-46ad-bf38-9964faf10997")]
public partial class GetPlayerPublicInfoResult
{
    public PlayerPublicInfo Info;
}
