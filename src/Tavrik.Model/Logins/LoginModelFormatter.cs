namespace Tavrik.LoginModel;

/// <summary>Registers the messages between the game and the login server.</summary>
[RecordFamily("53091ae1-b2ed-4873-9114-07dabb224276")]
public partial class LoginModelFormatter;
