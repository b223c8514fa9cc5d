namespace Tavrik.Model;

/// <summary>An error with one of the game's status codes.</summary>
public class TavrikException(TavrikStatusCode code) : ExecuteException(code.ToString());
