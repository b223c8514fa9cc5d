/*
 * Builds shapes that have several drawings or a light, chosen by the full resource key. For other
 * keys Build returns null, and CreatePieceShape makes a plain shape instead. Each shape needs a
 * child named "image", which the piece's view looks up.
 */
namespace Tavrik.Game;

/// <summary>The shapes of pieces that need more than a drawing.</summary>
static class PieceShapes
{
    public static SceneObject? Build(string key) => key switch
    {
        // The flying effect looks like the dish that it creates.
        "Pieces/PowerFood" => Variants("Pieces/DishLine", "Pieces/DishCross", "Pieces/DishPower", "Pieces/PowerFood"),
        "Pieces/ArrowUp" or "Pieces/ArrowDown" or "Pieces/ArrowLeft" or "Pieces/ArrowRight" =>
            Belt(key, key.Replace("Arrow", "ArrowLight", StringComparison.Ordinal)),
        _ => null,
    };

    /// <summary>
    /// The light's key is derived from the drawing's: "Pieces/ArrowUp" gives "Pieces/ArrowLightUp".
    /// </summary>
    static SceneObject Belt(string drawing, string light)
    {
        var shape = new SceneObject("Belt");
        new SceneObject("image", shape).Add(new Sprite(drawing));
        new SceneObject("light", shape) { Position = new(0, 0, -0.1f) }.Add(new Sprite(light));
        return shape;
    }

    static SceneObject Variants(params string[] drawings)
    {
        var shape = new SceneObject("Variants");
        var image = new SceneObject("image", shape);
        // Needs at least one drawing, as the first is read unconditionally.
        image.Add(new Sprite(drawings[0]));
        image.Add(new RandomSprite(drawings)).UpdateIndex(0);
        return shape;
    }
}
