namespace Halvex.Controlling;

/// <summary>The names of the functions that a controller calls in its script.</summary>
public static class SystemTypes
{
    public const string Start = nameof(Start), Stop = nameof(Stop), Enter = nameof(Enter), Exit = nameof(Exit), Update = nameof(Update);
}
