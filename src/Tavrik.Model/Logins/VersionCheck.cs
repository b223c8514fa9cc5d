using Tavrik.Model;

namespace Tavrik.LoginModel;

/// <summary>Asks whether this client and its resources are up to date.</summary>
[Record("81bc7e84-8ed9-4071-8645-7ee6d91974c0"), Request<CheckVersionResultV2>]
public partial class CheckVersionV2
{
    public string AppVersion;
    public string ResourceUrl;
    public string Operator;
    public bool SkipResCheck;
}

[Record("bc5658cc-e6e3-4356-a3cb-905ef0244812")]
public partial class CheckVersionResultV2
{
    public AccountStatusCode Result;
    public string AppUrl;
    public string ResourceUrl;
    public string GameResVersion;
    public bool NonResMode;
    public List<ResFileConfig> ResFiles = [];
    public List<string> Flags = [];
}

/// <summary>A resource file and its size in megabytes.</summary>
[Record("968ef3d9-ae87-4265-a743-fc8e7a282c08")]
public partial class ResFileConfig
{
    public string ResFullName;
    public float FileSizeM;
}
