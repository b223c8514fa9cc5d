namespace Tavrik.LoginModel;

[Record("3541c8dc-94ce-42b3-bf9a-bb76d72fc5e8")]
public partial class LoginServerConfig
{
    public string DefaultGameServerId;
    public string DefaultGameServerIP;
    public int DefaultGameServerPort;
    public string DefaultOperator;
    public string BaseUrl;
    public string AppUrlPattern;
    public string ResourceUrlPattern;
    public string CurrentVersion;
    public int DataVersion;
    public int MinDataVersion;
    public List<ClientVersionConfig> ClientVersions = [];
    public List<ResFileConfig> ResFileConfigs = [];
    public List<OperatorConfig> OperatorConfigs = [];
    public OpEvaluationConfig Evaluation;
    public int BalenceCheckTimeSpan;
    public int TimeOutIgnore;
    public int ReBalenceCheckCount;
    public string Notice;
    public bool Blocking;
    public int DeadKickTimeSpanSec;
}

[Record("91eb078b-0377-42d6-8519-48adcafc61b0")]
public partial class ClientVersionConfig
{
    public string ClientVersion;
    public string ResourceVersionSuffix;
}

[Record("cccb583b-2920-4d59-9a34-d707c5ed0d53")]
public partial class OperatorConfig
{
    public bool Enabled;
    public string OperatorId;
    public string OperatorName;
    public bool MultipleVersionEnabled;
    public string ClientVersion;
    public string OverrideAppUrl;
    public string Ads;
}

[Record("9660fcb4-6f98-468e-99fd-53747cb02444")]
public partial class OpEvaluationConfig
{
    public bool Enabled;
    public string EvaluationServerId;
    public string OperatorId;
    public string OperatorName;
    public string AppVersion;
    public bool NonResMode;
}
