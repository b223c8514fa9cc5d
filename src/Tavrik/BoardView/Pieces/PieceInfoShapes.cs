namespace Tavrik.Data;

/// <summary>The looks of all kinds of pieces.</summary>
public static class PieceInfoShapes
{
    const string Missing = "Pieces/Piece_Miss";

    extension(PieceInfo info)
    {
        string ShapeKey => ResPathHelper.Path_Pieces + (info.ResourceKey == "" ? info.Key : info.ResourceKey);

        /// <summary>Creates an object that looks like this kind.</summary>
        public SceneObject CreatePieceShape()
        {
            if (PieceShapes.Build(info.ShapeKey) is { } built) return built;
            var shape = new SceneObject(info.Key);
            new SceneObject("image", shape).Add(new Sprite { Picture = info.GetPieceSprite() });
            return shape;
        }

        /// <summary>Returns the drawing of this kind, or a placeholder if there is none.</summary>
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

    extension(PieceSetup entry)
    {
        public SceneObject? CreatePieceShape() => entry.Piece_Object?.CreatePieceShape();
    }
}
