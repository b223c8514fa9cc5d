namespace Tavrik.Functions;

/// <summary>The pages of the main screen.</summary>
[Record("aa36fbf8-3bc9-4579-917d-6c164d67ef4f")]
public enum PageId
{
    Home, Level, Card, Shop, Guild,
}

/// <summary>The vertical position of a window, or of a line of a talk.</summary>
[Record("3c715a1d-a735-4f35-bc8c-1185a168f454")]
public enum Valigns
{
    Top, Middle, Bottom,
}

/// <summary>The look of an island on the map. Nothing uses it.</summary>
[Record("88020dab-bbe1-41fb-b429-83d3d56a8255")]
public enum IslandIconStyle
{
    None, Normal, Battle, Boss, Side, SideHero, Resource, BlackIron,
}

/// <summary>Which levels the list of levels shows.</summary>
public enum LevelSortModes
{
    All, Side, Uncleared, Not3Star, Uncollected,
}
