namespace Halvex.Views;

/// <summary>Something that leads to an object.</summary>
public interface INavigable
{
    object? GetNavigationTarget();
}
