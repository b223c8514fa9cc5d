/*
 * Defines three kinds of client state that are kept with the player: opened game systems, custom
 * values and script triggers. Each has a request on channel 2 and a notification with the same
 * fields, so a change has the same form in both directions.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("754fddcc-8ef9-46e3-9b82-cb29e7358e4b"), Request<EmptyResult>(channel: 2)]
public partial class OpenGameSystem
{
    public GameSystemEnum GameSystem;
}

[Record("26aed421-3a2b-4527-98b6-e501cf5d3f80"), Notification]
public partial class OpenGameSystemNotify
{
    public GameSystemEnum GameSystem;
}

/// <summary>Stores a value of the client's scripts with the player's data.</summary>
[Record("1392d565-cd1e-4ec4-b6a1-ceca98e47e4a"), Request<SetCustomDataResult>(channel: 2)]
public partial class SetCustomData
{
    public string Key;
    /// <summary>
    /// Always text, so a script that stores a number or a flag has to convert it both ways.
    /// </summary>
    public string Value;
}

[Record("1dde4cbb-92fd-40ae-8e02-a1d86c653c7d")]
public partial class SetCustomDataResult;

[Record("49fc1180-6814-44ec-9c29-a3c33b9875e6"), Notification]
public partial class CustomDataNotify
{
    public string Key;
    public string Value;
}

/// <summary>Stores whether a trigger of the client's scripts is enabled.</summary>
[Record("9d4a2658-f276-4ed3-9917-ca0148cda6e0"), Request<SetClientGlobalTriggerResult>(channel: 2)]
public partial class SetClientGlobalTrigger
{
    public string Key;
    /// <summary>
    /// Sent as a value, so one message type both enables and disables a trigger.
    /// </summary>
    public bool Enabled;
}

[Record("bedfb679-d816-4fe0-8e53-7ce46a0641a9")]
public partial class SetClientGlobalTriggerResult;

[Record("252db1fa-5a65-4c03-b6eb-b9173c9eb5f1"), Notification]
public partial class ClientGlobalTriggerNotify
{
    public string Key;
    public bool Enabled;
}
