namespace Tavrik.Data;

public partial class PieceInfo
{
    const string Missing = "Pieces/Piece_Miss";

    string ShapeKey => "Pieces/" + (ResourceKey == "" ? Key : ResourceKey);

    /// <summary>A new object that looks like this kind: a template of that name where there is one, else the plain drawing.</summary>
    public SceneObject CreatePieceShape()
    {
        if (Theatre.Current.Templates.Find(ShapeKey) is { } build) return build();
        var shape = new SceneObject(Key);
        new SceneObject("image", shape).Add(new Sprite { Picture = GetPieceSprite() });
        return shape;
    }

    /// <summary>The drawing of this kind; a missing one shows as such.</summary>
    public Picture GetPieceSprite()
    {
        var pictures = Theatre.Current.Pictures;
        return pictures.Find(ShapeKey) ?? pictures.Get(Missing);
    }
}
