namespace Tavrik.Data;

/// <summary>What kinds of pieces look like.</summary>
public static class PieceInfoShapes
{
    const string Missing = "Pieces/Piece_Miss";

    extension(PieceInfo info)
    {
        string ShapeKey => "Pieces/" + (info.ResourceKey == "" ? info.Key : info.ResourceKey);

        /// <summary>A new object that looks like this kind: a template of that name where there is one, else the plain drawing.</summary>
        public SceneObject CreatePieceShape()
        {
            if (Theatre.Current.Templates.Find(info.ShapeKey) is { } build) return build();
            var shape = new SceneObject(info.Key);
            new SceneObject("image", shape).Add(new Sprite { Picture = info.GetPieceSprite() });
            return shape;
        }

        /// <summary>The drawing of this kind; a missing one shows as such.</summary>
        public Picture GetPieceSprite()
        {
            var pictures = Theatre.Current.Pictures;
            return pictures.Find(info.ShapeKey) ?? pictures.Get(Missing);
        }
    }

    extension(PieceInfoManager kinds)
    {
        public SceneObject? CreatePieceShape(string? key) => kinds.GetInfo(key)?.CreatePieceShape();
    }
}
