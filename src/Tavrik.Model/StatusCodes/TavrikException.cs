namespace Tavrik.Model;

/// <summary>A failure with one of the game's status codes.</summary>
public class TavrikException(TavrikStatusCode code) : ExecuteException(code.ToString());
