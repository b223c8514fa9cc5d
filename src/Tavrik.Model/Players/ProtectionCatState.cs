namespace Tavrik.Model;

/// <summary>The state of the cat that protects stoves.</summary>
[Record("0c444645-5850-4876-92f6-d12cef6b2408")]
public partial class ProtectionCatState
{
    public int ProtectionLevel;
    public DateTime CoolDownFinishTime;
}
