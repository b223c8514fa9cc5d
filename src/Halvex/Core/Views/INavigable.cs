namespace Halvex.Views;

/// <summary>An object from which a view can navigate to another one.</summary>
public interface INavigable
{
    object? GetNavigationTarget();
}
