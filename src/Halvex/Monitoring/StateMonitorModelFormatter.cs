using Halvex;

namespace StateMonitoring;

/// <summary>The messages between the application and tools/monitor.</summary>
[RecordFamily("a9784baf-e7ce-4ede-8ee4-38964c574a9c")]
public sealed partial class StateMonitorModelFormatter;

/// <summary>Starts a session. Before that, the application doesn't send any log entries.</summary>
[Record("f71f1363-4c5a-4ea5-b3b2-ce9a26896db7"), Request<LoginResult>]
public partial class Login
{
    public string Name;
}

[Record("177aaa89-f9b6-47a9-b470-5e110f266de4")]
public partial class LoginResult;

/// <summary>A snapshot of the whole state, which the monitor has requested.</summary>
[Record("728f3563-34ce-4f43-a5ba-4e6b0b4643ba"), Request<EmptyResult>]
public partial class FullStateUpdate
{
    public List<StateNode> Nodes = [];
}

[Record("41947a63-5f53-4fc8-a4b8-d4cf53d02b75"), Notification]
public partial class RequestFullStateNotify;

/// <summary>A command from the user of the monitor. The application ignores it.</summary>
[Record("1f695e8d-ba7f-467d-9779-35eab2ab8dcc"), Notification]
public partial class RequestConsoleCommandNotify
{
    public string Command;
}
