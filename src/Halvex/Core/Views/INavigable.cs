namespace Halvex.Views;

/// <summary>Something from which one can navigate to an object.</summary>
public interface INavigable
{
    object? GetNavigationTarget();
}
