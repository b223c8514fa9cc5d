namespace Tavrik.Functions;

/// <summary>The pages of the main screen.</summary>
public enum PageId
{
    Home, Level, Card, Shop, Guild,
}
