namespace Halvex.Controlling;

/// <summary>The base of script controllers.</summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.Insecure)]
public abstract class Controller : ResourceObject;
