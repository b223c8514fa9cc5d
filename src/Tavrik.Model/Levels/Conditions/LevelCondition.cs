namespace Tavrik.Model;

/// <summary>Something that a player must have reached.</summary>
public abstract partial class LevelCondition;

/// <summary>No condition.</summary>
[Record("659f1036-7c20-484e-925d-90b86d389de0")]
public partial class LvCondition_Empty : LevelCondition;
