using Halvex;

namespace StateMonitoring;

// Messages for monitors that edit assets. The application only handles AssetUpdateNotify and ignores the others.

[Record("0f91c35c-4f4b-4528-b23b-68c7c68d0c82")]
public partial class AssetStringData
{
    public string AssetName;
    public string Data;
}

/// <summary>Sent by the monitor when assets have changed.</summary>
[Record("fe7c0e48-8e7d-4c9e-bf31-5544e5ed0c06"), Notification]
public partial class AssetUpdateNotify
{
    public List<string> AssetKeys = [];
}

[Record("1fe9cdfd-5a86-4f93-8211-f2ecbca3deab")]
public partial class GetAsset
{
    public string AssetName;
    public string Material;
}

[Record("e1a78be0-1749-4cb8-b23b-4e6cb8d752be"), Notification]
public partial class GetAssetResult
{
    public string Data;
}

[Record("d4532251-ae80-412f-92c6-839296153287")]
public partial class GetAssets;

[Record("f4201ae9-28aa-45c2-8be3-1d6c440c7ebf")]
public partial class GetAssetsCustom
{
    public List<string> AssetNames = [];
    public string Material;
}

[Record("ac1d5f97-45b1-4b3e-829e-c773435da04d"), Notification]
public partial class GetAssetsResult
{
    public List<AssetStringData> Data = [];
}

[Record("b728255f-95d7-4d2a-b2ac-968ce3674b81")]
public partial class AddCommandHints
{
    public List<string> Hints = [];
}
