/*
 * Defines debug requests that change a player's state directly, by adding a hotpot, adding a
 * battle report or setting a currency. Only the reply for the hotpot carries data.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("a06d45af-826e-49f8-90fe-164d940e0d77"), Request<DebugAddHotpotResult>]
public partial class DebugAddHotpot
{
    [Key<HotpotInfo>] public string Hotpot;
    public int Duration;
}

[Record("f5444d0f-7fbb-4d75-864b-f11f7ee2b552")]
public partial class DebugAddHotpotResult
{
    /// <summary>
    /// The client's own clock may differ from this time.
    /// </summary>
    public DateTime ServerTime;
}

[Record("fbcbada6-2435-4121-8f09-91a53bdda151"), Request<DebugAddBattleNotifyResult>]
public partial class DebugAddBattleNotify
{
    /// <summary>
    /// The same type that BattleNotify carries, so a test report has the form of a real one.
    /// </summary>
    public BattleNotifyItem Notify;
}

[Record("87a49e6b-9cb3-4bcf-a447-9bffd8be6150")]
public partial class DebugAddBattleNotifyResult;

[Record("05f7bd33-b516-4048-b7f3-80c2ff86818d"), Request<DebugSetCurrencyResult>]
public partial class DebugSetCurrency
{
    public CurrencyTypes Type;
    public int Value;
}

[Record("76e3f696-a444-4913-a2eb-b79fc53e184c")]
public partial class DebugSetCurrencyResult;
