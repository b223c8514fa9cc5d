namespace Tavrik.Protocol;

/// <summary>Registers the messages between the game and its server.</summary>
[RecordFamily("192053a9-f07f-4ad0-8459-6c10a1fc022a")]
public partial class ProtocolFormatter;
