/*
 * Starts and finishes a solo adventure, which is picked by its index, and notifies the client of
 * the player's item at an index. The start reply tells the vitality spent, the finish reply the
 * result and the reward.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("86c5ed50-389b-4c69-8ecd-7b74b6f46b15"), Request<StartSoloAdventureResult>]
public partial class StartSoloAdventure
{
    public int Index;
    public bool ConsumeDiamond;
}

[Record("2f632abe-fe83-4735-97d1-a4b629801506")]
public partial class StartSoloAdventureResult
{
    public int VitalityConsumed;
}

[Record("3d63a876-85b3-4d07-8c4a-266d88578bd0"), Request<FinishSoloAdventureResult>]
public partial class FinishSoloAdventure
{
    /// <summary>
    /// Given again here because StartSoloAdventureResult returns no identifier for the started
    /// adventure.
    /// </summary>
    public int Index;
    public FinishLevelInfo Info;
}

[Record("e1a8a03d-2642-4cd1-881b-15ae38fa3fd5")]
public partial class FinishSoloAdventureResult
{
    public int Duration;
    public int Star;
    public int StarAdd;
    public RewardInfo Reward;
    public string GameResVersion;
    public bool ServerStopping;
}

[Record("51eda79f-f033-40e4-b314-23633ac3a802"), Notification]
public partial class SoloAdventureNotify
{
    public int Index;
    public PlayerSoloAdventureItem Item;
}
