namespace Tavrik.Model;

/// <summary>Stands for a dialogue that exists under its key.</summary>
[Record("5b08b6f8-79eb-4fae-b1ad-221e6eda4453")]
public partial class DialogHolderInfo;
