namespace Tavrik.Functions;

/// <summary>Nothing uses this record, but its id has to stay registered.</summary>
[Record("a594820a-446c-4de6-9a51-231e7745a9ce")]
public partial class VuzIdInfo;

/// <summary>Nothing uses this record, but its id has to stay registered.</summary>
[Record("8add5ba7-ea08-4a52-933c-4e30730d67f9")]
public partial class VuzClassInfo;
