namespace Tavrik.Game;

/// <summary>Shapes of pieces that are more than one drawing.</summary>
static class PieceShapes
{
    public static void AddTo(Templates templates)
    {
        // Flies to what gains power or becomes a line dish; the second one to what becomes a cross dish.
        templates.Add("Pieces/PowerFood", static () => Changing("Pieces/PowerFood", "Pieces/DishCross"));
    }

    static SceneObject Changing(params string[] drawings)
    {
        var shape = new SceneObject("Shape");
        var image = new SceneObject("image", shape);
        image.Add<Sprite>();
        image.Add(new RandomSprite(drawings)).UpdateIndex(0);
        return shape;
    }
}
