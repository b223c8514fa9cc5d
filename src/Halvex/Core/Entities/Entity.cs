namespace Halvex.EntitySystem;

/// <summary>Something whose state is a set of component values.</summary>
public class Entity;
