namespace Tavrik.Data;

/// <summary>The looks of the kinds of pieces.</summary>
public static class PieceInfoShapes
{
    const string Missing = "Pieces/Piece_Miss";

    extension(PieceInfo info)
    {
        string ShapeKey => "Pieces/" + (info.ResourceKey == "" ? info.Key : info.ResourceKey);

        /// <summary>Creates an object that looks like this kind, from the template of that name or else from the drawing.</summary>
        public SceneObject CreatePieceShape()
        {
            if (Theatre.Current.Templates.Find(info.ShapeKey) is { } build) return build();
            var shape = new SceneObject(info.Key);
            new SceneObject("image", shape).Add(new Sprite { Picture = info.GetPieceSprite() });
            return shape;
        }

        /// <summary>The drawing of this kind, or the picture for missing ones.</summary>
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
