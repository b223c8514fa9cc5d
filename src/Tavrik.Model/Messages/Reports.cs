namespace Tavrik.Protocol;

[Record("4a72eff7-eb36-4db6-92e1-59b5e78a2402"), Request<EmptyResult>(channel: 7)]
public partial class AddStatEvent
{
    public string Channel; // "default", or the name of another service that collects statistics
    public string EventKey;
    public List<StatEventParameter> Parameters = [];
}

[Record("c7e52bbd-37c7-438f-902a-b6ea957bc0d1")]
public partial class StatEventParameter
{
    public string Name;
    public string Value;
}

/// <summary>An error that the client has logged.</summary>
[Record("0c532039-53fc-4848-a173-b8ea1b2ca9b8"), Request<DebugClientErrorResult>(channel: 6)]
public partial class DebugClientError
{
    public string Operator;
    public string AppVersion;
    public string ResUrl;
    public string Error;
    public string Detial; // the stack trace
}

[Record("53692421-e62b-458e-b4d1-74d9bbf676f7")]
public partial class DebugClientErrorResult;
