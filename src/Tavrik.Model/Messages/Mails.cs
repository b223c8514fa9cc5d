using Tavrik.Model;

namespace Tavrik.Protocol;

/// <summary>Removes the hint that there are new mails.</summary>
[Record("51c16aae-7408-4cbf-a74e-dbae434a5095"), Request<ReadMailResult>]
public partial class ReadMail;

[Record("2ecee9ef-928f-4d23-9bb2-f15291aa61fd")]
public partial class ReadMailResult
{
    public static readonly ReadMailResult Empty = new();
}

[Record("c1662e16-b43d-4aaf-ab19-782e0266fdd6"), Request<ClaimMailRewardResult>]
public partial class ClaimMailReward
{
    public int Index; // in the full list of mails
}

[Record("4a18bd9a-d6c6-47f3-a804-11db20638ac7")]
public partial class ClaimMailRewardResult
{
    public RewardInfo Rewards;
}

[Record("f538d8b0-90ec-4aa5-acf5-594d39d2335c"), Notification]
public partial class MailStateNotify
{
    public int Index; // in the full list of mails
    public bool MailChecked;
    public bool RewardClaimed;
}
