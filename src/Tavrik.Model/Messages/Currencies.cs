using Tavrik.Model;

namespace Tavrik.Protocol;

/// <summary>Requests the vitality that has recovered over time.</summary>
[Record("35f75c9a-ec4e-403d-878b-bacb14c16c18"), Request<VitalityRecoverResult>(channel: 2)]
public partial class VitalityRecover;

[Record("7677386e-14be-4a7b-9553-8bfae5127be8")]
public partial class VitalityRecoverResult
{
    public bool Success;
    public DateTime RecoverTime;
}

[Record("182ae39e-f9d6-448b-8499-99cb292d0d69"), Notification]
public partial class CurrencyUpdateNotify
{
    public CurrencyTypes CurrencyType;
    public int Value; // the new balance
    public int Increment;
}

/// <summary>The reason for which diamonds were earned or spent.</summary>
[Record("a2599c1b-c305-4b98-b9ed-8fcdad9eeeb9"), Notification]
public partial class DiamondActionNotify
{
    public int Value;
    public DiamondActionTypes ActionType;
}
