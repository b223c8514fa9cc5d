/*
 * Defines the messages for three cats. The gold and ring cats work alike: an empty request on
 * channel 2, a reply with the amount received, and a notification with the time of the last
 * collection. The protection cat only has a notification here, since ProtectCookingSlot puts it to
 * work.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("a312e3d6-7a15-4d03-a9b5-7300c06297f5"), Request<GoldCatReceiveResult>(channel: 2)]
public partial class GoldCatReceive;

[Record("73e10806-693f-4e34-a6dc-9fcaea98e601")]
public partial class GoldCatReceiveResult
{
    public int Gold;
}

[Record("04bc6b81-6683-49bf-aaf5-0d9c0e4fd033"), Notification]
public partial class GoldCatStateNotify
{
    public DateTime LastReceiveTime;
}

[Record("91219976-31e5-4960-a87e-28b5fcc3e033"), Request<RingCatReceiveResult>(channel: 2)]
public partial class RingCatReceive;

[Record("15729609-56eb-4f14-990b-8df185b2e029")]
public partial class RingCatReceiveResult
{
    public int Ring;
}

[Record("7bee3805-5955-4cbf-b333-42c9ada28599"), Notification]
public partial class RingCatStateNotify
{
    public DateTime LastReceiveTime;
}

[Record("89509b5f-2919-4f85-a67f-5eb7d817aec1"), Notification]
public partial class ProtectionCatStateNotify
{
    public ProtectionCatState State;
}
