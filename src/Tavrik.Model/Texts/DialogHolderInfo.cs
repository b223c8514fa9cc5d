namespace Tavrik.Model;

/// <summary>Marks a key for which there is a dialogue.</summary>
[Record("5b08b6f8-79eb-4fae-b1ad-221e6eda4453")]
public partial class DialogHolderInfo;
